import type { Ref } from 'react';
import { StyleSheet, Text, type TextProps, View } from 'react-native';

const styles = StyleSheet.create({
  // No height keeps the copy from lengthening a scroll view.
  box: { position: 'absolute', height: 0, overflow: 'hidden', opacity: 0, pointerEvents: 'none' },
  text: { position: 'absolute', left: 0, right: 0 },
});

/** A text that is laid out at a width, but neither seen nor read out. */
export function HiddenText({ width, style, ...props }: TextProps & { width: number; ref?: Ref<Text> }) {
  return (
    <View aria-hidden style={[styles.box, { width }]}>
      <Text {...props} style={[style, styles.text]} />
    </View>
  );
}
