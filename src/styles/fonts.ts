import { mapValues } from 'es-toolkit';
import type { TextStyle } from 'react-native';
import { os } from '@/platform/os/os';
import { lh, vem } from './units';

export const fontFamily = 'FuturaPT-Light';
export const fontFamilyBook = 'FuturaPT-Book';
export const fontFamilyMedium = 'FuturaPT-Medium';

export const lightText = { fontFamily, fontWeight: '300' } as const;

const STEP_FACTORS = {
  nano: 0.8,
  micro: 1,
  smaller: 1.1,
  normal: 1.15,
  larger: 1.25,
  large: 1.3,
  big: 1.4,
  huge: 1.45,
  giant: 1.55,
};

export type FontStep = keyof typeof STEP_FACTORS;
export type FontWeight = TextStyle['fontWeight'];
type Face = { fontFamily: string; fontWeight?: FontWeight };

/** Font sizes. */
export const vfs = mapValues(STEP_FACTORS, (factor) => Math.round(vem(factor)));
/** The line height of each font size. */
export const vlh = mapValues(vfs, (size) => Math.round(1.3 * size));

/** A step's size and line height, for a style that leaves the face alone. */
export const textSize = (step: FontStep) => ({ fontSize: vfs[step], lineHeight: vlh[step] });

/** A size, such as one from the server, with its line height. Nothing for what is no size. */
export function sizedText(size: unknown, ratio?: number) {
  const fontSize = Number(size);
  return fontSize > 0 ? { fontSize, lineHeight: lh(fontSize, ratio) } : undefined;
}

export const ostrelFont = (step: FontStep) => ({ ...textSize(step), fontFamily });

export const v_fonts = mapValues(vfs, (_size, step) => ostrelFont(step));

function familyFor(weight: FontWeight) {
  if (weight === 'bold' || weight === '700' || weight === '500') return fontFamilyMedium;
  return weight === '400' ? fontFamilyBook : fontFamily;
}

/** A loaded face is a family of its own. Android would thicken it again, so there the weight is cleared. */
export function getFontFamilyBasedOnFontWeight(weight?: FontWeight): Face {
  return os.isIOS
    ? { fontFamily: familyFor(weight) }
    : { fontFamily: familyFor(weight), fontWeight: undefined };
}

/** A family is a single file, so a style that gives the main family a weight needs the face of that weight. */
export const withFace = (style: TextStyle): TextStyle =>
  style.fontFamily === fontFamily ? { ...style, ...getFontFamilyBasedOnFontWeight(style.fontWeight) } : style;

export function getFontFamilyAndFontWeight(weight: FontWeight): Face {
  return { fontWeight: weight, ...getFontFamilyBasedOnFontWeight(weight) };
}

/** Bold for true, light for false, and no opinion for anything else. */
export function getStyleForBold(bold: unknown): Face | null {
  if (typeof bold !== 'boolean') return null;
  const fontWeight = bold ? '500' : '300';
  return { ...getFontFamilyBasedOnFontWeight(fontWeight), fontWeight };
}
