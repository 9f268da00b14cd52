import { cloneElement, isValidElement } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { BarIcon } from '@/platform/navigator/options';

/** A bar's icon. Its control carries the label, so the icon itself is not read out. */
export function Glyph({ icon, color }: { icon: BarIcon; color: string | undefined }) {
  return (
    <View aria-hidden>
      {isValidElement(icon) ? (
        cloneElement(icon, color ? { color } : {})
      ) : (
        <Image source={icon} tintColor={color} resizeMode="contain" style={styles.picture} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { width: 24, height: 24 } });
