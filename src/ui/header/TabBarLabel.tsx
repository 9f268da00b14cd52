/*
 * Draws a tab's label with the platform's text or the kit's, in the shared label style; a tint
 * colour, when given, overrides that style's colour.
 */
import { Text as PlatformText, type TextProps } from 'react-native';
import { css } from '@/styles/css';
import { Text } from '@/ui/text/Text';

type Props = Omit<TextProps, 'style' | 'onPress'> & {
  /** Draws with the kit's text, which translates. */
  notNative?: boolean;
  tintColor?: string;
};

export function TabBarLabel({ notNative, tintColor, ...props }: Props) {
  const Label = notNative ? Text : PlatformText;
  return <Label {...props} style={[css.tab_bar_label, tintColor ? { color: tintColor } : null]} />;
}
