/*
 * Centres its children in a box and wraps them in a text element, so they must be text content.
 */
import { View } from 'react-native';
import { css } from '@/styles/css';
import { Text, type TextContent } from '@/ui/text/Text';

export function Center({ children }: { children?: TextContent }) {
  return (
    <View style={[css.flex1, css.flex.centered]}>
      <Text>{children}</Text>
    </View>
  );
}
