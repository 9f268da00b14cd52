import type { Animated, StyleProp, ViewStyle } from 'react-native';
import { cloneObj } from '@/utils/data/clone';
import { isArray } from '@/utils/data/typeTests';
import { Logger } from '@/utils/log/logger';

/** One record of a style or a nested list of styles; later keys win. A list is copied as plain data. */
export function mergeCssArr<Style extends object = ViewStyle>(style: StyleProp<Style>): Style;
export function mergeCssArr(style: unknown): unknown {
  if (!isArray(style)) return style || {};
  return Object.assign({}, ...cloneObj(style).flat(Number.POSITIVE_INFINITY).filter(Boolean));
}

export function extractFlexboxStyle(style: StyleProp<ViewStyle>): ViewStyle {
  return Object.fromEntries(
    Object.entries(mergeCssArr(style)).filter(([key]) => /^(flex|align|justify)/.test(key)),
  );
}

/** An opacity from 0 to 1; a number above 1 counts as a percentage. */
export function fixOpacity(value: unknown): number {
  const opacity = Number(value);
  if (opacity >= 0 && opacity <= 100) return opacity > 1 ? opacity / 100 : opacity;
  const expected = Number.isNaN(opacity) ? 'numeric' : 'a numeric value between 0-1 or <100';
  Logger.error(`Invalid opacity value. It should be ${expected}`, value);
  return 1;
}

type Output = number | string;

/** Takes an input and an output range, or just the outputs at 0 and at 1. */
export function interpolate(
  value: Pick<Animated.Value, 'interpolate'>,
  inputOrStart: number[] | Output,
  outputOrEnd: number[] | string[] | Output,
): Animated.AnimatedInterpolation<Output> {
  const inputRange = Array.isArray(inputOrStart) && inputOrStart.length > 0 ? inputOrStart : [0, 1];
  const outputRange =
    isArray(outputOrEnd) && outputOrEnd.length > 0 ? outputOrEnd : [inputOrStart, outputOrEnd];
  return value.interpolate({ inputRange, outputRange: outputRange as number[] | string[] });
}
