import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import type { AlertStyles } from '@/components/modals/modalStyles';
import { alphaColor } from '@/utils/color/colors';

/** Fades the message out towards an edge of its box. It ends where an unscrolled text begins. */
export function ModalGradient({ css, bottom }: { css: AlertStyles; bottom?: boolean }) {
  const { height, top, color } = css.gradient;
  const clear = alphaColor(color, 0);
  return (
    <LinearGradient
      colors={bottom ? [clear, color] : [color, clear]}
      locations={bottom ? [0.4, 1] : [0, 0.6]}
      style={[styles.layer, { height }, bottom ? { bottom: 0 } : { top }]}
    />
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
