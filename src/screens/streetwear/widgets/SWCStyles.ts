/*
 * Holds the measurements and styles the club's widgets share. They are worked out once, when the
 * module loads, from the app's units and common styles. Components also read plain numbers from
 * here, such as the tile's width and height for the swiper, so a change to one size reaches both
 * the styles and the layout code.
 */
import { css } from '@/styles/css';
import { centered } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, isAndroid, isIOS, vw } from '@/styles/units';

const { padding } = css.view;
const barHeight = css.app_header.outer2.height;
/**
 * On Android `designers_offset` adds the 2 em back and takes the bar off again, which leaves
 * exactly `content_fill_height`. Change the two formulas together.
 */
const sliderHeight = css.content_fill_height + barHeight - em(isIOS ? 3 : 2);
/**
 * The viewport less the padding on both sides: with 360 and a padding of 16 it is 328, and the
 * header image is then 328 / 2.75, about 119 high.
 */
const width = vw(100) - 2 * padding;
/**
 * The least height of a full product's content. Its `height` entry is 4 em less, which leaves room
 * below the picture.
 */
const fullProductHeight = css.content_fill_height - em(8);
/**
 * Spans the full width over a picture. Each style that spreads it adds its own `bottom`.
 */
const overPicture = { position: 'absolute', left: 0, right: 0 } as const;

/** Where the home screen rests once it shows the designers. */
export const designers_offset = sliderHeight + em(2) - (isAndroid ? barHeight : 0);

/**
 * `as const` keeps values such as 'absolute' as literal types, which the style props require.
 */
export const SWCStyles = {
  background: palette.ultra_light3,
  page: { paddingHorizontal: padding, paddingTop: em(0.5), paddingBottom: em(1) },
  slider: { width: vw(100), height: sliderHeight },
  slider_back: { position: 'absolute', top: 0, left: 2 * padding, width: em(3.5) },
  banner: {
    flex: 1,
    paddingHorizontal: em(2),
    marginHorizontal: padding,
    paddingTop: em(3.5),
    paddingBottom: em(3),
  },
  header_image: { width, height: width / 2.75, marginBottom: em(0.5) },
  tile: { ...centered, width, height: vw(100) - em(2), marginVertical: em(0.5), overflow: 'hidden' },
  product_image: { transform: [{ scale: 0.7 }, { translateY: -vw(5) }] },
  tile_button: { ...overPicture, bottom: em(1.25) },
  swiper_button: { ...overPicture, bottom: em(1.25) },
  soldout: {
    padding: [em(0.25), em(1)],
    face: {
      borderColor: palette.inactive,
      backgroundColor: 'transparent',
    },
    text: { color: palette.inactive },
  },
  caption: { ...overPicture, bottom: em(5.5), marginHorizontal: em(2) },
  pagination: { bottom: em(5.5) },
  release_pagination: { bottom: em(7) },
  full_product: {
    content: { minHeight: fullProductHeight, paddingHorizontal: padding },
    height: fullProductHeight - em(4),
    image: { transform: [{ scale: 0.84 }] },
  },
} as const;
