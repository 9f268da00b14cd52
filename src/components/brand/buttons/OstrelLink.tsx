/*
 * Turns a set of flags into a text style and hands it to a `Button` in its `clear` form. Flags are
 * resolved by their order in the style list, where a later entry wins, and the caller's
 * `buttonTextStyle` comes after them all. The touch properties are taken out first and return as
 * one press handler, spread last so that no other property can replace it.
 */
import { memo } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { withAppIconSet } from '@/components/brand/icon/Icon';
import type { TextStep } from '@/components/brand/text/getMyProps';
import { css } from '@/styles/css';
import { getFontFamilyAndFontWeight } from '@/styles/fonts';
import { palette } from '@/styles/palette';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { overrideTouchProps, type TouchProps, withoutTouchProps } from './overrideTouchProps';

type Flag =
  'bold' | 'book' | 'grey' | 'upper' | 'uppercase' | 'lowercase' | 'left' | 'right' | 'center' | 'noPad';

export type OstrelLinkProps = Omit<ButtonProps, Flag | keyof TouchProps> &
  TouchProps &
  Partial<Record<Flag, boolean>> & {
    /** The paragraph step that gives the size. */
    fontSizeLevel?: TextStep;
  };

/** A button that is only its text. */
export const OstrelLink = memo(function OstrelLink(props: OstrelLinkProps) {
  const {
    fontSizeLevel = 3,
    bold,
    book,
    grey,
    upper,
    uppercase,
    lowercase,
    left,
    right,
    center,
    noPad,
    buttonTextStyle,
    buttonStyle,
    title = '...',
    icon,
    hitSlop = 10,
    ...buttonProps
  } = withoutTouchProps(props);

  // `book` wins over `bold`, and with neither the weight is 300. `lowercase` beats both upper-case
  // flags, and `center` beats `right`, which beats `left`. A `fontSizeLevel` of 2 picks `css.p2`.
  const text = StyleSheet.flatten<TextStyle>([
    css[`p${fontSizeLevel}`],
    getFontFamilyAndFontWeight(book ? '400' : bold ? '500' : '300'),
    grey && { color: palette.grey },
    (upper || uppercase) && { textTransform: 'uppercase' },
    lowercase && { textTransform: 'lowercase' },
    left && { textAlign: 'left' },
    right && { textAlign: 'right' },
    center && { textAlign: 'center' },
    noPad && css.custom.zero_pad,
    buttonTextStyle,
  ]);
  // Serves as the normal and the disabled face, as `text` does for the title, so a disabled link
  // keeps its look unless the caller passes disabled styles.
  const face = StyleSheet.flatten([noPad && css.custom.zero_pad, buttonStyle]);

  return (
    <Button
      clear
      buttonTextStyle={text}
      disabledTitleStyle={text}
      buttonStyle={face}
      disabledStyle={face}
      title={title}
      icon={withAppIconSet(icon)}
      hitSlop={hitSlop}
      {...buttonProps}
      {...overrideTouchProps(props)}
    />
  );
});
