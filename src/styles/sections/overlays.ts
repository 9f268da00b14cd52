/*
 * Styles what is drawn over a screen: tooltips with their arrows, modals and backdrops. Window
 * size and the bottom inset are read once at import, so the platform's insets have to be ready
 * before this module loads. The tooltip overlay and the simple modal share one backdrop.
 */
import { os } from '@/platform/os/os';
import { centered, fullSize, noFlex, square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { margins } from '@/styles/spacing';
import { em, vh, vw } from '@/styles/units';

/**
 * The arrow's height and half its base: at 5, the triangle is 10 wide and 5 high.
 */
const ARROW_SIZE = em(0.5);
/**
 * Fixed at import; a later rotation or resize does not change it.
 */
const wholeWindow = { width: vw(), height: vh() };

/** Tall enough to cover the screen wherever its sheet has slid. */
const backdrop = {
  position: 'absolute',
  left: 0,
  right: 0,
  top: -vh(200),
  height: vh(300),
  borderWidth: 0,
} as const;

/**
 * The arrow is a box of no size whose borders form the shape: the coloured top border shows as a
 * triangle because the left and right ones are transparent. Its small negative top margin makes it
 * overlap what is above it. `arrow_size` is the same measure as a bare number, for position
 * arithmetic.
 */
const tooltip = {
  container: {
    ...wholeWindow,
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
  },
  description: { backgroundColor: palette.black, padding: em(1), borderRadius: em(0.5), maxWidth: vw(50) },
  text: { color: palette.white },
  button: { container: { backgroundColor: 'transparent' }, touchable: { ...centered, padding: em(0.25) } },
  arrow_size: ARROW_SIZE,
  arrow_margin: em(0.5),
  /** Points down. `arrow3` turns it upwards, and `arrow2` lets it be placed freely. */
  arrow: {
    ...square(0),
    borderLeftWidth: ARROW_SIZE,
    borderRightWidth: ARROW_SIZE,
    borderTopWidth: ARROW_SIZE,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: palette.black,
    marginTop: -2,
    marginRight: 4,
  },
  arrow2: { ...margins(0), position: 'absolute' },
  overlay: {
    wrapper: { ...wholeWindow, borderWidth: 0 },
    backdrop,
    content: { ...fullSize, ...noFlex },
    min_top: vh(20),
  },
} as const;

/**
 * Kept outside `tooltip` because it reads `tooltip.arrow`, which an object literal cannot do to
 * itself. It moves the coloured border from top to bottom and takes over the colour.
 */
const arrow3 = {
  ...tooltip.arrow,
  borderTopWidth: 0,
  borderTopColor: 'transparent',
  borderBottomWidth: ARROW_SIZE,
  borderBottomColor: tooltip.arrow.borderTopColor,
};

/**
 * On a window 800 high, the backdrop starts 1600 above its parent's top and ends 800 below it, so
 * a sheet can slide down by up to two screens with the area above it still covered.
 */
export const overlays = {
  tooltip: { ...tooltip, arrow3 },
  modal: {
    normal: {
      wrapper: { backgroundColor: palette.white, paddingHorizontal: em(2), paddingBottom: os.insets.bottom },
      title: margins(em(1), em(0.5)),
    },
  },
  simple_modal: {
    wrapper: { position: 'absolute', left: 0, right: 0, borderWidth: 0, flex: 1 },
    inner: { margin: vw(5), top: 0, flex: 1, ...centered },
    backdrop: { wrapper: backdrop },
  },
  overlays: { wrapper: { backgroundColor: 'transparent', flex: 1 } },
  screen_with_accordions_overlay: {
    container: { zIndex: 0, flex: 1, backgroundColor: palette.ultra_light },
    header: { backgroundColor: palette.white, padding: em(1), marginHorizontal: em(1) },
  },
} as const;
