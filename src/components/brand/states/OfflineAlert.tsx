import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { outOfReach } from '@/platform/os/outOfReach';
import { useAppSelector } from '@/store/hooks';
import { WholeScreenError } from './WholeScreenError';

/**
 * Covers a screen while the app is offline. The screen stays mounted, so typed text and an open
 * pay page survive. Screens opened during start-up are never covered.
 */
export function OfflineAlert({ children }: { children?: ReactNode }) {
  const [mayCover] = useState(() => NavigationService.isHomeRootSet());
  const covered = useAppSelector((state) => mayCover && !state.main.online);

  useEffect(() => {
    if (covered) Keyboard.dismiss();
  }, [covered]);

  return (
    <View style={styles.fill}>
      <View {...outOfReach(covered)} collapsable={false} style={styles.fill}>
        {children}
      </View>
      {covered && (
        <View style={StyleSheet.absoluteFill}>
          <WholeScreenError error="api.error.offline" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
