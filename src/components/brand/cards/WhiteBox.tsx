/*
 * A padded view in the background colour; the caller's style comes last and wins.
 */
import { View, type ViewProps } from 'react-native';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';

export function WhiteBox({ style, ...props }: ViewProps) {
  return <View {...props} style={[{ backgroundColor: colors.bg, padding: em(1) }, style]} />;
}
