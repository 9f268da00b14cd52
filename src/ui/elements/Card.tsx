/*
 * Wraps its children in a padded box under an optional heading; an empty title draws none, and the
 * caller's `style` comes last, so it wins.
 */
import { View, type ViewProps } from 'react-native';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { Text } from '@/ui/text/Text';

export function Card({ title, style, children, ...props }: ViewProps & { title?: string }) {
  return (
    <View {...props} style={[css.card, { margin: em(1), padding: em(1.25), gap: em(0.75) }, style]}>
      {title ? (
        <Text h5 role="heading">
          {title}
        </Text>
      ) : null}
      {children}
    </View>
  );
}
