/*
 * Splits text props into one finished style and the props left over. Names are sorted into sizes,
 * known flags and the rest; then base style, flags, sizes and explicit values are merged, and the
 * result passes through withFace.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { css } from '@/styles/css';
import { withFace } from '@/styles/fonts';
import { colors } from '@/styles/palette';
import { lh } from '@/styles/units';

const HEADINGS = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'] as const;
const ALIGNMENTS = ['left', 'right', 'center'] as const;
const TRANSFORMS = ['uppercase', 'lowercase', 'capitalize'] as const;
const FLAGS = new Set<string>([...HEADINGS, ...ALIGNMENTS, ...TRANSFORMS]);
const FONT_SIZE = /^fs(\d{1,2})$/;

type Flag = (typeof HEADINGS | typeof ALIGNMENTS | typeof TRANSFORMS)[number];

export type TextLook = { [Name in Flag]?: boolean } & {
  /** `fs14` sets the font size 14 and its line height. */
  [size: `fs${number}`]: boolean | undefined;
  style?: StyleProp<TextStyle>;
  color?: string;
  error?: boolean;
  /** Letter spacing. */
  spacing?: number;
};

/** Turns the look props into one style, and hands back the other props. */
export function splitLook({ style, color, error, spacing, ...props }: TextLook, alignLeft = false) {
  const sizes: TextStyle[] = [];
  const rest: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    // A name that does not match gives NaN and `fs0` gives 0; both are falsy, so such a prop goes
    // on to the flag check.
    const size = Number(FONT_SIZE.exec(name)?.[1]);
    if (size) sizes.push({ fontSize: size, lineHeight: lh(size) });
    else if (!FLAGS.has(name)) rest[name] = value;
  }
  // The first name in the list's order wins: with both `right` and `center` set, the text aligns
  // right.
  const textAlign = alignLeft ? 'left' : ALIGNMENTS.find((name) => props[name]);
  const textTransform = TRANSFORMS.find((name) => props[name]);
  // Later entries win: `style` overrides `fs14`, `color` overrides `style`, and the error colour
  // overrides both.
  const merged = StyleSheet.flatten<TextStyle>([
    css.txt,
    HEADINGS.map((name) => props[name] && css[name]),
    textAlign && { textAlign },
    textTransform && { textTransform },
    sizes,
    style,
    color ? { color } : null,
    error && { color: colors.error },
    spacing !== undefined && { letterSpacing: spacing },
  ]);
  return { style: withFace(merged), rest };
}
