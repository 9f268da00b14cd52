import { config } from '@/config/config';
import { os } from '@/platform/os/os';

const { width, height, scale } = os.window;

/** The window at start-up. The system's font size is applied to no unit. */
export const screen = { w: width, h: height, width, height, pixel_ratio: scale, fontScale: 1 };
export const navbar_height = os.navbarHeight;
export const { isIOS, isAndroid } = os;

/** A product picture's height over its width. */
export const img_ratio = 1.5;
/** A shop banner's width over its height. */
export const shop_banner_ratio = 4;

export const { min, max } = Math;

/** Rounds to two decimals, as every unit does. */
export const double = (n = 0) => Number(n.toFixed(2));

/** The layout step. */
export const em = (n = 1) => double(12 * n);
/** The text step. */
export const vem = (n = 1) => double(13 * n * screen.fontScale);
/** The icon step. */
export const iem = (n = 1) => double(n * vem(1.925));

/** The line height of a font size. */
export const lh = (size: number, ratio = config.app.line_height_ratio || 1.2) => double(size * ratio);

export const vw = (percent = 100, shorter = false) =>
  double((percent / 100) * (shorter ? min(width, height) : width));
export const vh = (percent = 100, longer = false) =>
  double((percent / 100) * (longer ? max(width, height) : height));

export const getFullWidthWithPad = (pad = em()) => vw() - 2 * pad;

/** Scales a height that was laid out for the window's full width to a narrower box. */
export const getHeightBasedOnWidth = (fullHeight: number, boxWidth = vw()) => fullHeight * (boxWidth / vw());

/** Icon sizes. */
export const icos = {
  small: vem(1),
  smaller: Math.round(vem(1.2)),
  normal: vem(1.5),
  big: vem(1.6),
  large: vem(2),
  huge: vem(2.5),
  xxl: vem(3),
  xxxl: vem(3.5),
  ridiculous: vem(4),
};
