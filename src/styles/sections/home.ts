/*
 * Styles the home screen and its banners. The screen's wrapper adds a side padding, and blocks
 * that must reach the window's edges undo it with a full window width and an equal negative left
 * offset. Both sides of that trade use one constant.
 */
import { textSize } from '@/styles/fonts';
import { centered, fill, row, spreadRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { cardShadow, raisedShadow, shadow } from '@/styles/shadows';
import { paddings } from '@/styles/spacing';
import { em, getFullWidthWithPad, vem, vw } from '@/styles/units';
import { button } from './buttons';

/**
 * Changing the wrapper's padding without this constant would leave the edge-to-edge blocks shifted
 * or cut off at one side.
 */
const SIDE_PADDING = em(1);
/**
 * A category banner is twice as wide as it is high: a width of 340 gives a height of 170.
 */
const categoryWidth = getFullWidthWithPad(SIDE_PADDING);

/**
 * The scroll wrapper's `flexGrow: 0` matters because a React Native ScrollView grows by default
 * and would take height from the text above it. Both description wrappers are absolute: the card
 * sits flush with the bottom edge, the blurred one is raised by vem(1.8).
 */
const banner = {
  full: { flexDirection: 'column', ...centered },
  card: cardShadow,
  horizontal: { marginHorizontal: em(0.5) },
  rounded: { borderRadius: 0 },
  img: fill,
  on_image: { color: palette.white },
  title: { textTransform: 'uppercase', letterSpacing: 2, ...paddings(0), ...raisedShadow },
  desc: { ...textSize('normal'), ...paddings(0) },
  desc_on_image: raisedShadow,
  desc_blur_wrapper: { position: 'absolute', bottom: vem(1.8), padding: vem(1) },
  desc_blur_blur: fill,
  desc_blur_darkness: { backgroundColor: shadow(20) },
  desc_card_wrapper: {
    position: 'absolute',
    bottom: 0,
    padding: vem(1),
    backgroundColor: palette.white,
    ...cardShadow,
  },
  cat: { width: categoryWidth, height: categoryWidth / 2 },
  with_content: {
    wrapper: { width: vw(), left: -SIDE_PADDING },
    inner: { flex: 1, justifyContent: 'space-evenly' },
    text_wrapper: { flex: 2, justifyContent: 'flex-end', paddingHorizontal: em(1) },
    scroll: {
      wrapper: { flexGrow: 0, paddingVertical: em(1) },
      inner: { alignItems: 'center', paddingHorizontal: em(0.5) },
      btn: { paddingHorizontal: em(0.5) },
      paginator: { alignSelf: 'center', marginVertical: em(1) },
    },
  },
} as const;

/**
 * The button row's height follows the button text, so a font size of 14 gives 42. This needs
 * `button.txt.fontSize` to be a number.
 */
export const home = {
  wrapper: { marginVertical: vem(1.25), paddingHorizontal: SIDE_PADDING },
  banner,
  products: { ...row, width: vw(), left: -SIDE_PADDING, paddingHorizontal: 0 },
  double_products: { marginLeft: em(1) },
  buttons: { ...row, ...centered, height: 3 * button.txt.fontSize },
  head_row: { ...spreadRow, marginBottom: vem(1.25) },
  desc_wrapper: { paddingHorizontal: vem(2) },
  desc: { color: palette.gr1 },
  text_or_image_bg: { ...fill, ...centered },
} as const;
