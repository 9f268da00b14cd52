/*
 * Translates shorthand flags such as `h2`, `mb1` or `grey` into a single flat style plus the
 * properties of the basic text. `flagStyles` collects the styles in a fixed order, and
 * `getMyProps` merges them with the remaining flags and the caller's `style`, where later entries
 * win. The flags are then filtered out, so that the basic text does not receive them.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { Localization } from '@/i18n/Localization';
import { css } from '@/styles/css';
import { getFontFamilyBasedOnFontWeight, getStyleForBold } from '@/styles/fonts';
import { palette } from '@/styles/palette';
import { em, lh } from '@/styles/units';
import type { TextProps } from '@/ui/text/Text';

const STEPS = [1, 2, 3, 4, 5] as const;
const MARGINS = [0, 1, 2, 3, 4] as const;
/** In rising order of precedence. */
const COLORS = ['dark', 'grey', 'gray', 'disabled', 'inactive', 'sale'] as const;

/**
 * Any size of one or two digits, as in `fs24`; the digits are captured for use as the font size.
 */
const SIZE_FLAG = /^fs(\d{1,2})$/;
const STEP_FLAG = /^([hp][1-5]|m[bt][0-4])$/;

export type TextStep = (typeof STEPS)[number];

type Flag =
  | `${'h' | 'p'}${TextStep}`
  | `${'mb' | 'mt'}${(typeof MARGINS)[number]}`
  | (typeof COLORS)[number]
  | 'marked'
  | 'pad0'
  | 'book'
  | 'bold'
  | 'upper';

export type OstrelTextProps = Omit<TextProps, Flag | 'spacing'> &
  Partial<Record<Flag, boolean>> & {
    /** Letter spacing; true is a quarter of an em. */
    spacing?: boolean | number;
  };

/**
 * Must recognise every flag that `flagStyles` reads, or the flag would be passed on to the basic
 * text.
 */
const isStyleFlag = (name: string) =>
  STEP_FLAG.test(name) || SIZE_FLAG.test(name) || COLORS.some((color) => color === name);

/**
 * Precedence follows the loops here, not the order in which the caller wrote the flags.
 */
function flagStyles(flags: OstrelTextProps) {
  const styles: TextStyle[] = [];
  // A later step overrides an earlier one, and `p` overrides `h` of the same step: `p4` with `h2`
  // gives the size of `p4`.
  for (const step of STEPS) {
    if (flags[`h${step}`]) styles.push(css.vhX, css[`vh${step}`]);
    if (flags[`p${step}`]) styles.push(css.pX, css[`p${step}`]);
  }
  for (const size of MARGINS) {
    if (flags[`mb${size}`]) styles.push({ marginBottom: em(size) });
    if (flags[`mt${size}`]) styles.push({ marginTop: em(size) });
  }
  for (const color of COLORS) {
    if (flags[color]) styles.push({ color: palette[color] });
  }
  // The name alone counts here, not the value: `fs24: false` still sets 24. This loop runs last,
  // so it also beats the size of an `h` or `p` step.
  for (const name of Object.keys(flags)) {
    const size = SIZE_FLAG.exec(name)?.[1];
    if (size) styles.push({ fontSize: Number(size), lineHeight: lh(Number(size)) });
  }
  return styles;
}

/** Turns the brand's shorthand flags into the properties of the basic text. */
export function getMyProps(props: OstrelTextProps): TextProps & { style: TextStyle } {
  const { marked, pad0, book, bold, upper, spacing, style, ...rest } = props;
  // `bold` stands after `book` and so decides the weight when both are set. The caller's `style`
  // stands last and beats every flag.
  const merged = StyleSheet.flatten<TextStyle>([
    flagStyles(rest),
    marked && css.custom.marked,
    pad0 && css.custom.zero_pad,
    book && { fontWeight: '400' },
    getStyleForBold(bold),
    style,
  ]);

  // The font family is chosen from the merged weight, so it has to be added after flattening. The
  // remaining properties are spread last, so an explicit `uppercase` replaces the result of
  // `upper`.
  return {
    style: { ...merged, ...getFontFamilyBasedOnFontWeight(merged.fontWeight) },
    // Keys shown in place of texts must stay readable.
    uppercase: upper && !Localization.DISABLE_TRANSLATIONS,
    spacing: spacing === true ? em(0.25) : spacing || undefined,
    ...Object.fromEntries(Object.entries(rest).filter(([name]) => !isStyleFlag(name))),
  };
}
