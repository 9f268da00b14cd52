import namedColors from 'color-name';
import { isObject, isString } from '@/utils/data/typeTests';

export type Channels = [red: number, green: number, blue: number];

const RGB_TEXT = /^rgba? ?\( ?(\d+) ?, ?(\d+) ?, ?(\d+) ?(?:, ?(\d+(?:\.\d+)?))?/i;

function namedChannels(name: string): Channels | undefined {
  return Object.hasOwn(namedColors, name) ? [...namedColors[name as keyof typeof namedColors]] : undefined;
}

function readRgb(color: string): { channels: Channels; alpha?: number } | undefined {
  const [text, red, green, blue, alpha] = RGB_TEXT.exec(color) ?? [];
  if (!text) return undefined;
  return { channels: [Number(red), Number(green), Number(blue)], alpha: alpha ? Number(alpha) : undefined };
}

/** The channels of a colour name, "rgb" text or hex text. A bad one gives a conspicuous pale green. */
export function hex2rgbArr(color: string): Channels {
  const known = namedChannels(color) ?? readRgb(color)?.channels;
  if (known) return known;
  if (!/[\da-f]{3}/i.test(color)) return [200, 250, 150];
  const digits = color.slice(color.indexOf('#') + 1, 7);
  const pairs = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  const channel = (index: number) => Number.parseInt(pairs.slice(index * 2, index * 2 + 2), 16);
  return Number.isNaN(channel(0)) ? [150, 250, 200] : [channel(0), channel(1) || 0, channel(2) || 0];
}

export function rgbArr2hex(channels: readonly number[], withAlpha = false): string {
  const values = [...channels.slice(0, 3), ...(withAlpha ? [Math.round((channels[3] ?? 1) * 255)] : [])];
  return `#${values.map((value) => `0${value.toString(16)}`.slice(-2)).join('')}`;
}

/** Other texts pass unchanged, and so does one whose alpha would be lost. */
export function rgb2hex(color: string, withAlpha = false): string {
  const rgb = readRgb(color);
  if (!rgb || (rgb.alpha !== undefined && !withAlpha)) return color;
  return rgbArr2hex([...rgb.channels, rgb.alpha ?? 1], withAlpha);
}

/** A text of the "rgb" forms, "transparent" and anything but a text pass unchanged. */
export function alphaColor<T>(color: T, alpha?: number): T extends string ? string : T;
export function alphaColor(color: unknown, alpha = 1): unknown {
  if (!isString(color) || color.startsWith('rgb') || color === 'transparent') return color;
  return `rgba(${[...hex2rgbArr(color), alpha].join(',')})`;
}

type ColorRecord = { name?: string | null; color_name?: string | null; color?: string | null };

/** The swatch of a product colour: its own value, else that of its name, else "#" alone. */
export function getValueColor(record: ColorRecord | null | undefined): string | undefined {
  if (!isObject(record)) return undefined;
  if (record.color) return record.color;
  const channels = namedChannels(record.color_name || (record.name ?? '').replace(/\W/g, '').toLowerCase());
  return channels ? rgbArr2hex(channels).toUpperCase() : '#';
}
