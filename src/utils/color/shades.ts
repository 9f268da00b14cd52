/*
 * Compares and derives colours by way of their three channels. Input is read by `hex2rgbArr`, so
 * names, rgb and hex texts all work, and computed colours come back as hex. Lightness is the plain
 * average of the channels, not a perceptual measure.
 */
import { clamp, mapValues } from 'es-toolkit';
import { avg } from '@/utils/numbers/numbers';
import { random } from '@/utils/numbers/random';
import { hex2rgbArr, rgbArr2hex } from './colors';

type Colors = [string, ...string[]];

const lightness = (color: string) => avg(...hex2rgbArr(color));
/**
 * Callers may pass fractions and values outside 0 to 255; a channel of 304 ends as `ff`.
 */
const toHex = (channels: number[]) => rgbArr2hex(channels.map((value) => clamp(Math.round(value), 0, 255)));

/** The darkest or lightest colour, as it was given; of equal ones, the first. */
export function sortedFirstColor(pickLightest: boolean, ...colors: Colors): string {
  const sign = pickLightest ? 1 : -1;
  // The strict comparison keeps the earlier colour on a tie.
  return colors.reduce((best, color) => (sign * (lightness(color) - lightness(best)) > 0 ? color : best));
}

export const darkerColor = (...colors: Colors) => sortedFirstColor(false, ...colors);
export const lighterColor = (...colors: Colors) => sortedFirstColor(true, ...colors);
/**
 * Of two equally light colours the first is returned, so this and `colorIsLighter` are both true
 * for them.
 */
export const colorIsDarker = (color: string, other: string) => darkerColor(color, other) === color;
export const colorIsLighter = (color: string, other: string) => lighterColor(color, other) === color;

export const reverseColor = (color: string) => toHex(hex2rgbArr(color).map((value) => 255 - value));

/** Greys invert, strongly saturated colours stay, and the others move towards the opposite lightness. */
export function autoDarkThemeColor(color: string, shift = 64): string {
  const channels = hex2rgbArr(color);
  // Greys must be caught first: `#333333` would otherwise be shifted to `#737373` instead of
  // inverted to `#cccccc`.
  if (new Set(channels).size === 1) return reverseColor(color);
  const average = Math.round(avg(...channels));
  if (Math.max(...channels) - average > 127) return toHex(channels);
  return toHex(channels.map((value) => value + (average < 127 ? shift : -shift)));
}

export function autoDarkTheme<Name extends string>(
  palette: Record<Name, string>,
  shift = 64,
): Record<Name, string> {
  return mapValues(palette, (color) => autoDarkThemeColor(color, shift));
}

/** Green at 0, yellow half way, red at the total; in whole steps. */
export function interpolateProgressToColor(progress: number, total: number): string {
  const steps = Math.max(0, Math.floor(progress));
  // Leaving here also avoids 0 times Infinity, which is NaN, when the total is 0 as well.
  if (!steps) return toHex([0, 255, 0]);
  const step = 510 / total;
  const stepsOfRed = Math.max(1, Math.ceil(total / 2));
  // Red rises first, then green falls. With a total of 10 a step is 51: progress 3 gives red 153
  // and green 255, and progress 7 gives red 255 (clamped from 357) and green 153.
  return toHex([steps * step, steps > stepsOfRed ? 255 - (steps - stepsOfRed) * step : 255, 0]);
}

export function randomColor(kind?: 'light' | 'dark'): string {
  const digit = () => random(kind === 'light' ? 12 : 0, kind === 'dark' ? 8 : 15).toString(16);
  return `#${digit()}${digit()}${digit()}`;
}
