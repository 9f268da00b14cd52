import { getVar } from '@/utils/data/conversions';
import * as rounding from './rounding';

/** Numeric texts count; what does not convert to a number is skipped. */
export function sum(...values: unknown[]): number {
  return values.reduce<number>((total, value) => total + (Number(value) || 0), 0);
}

export const avg = (...values: unknown[]) => sum(...values) / values.length;
export const { min, max } = Math;

export const floatPrecision = (value: unknown, digits = 2, step = 1) =>
  rounding.floatPrecision(Number(value), digits, step);

/** To tens by default, unlike its namesake in `rounding`. */
export const roundDown = (value: unknown, step = 10) => rounding.roundDown(Number(value), step);
/** To tens by default, unlike its namesake in `rounding`. */
export const roundUp = (value: unknown, step = 10) => rounding.roundUp(Number(value), step);

type Limited = [value: number, limit: number] | [value: number | undefined, fallback: number, limit: number];

const valueAndLimit = (args: Limited) => (args.length === 3 ? [getVar(args[0], args[1]), args[2]] : args);

/** The value, capped at the limit. */
export const getMax = (...args: Limited) => Math.min(...valueAndLimit(args));
/** The value, raised to at least the limit. */
export const getMin = (...args: Limited) => Math.max(...valueAndLimit(args));

/** The sizes with one gap between each two neighbours. */
export function sumJoin(sizes: readonly unknown[], gap?: unknown): number {
  return sum(...sizes) + sum(gap) * Math.max(0, sizes.length - 1);
}

export { sumJoin as sumJoin2 };

/** As `sumJoin`, by plain addition without conversion. */
export function sumJoin3(sizes: readonly number[], gap: number): number {
  return sizes.reduce((total, size, index) => (index === 0 ? total : total + gap) + size, 0);
}

/** The value at `progress` along `values`, which are spread evenly from 0 to `total`. */
export function interpolateProgressToValue(
  progress: number,
  total: number,
  values: readonly number[],
): number {
  const share = progress >= total ? 1 : progress <= 0 ? 0 : progress / total;
  const position = share * (values.length - 1);
  const index = Math.floor(position);
  const from = values[index] ?? Number.NaN;
  const fraction = position - index;
  return from * (1 - fraction) + (values[index + 1] ?? from) * fraction;
}
