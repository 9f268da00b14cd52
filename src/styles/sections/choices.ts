/*
 * Styles for controls that choose: checkbox, radio rows, range slider and switch. States such as
 * `checked` or `first` hold just the properties that differ, so they have to be applied after the
 * base style.
 */
import { textSize, vfs } from '@/styles/fonts';
import { centered, centeredRow, frame, spreadRow, square, topLine } from '@/styles/fragments';
import { colors, palette } from '@/styles/palette';
import { faintShadow } from '@/styles/shadows';
import { double, em } from '@/styles/units';
import { social_button } from './buttons';

/**
 * A checked box keeps the base frame's width of 2 and changes its colours alone, so ticking it
 * does not move the layout. `size` is a plain number and not a style.
 */
export const checkbox = {
  size: em(1.5),
  wrapper: centered,
  center: centered,
  inner: { ...frame(palette.gr2, 2), borderRadius: 0, backgroundColor: 'transparent' },
  icon: { color: palette.black },
  checked: { inner: { backgroundColor: palette.white, borderColor: palette.black } },
  solid: {
    inner: { backgroundColor: palette.light3, borderColor: palette.light3 },
    icon: { color: palette.white },
    checked: { inner: { backgroundColor: palette.black, borderColor: palette.black } },
  },
} as const;

const LOGO_HEIGHT = em(2.5);
/**
 * About 1.56, so a logo em(2.5) high comes out about em(3.9) wide.
 */
const LOGO_RATIO = 142 / 91;

/**
 * A row draws a line above itself, which `first` and `containerAlone` remove. `standAlone` takes
 * its margin, growth and shadow from the social buttons and changes with them.
 */
export const radio = {
  container: {
    ...spreadRow,
    paddingVertical: em(0.5),
    marginHorizontal: em(1),
    ...topLine(palette.ultra_light),
  },
  first: { borderTopWidth: 0 },
  containerAlone: { borderTopWidth: 0, marginHorizontal: 0 },
  touch: { borderRadius: em(0.25), flexGrow: 1, minHeight: Math.round(em(4.2)) },
  standAlone: {
    ...social_button.wrapper,
    borderRadius: em(0.25),
    paddingRight: em(1),
    backgroundColor: colors.bg,
    ...centered,
  },
  TextAndCheckBoxView: { flex: 1, ...centeredRow },
  leftComponentView: { marginRight: em(1) },
  leftInner: centered,
  textView: { flex: 1, justifyContent: 'center' },
  text: { textAlign: 'left' },
  subtext: { textAlign: 'left', color: colors.inactive, lineHeight: em(1) },
  imagesContainer: centeredRow,
  image: {
    height: LOGO_HEIGHT,
    width: double(LOGO_HEIGHT * LOGO_RATIO),
    borderRadius: em(0.3),
    marginLeft: em(1),
    backgroundColor: palette.ultra_light,
  },
  icon: { paddingTop: 2 },
} as const;

/**
 * The marker is em(2) tall and shifts up by half of that, em(1), so its middle lies where its top
 * would have been.
 */
export const range_slider = {
  wrapper: { height: em(2), ...centered },
  track: {
    selected: { backgroundColor: palette.dark },
    unselected: { backgroundColor: palette.ultra_light2 },
    both: { borderRadius: em(0.15), height: em(0.3) },
  },
  marker: {
    wrapper: { ...square(em(2)), top: -em(1) },
    inner: {
      ...square(em(2)),
      backgroundColor: palette.white,
      ...frame(palette.ultra_light2),
      borderRadius: 0,
      ...faintShadow,
    },
    active: {},
  },
} as const;

/**
 * The padding of 1 keeps a gap between the frame and the fill of the active option, which have the
 * same dark colour.
 */
export const switch_selector = {
  inner: { height: 2 * vfs.giant, backgroundColor: palette.white, ...frame(palette.dark), padding: 1 },
  option: { ...textSize('large'), color: palette.dark },
  active: { color: palette.white, backgroundColor: palette.dark },
} as const;
