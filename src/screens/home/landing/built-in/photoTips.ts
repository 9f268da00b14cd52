/*
 * Builds a page of tips sorted into tabs, ending with a list and a picture. One translated string
 * holds the tab titles, and a title's place in it picks the keys under which the tips of that tab
 * are looked up.
 */
import { range } from 'es-toolkit';
import type { PageElement, PageTab } from '@/api/wire/page';
import { translateDynamic, translateList } from '@/i18n/translate';
import { vfs } from '@/styles/fonts';
import { palette } from '@/styles/palette';
import { isString } from '@/utils/data/typeTests';
import { keysOf } from './keys';

/**
 * The item number follows without a dot: the first tip of the first tab has its title at
 * "psr_sell_item_tips_lp.item2.tabs_content.tab1.item1.title".
 */
const PREFIX = 'psr_sell_item_tips_lp.item';
const MOST_TIPS = 20;
const { key, texts } = keysOf(PREFIX);

function tip(item: string): PageElement[] {
  const elements: PageElement[] = [
    { type: 'banner', photo: key(`${item}.image_url`), width: 2, height: 3 },
    {
      type: 'text',
      title: key(`${item}.title`),
      description: key(`${item}.desc`),
      titleBold: true,
      titleUpper: false,
    },
  ];
  // A key that isn't held is undefined, so a number without translations adds nothing, and a gap
  // in the numbering doesn't cut off later tips.
  return elements.filter(({ title, description, photo }) => title || description || photo);
}

function tabs(): PageTab[] {
  const titles = key('2.tabs');
  // Empty titles go before the numbering: "A||B" gives two tabs, with their tips under tab1 and
  // tab2.
  return (titles ? translateDynamic(titles).split('|') : []).filter(Boolean).map((title, index) => ({
    title,
    content: range(1, MOST_TIPS + 1).flatMap((item) => tip(`2.tabs_content.tab${index + 1}.item${item}`)),
  }));
}

export const photoTipsPage = (): PageElement[] => [
  { type: 'text', ...texts(1), align: 'center', marginTop: '1x', marginBottom: '2x' },
  { type: 'tabs', tabs: tabs(), sticky: true, noMargin: true, fullWidth: true, scrollable: true },
  { type: 'sticky-end' },
  {
    type: 'text',
    title: key('3.title'),
    titleUpper: false,
    paddingVertical: '2x',
    paddingHorizontal: '1x',
    marginTop: '2x',
    bg: palette.ultra_light,
  },
  {
    type: 'list',
    items: translateList(`${PREFIX}3.items`).flat().filter(isString).filter(Boolean),
    paddingHorizontal: '1x',
    paddingBottom: '2x',
    bg: palette.ultra_light,
    dotColor: palette.light_gray,
    noMargin: true,
    fontSize: vfs.larger,
  },
  { type: 'banner', photo: key('4.image_url'), width: 35, height: 40, paddingBottom: '1x' },
];
