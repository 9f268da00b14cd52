/*
 * Builds the page about second-hand goods: three steps for selling, then a button, banners and
 * cards. Small helpers join a shared look to the texts of a numbered item, and the page function
 * spreads their results into one flat list. Texts read through the key helpers drop out when no
 * translation is held, while keys written out in full are passed on unchecked.
 */
import step1 from '@assets/pictures/psr-lp/1-dark.png';
import step2 from '@assets/pictures/psr-lp/2-dark.png';
import step3 from '@assets/pictures/psr-lp/3-dark.png';
import wardrobe from '@assets/pictures/psr-lp/sh-banner.jpg';
import secondLife from '@assets/pictures/psr-lp/sh-banner-2.jpg';
import kids from '@assets/pictures/psr-lp/sh-kids.jpg';
import men from '@assets/pictures/psr-lp/sh-man.jpg';
import women from '@assets/pictures/psr-lp/sh-woman.jpg';
import type { BundledPicture, PageElement } from '@/api/wire/page';
import { palette } from '@/styles/palette';
import { CALL_TO_ACTION, keysOf } from './keys';

const PREFIX = 'pre_owned_lp.item';
const SAND = '#eee1d1';
/**
 * Made once for the module, yet fresh at each page: the tables are looked up when key or texts is
 * called.
 */
const { key, texts } = keysOf(PREFIX);

const ARROW: PageElement = { type: 'arrow_separator' };
const CENTRED = { type: 'text', align: 'center' } as const;
const BOLD_TITLE = { ...CENTRED, titleBold: true, titleUpper: false } as const;

/**
 * The look is spread last, so a caller can replace the texts as well as the size and background.
 */
const card = (item: string | number, look: Partial<PageElement>): PageElement => ({
  ...BOLD_TITLE,
  ...texts(item),
  fontSize: 15,
  noMargin: true,
  bg: palette.ultra_light,
  ...look,
});

/**
 * A picture named in the translations wins over the bundled one, which goes in as a list of one.
 */
const banner = (item: number, own: BundledPicture, rest: Partial<PageElement>): PageElement => ({
  type: 'banner',
  photo: key(`${item}.image_url`) ?? [own],
  ...rest,
});

function sellStep(step: number, picture: BundledPicture): PageElement[] {
  const item = `_sell_step${step}`;
  // The number picks the title and the text picks the description. note(1, 'desc1_a') in step 1
  // looks for its title at "pre_owned_lp.item_sell_step1_desc1.title" but takes its description
  // from "pre_owned_lp.item_sell_step1.desc1_a".
  const note = (
    number: number,
    text = `desc${number}`,
    spacing: Partial<PageElement> = { paddingTop: '2x', paddingBottom: '3x' },
  ) =>
    card(`${item}_desc${number}`, {
      description: `${PREFIX}${item}.${text}`,
      fontSize: 17,
      bg: palette.ultra_light2,
      paddingHorizontal: '2x',
      ...spacing,
    });
  // Step 1 has its first description in two halves with no arrow between them, so it gives 8
  // blocks where steps 2 and 3 give 7.
  const opening =
    step === 1
      ? [note(1, 'desc1_a', { paddingTop: '1x' }), note(2, 'desc1_b', { paddingBottom: '2x' })]
      : [note(1)];

  return [
    {
      ...BOLD_TITLE,
      title: `${PREFIX}${item}.title`,
      titleColor: palette.white,
      paddingVertical: '2x',
      paddingHorizontal: '2x',
      bg: palette.dark,
      bgSize: 0.2,
      bgImage: key(`${item}.image_url`) ?? picture,
    },
    { ...ARROW, arrowColor: palette.dark },
    ...opening,
    ARROW,
    note(2),
    ARROW,
    note(3),
  ];
}

/**
 * The order here is the order on the page. The place of a picture gives the step number, so moving
 * one in the list also moves it to another step's texts. Item 17 serves twice, for the last card's
 * texts and for the closing banner.
 */
export const preOwnedPage = (): PageElement[] => [
  { ...CENTRED, ...texts(1), paddingTop: '2x', paddingBottom: '3x' },
  ...[step1, step2, step3].flatMap((picture, index) => sellStep(index + 1, picture)),
  { ...CENTRED, ...texts(6), titleBold: true, paddingTop: '4x', paddingHorizontal: '2x', bg: SAND },
  {
    type: 'button',
    title: `${PREFIX}7.title`,
    link: `${PREFIX}7.link`,
    buttonProps: CALL_TO_ACTION,
    paddingTop: '2x',
    paddingBottom: '3x',
    noMargin: true,
    bg: SAND,
  },
  banner(8, wardrobe, { width: 355, height: 240, noMargin: true }),
  {
    ...CENTRED,
    title: `${PREFIX}9.title`,
    titleUpper: false,
    paddingVertical: '3x',
    paddingHorizontal: '2x',
  },
  banner(10, women, { link: key('10.link') }),
  banner(11, men, { link: key('11.link') }),
  banner(12, kids, { link: key('12.link') }),
  {
    ...CENTRED,
    title: `${PREFIX}13.title`,
    titleUpper: false,
    paddingVertical: '3x',
    bg: palette.ultra_light,
  },
  ...[14, 15, 16, 17].map((item) => card(item, { paddingBottom: '3x', paddingHorizontal: '1x' })),
  banner(17, secondLife, { paddingBottom: '1x' }),
];
