/*
 * Reduces the many properties that describe a button's look to one style for its face and one for
 * its title, and returns the remaining properties untouched. Both styles are flattened from
 * ordered lists, so precedence between conflicting properties is simply their position: base,
 * variant, flags, then the caller's style.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { css } from '@/styles/css';
import { getFontFamilyBasedOnFontWeight, getStyleForBold } from '@/styles/fonts';
import { noPaddingH, paddingsH } from '@/styles/fragments';
import { paddings } from '@/styles/spacing';
import { em } from '@/styles/units';

export type ButtonVariant = 'white' | 'red' | 'red2' | 'light' | 'dark' | 'grey';

export type ButtonLook = {
  variant?: ButtonVariant;
  rounded?: boolean;
  squared?: boolean;
  /** The title takes the button's free width. */
  full?: boolean;
  fullWidth?: boolean;
  noPad?: boolean;
  halfPad?: boolean;
  /** One to four values, as in CSS. */
  padding?: number | readonly [number, number?, number?, number?];
  /** The border takes the colour of the variant's face. */
  sameBorder?: boolean;
  bold?: boolean;
  /** False leaves the title in its own case. */
  upper?: boolean;
  uppercase?: boolean;
  lowercase?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
};

const { button } = css;

/**
 * `dark` adds nothing because the base styles already are that look, which also makes it the
 * fallback for unknown names.
 */
const VARIANTS: Record<ButtonVariant, { face?: ViewStyle; text?: TextStyle }> = {
  dark: {},
  white: { face: button.white, text: button.on_white },
  red: { face: button.red },
  red2: { face: button.red2, text: button.on_red2 },
  light: { face: button.light, text: button.on_light },
  grey: { face: button.grey, text: button.on_grey },
};

/**
 * An own-property check, so that an inherited name such as "toString" is not taken for a variant.
 */
export const isButtonVariant = (name: unknown): name is ButtonVariant =>
  typeof name === 'string' && Object.hasOwn(VARIANTS, name);

/**
 * A padding of 0 counts as not given and keeps the base padding; `noPad` is the way to remove it.
 * A list is spread, so [8, 16] becomes `paddings(8, 16)`.
 */
function paddingStyle(padding: ButtonLook['padding']) {
  if (!padding) return null;
  return typeof padding === 'number' ? paddings(padding) : paddings(...padding);
}

/** Replaces the properties that describe a button's look by the two styles they amount to. */
export function resolveButtonLook<Props extends ButtonLook>(props: Props) {
  const {
    variant,
    rounded = true,
    squared,
    full,
    fullWidth,
    noPad,
    halfPad,
    padding,
    sameBorder,
    bold,
    upper,
    uppercase,
    lowercase,
    buttonStyle,
    buttonTextStyle,
    ...rest
  } = props;
  // Variants also come from the server's page blocks.
  const colors = VARIANTS[isButtonVariant(variant) ? variant : 'dark'];

  // An explicit `padding` overrides `halfPad`, which overrides the sides of `noPad`. `sameBorder`
  // has no effect on `dark`, which has no face colour of its own.
  const face = StyleSheet.flatten<ViewStyle>([
    button.btn,
    colors.face,
    rounded && button.rounded,
    squared && button.squared,
    noPad && paddings(0),
    halfPad && paddingsH(em(1)),
    paddingStyle(padding),
    sameBorder && colors.face && { borderColor: colors.face.backgroundColor },
    fullWidth && { width: '100%' },
    buttonStyle,
  ]);
  // The title gives up its own padding once the face's is set, or the two would add up. Leaving
  // `upper` undefined keeps the base case; only an explicit false removes it. `full` stands after
  // the caller's style, so its flex holds.
  const text = StyleSheet.flatten<TextStyle>([
    button.txt,
    colors.text,
    noPad || padding ? paddings(0) : null,
    halfPad && noPaddingH,
    getStyleForBold(bold),
    (upper === false || uppercase === false) && { textTransform: 'none' },
    lowercase && { textTransform: 'lowercase' },
    buttonTextStyle,
    full && { flex: 1 },
  ]);

  // The font family is chosen from the flattened weight, so a weight set by the variant, `bold` or
  // `buttonTextStyle` gets its matching family.
  return { face, text: { ...text, ...getFontFamilyBasedOnFontWeight(text.fontWeight) }, rest };
}
