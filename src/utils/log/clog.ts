/*
 * Offers `clog` as a plain log function that also carries one operation per colour. The two write
 * to different places: `clog(...)` appends to the common log through `appendLog`, while
 * `clog.info(...)` and its like add to `debugRegistry.logs`. Colours are built from style paths,
 * and `colorsByName` holds them for lookup, so `defineLog` must update both it and `clog`. The
 * functions at the end turn loose colour arguments into colour operations or CSS.
 */
import { mapValues } from 'es-toolkit';
import { isArray, isFunction, isString } from '@/utils/data/typeTests';
import { redact } from '@/utils/secrets/redact';
import { appendLog, pushBounded } from './buffer';
import { debugRegistry } from './debug';
import { isStyleChain, type StyleChain, styleAt, styledLog } from './styledLog';

/**
 * Each path is a chain of style members joined by dots. The empty path of `other` stands for a
 * chain without a preset style.
 */
const PATHS = {
  info: 'pad4.white.bgSteelblue',
  important: 'pad4.white.bgDarkorange',
  warn: 'pad4.black.bgOrange',
  error: 'pad4.white.bgCrimson',
  success: 'pad4.white.bgSeagreen',
  red: 'pad4.white.bgRed',
  green: 'pad4.white.bgGreen',
  blue: 'pad4.white.bgBlue',
  violet: 'pad4.white.bgBlueviolet',
  yellow: 'pad4.black.bgYellow',
  light: 'pad4.black.bgWhitesmoke',
  dark: 'pad4.white.bgBlack',
  olive: 'pad4.white.bgOlive',
  pink: 'pad4.black.bgPink',
  magenta: 'pad4.white.bgMagenta',
  beige: 'pad4.black.bgBeige',
  lemon: 'pad4.black.bgLemonchiffon',
  gold: 'pad4.black.bgGold',
  other: '',
};

/** With values it notes them in the debug registry's `logs`; without, it gives its style chain. */
export type ColorLog = { (): StyleChain; (...values: unknown[]): void };

function colorLog(path: string): ColorLog {
  function write(): StyleChain;
  function write(...values: unknown[]): void;
  function write(...values: unknown[]) {
    // The registry entry may hold something other than a list, in which case a new list takes its
    // place.
    const logs = isArray(debugRegistry.logs) ? debugRegistry.logs : [];
    debugRegistry.logs = logs;
    if (values.length === 0) return path ? styleAt(path) : styledLog();
    // One call adds one entry, the redacted list of its values, and the oldest entries go once the
    // bound is passed.
    pushBounded(logs, redact(values));
    return undefined;
  }
  return write;
}

/**
 * Text and background trade places while spacing stays: `pad4.white.bgSteelblue` becomes
 * `pad4.bgWhite.steelblue`.
 */
function swapColors(path: string): string {
  const swap = (member: string) => {
    if (member.startsWith('bg')) return member.slice(2).toLowerCase();
    return /^(pad|margin)\d*$|^$/.test(member) ? member : `bg${member.replace(/^./, (c) => c.toUpperCase())}`;
  };
  return path.split('.').map(swap).join('.');
}

const reversible = (path: string) => Object.assign(colorLog(path), { reversed: colorLog(swapColors(path)) });

const builtIn = mapValues(PATHS, reversible);

/** Every colour by name, those of `defineLog` included. */
export const colorsByName = new Map(Object.entries(builtIn));

export const clog = Object.assign(
  (...args: unknown[]) => {
    appendLog({ args });
  },
  builtIn,
  { reversed: mapValues(builtIn, (color) => color.reversed), test: () => false, custom: styledLog },
);

/**
 * A taken name is left as it is. Because `in` also sees what functions own or inherit, names such
 * as `length` or `call` are refused too.
 */
export function defineLog(name: string, path: string, reversed = false) {
  if (name in clog) return;
  // With `reversed`, the swapped path becomes the main colour, and its own `reversed` swaps back.
  const color = reversible(reversed ? swapColors(path) : path);
  colorsByName.set(name, color);
  Object.assign(clog, { [name]: color });
  Object.assign(clog.reversed, { [name]: color.reversed });
}

/** A colour operation, the name of one, or a style path; anything else gives `info`. */
export function mapColor(color: unknown): ColorLog {
  try {
    // Known names come first; any other text is tried as a style path.
    const found = isString(color) ? (colorsByName.get(color) ?? colorLog(color)) : color;
    // Calling without values asks for the style chain and logs nothing, so it serves as a test
    // that the function is a colour.
    return isFunction(found) && found() ? (found as ColorLog) : clog.info;
  } catch {
    return clog.info;
  }
}

export const mapColors = (colors: readonly unknown[]) => colors.map(mapColor);

export function mapColorsToStyles(colors: readonly unknown[]): string[] {
  return mapColors(colors).map((color) => {
    const chain: unknown = color();
    // The first item of the chain's `get()` is taken as the CSS text. The red border stands in
    // when a colour function returns something other than a chain.
    return isStyleChain(chain) ? chain.get()[0] : 'color: red; border: 1px solid red;';
  });
}

/**
 * Built-in and defined colours are recognised by identity, in normal or reversed form.
 */
export function isColorLog(value: unknown): value is ColorLog {
  const known = [...colorsByName.values()].some((color) => value === color || value === color.reversed);
  return known || isStyleChain(value);
}

/** Takes a leading colour out of the list. */
export function extractColorFromArgs<Fallback>(args: unknown[], fallback: Fallback): ColorLog | Fallback {
  const [first] = args;
  if (!isColorLog(first)) return fallback;
  // Changes the caller's list, so that what remains is the values to log. Without a leading colour
  // the list is untouched.
  args.shift();
  return first;
}
