import { Extrapolation, interpolate } from 'react-native-reanimated';
import { css } from '@/styles/css';

const { dot_size: DOT, active_dot_size: ACTIVE } = css.animated_pagination;

/** Nearer than this to a position, the dots are at rest. */
const REST = 0.02;
const STEPS = [0, 0.25, 1];

export type Track = {
  length: number;
  /** The visible width, and that of the scrolled content. */
  wrapperWidth: number;
  scrollWidth: number;
  /** The inset before the first and after the last position. */
  gapWidth: number;
};

/** A carousel starts centred on its middle button. */
export function carouselStart(count: number, wrapperWidth: number, slideWidth: number) {
  const initialIndex = Math.max(0, Math.floor((count - 1) / 2));
  return { initialIndex, inset: (wrapperWidth - slideWidth) / 2, centreOffset: initialIndex * slideWidth };
}

/** The position, as a fraction, at a scroll offset. Unknown until the content has been measured. */
export function positionAt(offset: number, { length, wrapperWidth, scrollWidth, gapWidth }: Track) {
  'worklet';
  if (length < 1 || scrollWidth <= 1) return undefined;
  const range = [-gapWidth, scrollWidth - wrapperWidth + gapWidth];
  return interpolate(offset, range, [0, length - 1], Extrapolation.CLAMP);
}

/** The dot being left shrinks and the next one grows, each reaching towards the other. `active` is from 0 to 1. */
export function dotShape(dot: number, position: number) {
  'worklet';
  const away = position - dot;
  if (Math.abs(away) <= REST) return { width: ACTIVE, shift: 0, active: 1 };
  if (Math.abs(away) >= 1 - REST) return { width: DOT, shift: 0, active: 0 };

  const isLeft = away > 0;
  const along = (values: number[]) => interpolate(isLeft ? away : away + 1, STEPS, values);
  return isLeft
    ? { width: along([ACTIVE, 2 * DOT, DOT]), shift: along([0, DOT, 0]), active: along([1, 1, 0]) }
    : { width: along([DOT, 2 * DOT, ACTIVE]), shift: along([0, -DOT, 0]), active: along([0, 1, 1]) };
}
