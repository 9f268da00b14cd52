const isUsable = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value);

/** The nearest multiple of `step` × 10^-`digits`: digits 2 and step 25 give quarters. */
export function floatPrecision(value: number, digits?: number, step?: number): number {
  if (!isUsable(digits) || !isUsable(step)) return value;
  const scale = 10 ** digits;
  return Math.round(Number((value / step).toFixed(digits)) * step * scale) / scale;
}

/** 0.3 / 0.1 is 2.9999999999999996, which would round down to the wrong step. */
const denoise = (value: number) => (Number.isInteger(value) ? value : Number(value.toPrecision(15)));

function toStep(value: number, step: number, toWhole: (steps: number) => number): number {
  return isUsable(step) ? denoise(toWhole(denoise(value / step)) * step) : value;
}

export const roundDown = (value: number, step = 1) => toStep(value, step, Math.floor);
export const roundUp = (value: number, step = 1) => toStep(value, step, Math.ceil);
export const round = (value: number, step = 1) => toStep(value, step, Math.round);
