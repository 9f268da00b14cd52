import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { os } from '@/platform/os/os';
import { outOfReach } from '@/platform/os/outOfReach';

type Props = PropsWithChildren<{
  /** `behind` is still seen, under a sheet, but like `hidden` is out of reach. */
  state: 'front' | 'behind' | 'hidden';
}>;

/** Fills its parent. It keeps its layout while hidden, so its lists keep their size and scroll position. */
export function Layer({ state, children }: Props) {
  const isCovered = state !== 'front';
  return (
    <View
      {...outOfReach(isCovered)}
      collapsable={false}
      style={[
        styles.layer,
        isCovered && !os.isBrowser && styles.covered,
        state === 'hidden' && styles.hidden,
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0 },
  covered: { pointerEvents: 'none' },
  hidden: os.isBrowser ? ({ visibility: 'hidden' } as ViewStyle) : { opacity: 0 },
});
