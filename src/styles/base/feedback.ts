/*
 * Styles what tells the user about progress or state: loaders, the snackbar, badges, the progress
 * bar and the small indicator dots. The sizes are worked out first as constants, so that a hidden
 * position or a derived dot follows when its base size changes.
 */
import { centered, circle, frame, spreadRow } from '@/styles/fragments';
import { colors, palette } from '@/styles/palette';
import { double, em, vw } from '@/styles/units';

const SNACKBAR_HEIGHT = em(5);
const SNACKBAR_PADDING = em(0.8);
/**
 * Must exceed the snackbar's full height, or a strip would stay in view. Where em(1) is 12, the
 * height of 60 and two paddings of 9.6 make 79.2, and `css.test.ts` expects -79.2 for the hidden
 * `bottom`.
 */
const offScreen = -double(SNACKBAR_HEIGHT + 2 * SNACKBAR_PADDING);

const dotSize = em(2 / 3);
const alertDot = { ...circle(dotSize), backgroundColor: palette.wrong };

/**
 * The badge's offset is half its height, so it sits centred on the corner of its parent, and
 * `minWidth` equals the height to keep a short text round. In `mini_dot` the second `circle` comes
 * last to override the size while the alert colour stays.
 */
export const feedback = {
  loader: {
    full: { flex: 1, ...centered },
    inline: { flex: 1, ...centered },
    inner: {},
    padding: em(1),
  },
  fs_loading: {
    wrapper: { flex: 1, width: vw(), height: '100%', position: 'absolute', left: 0, bottom: 0, ...centered },
  },
  snackbar: {
    outer: {
      position: 'absolute',
      left: 0,
      ...spreadRow,
      width: vw(),
      maxHeight: SNACKBAR_HEIGHT,
      padding: SNACKBAR_PADDING,
      backgroundColor: colors.dark,
      zIndex: 49,
    },
    txt: { color: colors.light, textAlign: 'left', flexShrink: 1 },
    btn_txt: { color: colors.light, textTransform: 'uppercase' },
    btn_color: colors.light,
    shown: { bottom: 0, opacity: 1 },
    hidden: { bottom: offScreen, opacity: 0 },
    shown_top: { top: 0, opacity: 1, zIndex: 8 },
    hidden_top: { top: offScreen, opacity: 0, zIndex: 8 },
  },
  badge: {
    wrapper: {
      position: 'absolute',
      top: -em(0.75),
      right: -em(0.75),
      height: em(1.5),
      minWidth: em(1.5),
      borderRadius: em(2),
      paddingHorizontal: em(0.25),
      backgroundColor: colors.primary,
      ...centered,
    },
    txt: { color: colors.on_primary, fontSize: em(1) },
    outline: frame(colors.menu),
  },
  progress_bar: {
    wrapper: { width: '100%', ...frame(colors.inactive), backgroundColor: colors.menu, overflow: 'hidden' },
    bar: { position: 'absolute', top: 0, left: 0, height: '100%', backgroundColor: colors.success },
    darkness: { backgroundColor: palette.black },
  },
  indicator: {
    sizes: { default: dotSize },
    common: circle(dotSize),
    alert: alertDot,
    mini_dot: { ...alertDot, ...circle(2) },
  },
} as const;
