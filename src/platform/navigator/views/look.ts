import type { BarFont } from '@/platform/navigator/options';

/* What the bars look like where the options say nothing. */
export const TOP_BAR_HEIGHT = 56;
export const TAB_BAR_HEIGHT = 56;
export const INK = '#111111';
export const MUTED = '#6f6f6f';
export const PAPER = '#ffffff';
export const RULE = '#e8e8e8';

/** The font fields that are set, so that the absent ones leave a style's own in force. */
export function fontOf({ fontFamily, fontSize, fontWeight, letterSpacing }: BarFont): BarFont {
  const fields = Object.entries({ fontFamily, fontSize, fontWeight, letterSpacing });
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined));
}
