/*
 * Wraps a screen's content according to its options and adds the app-wide helpers after it. The
 * version checker is mounted hidden: it draws nothing, but its effects still run.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CountrySetter } from '@/components/country/CountrySetter';
import type { ExtraOptions } from '@/shell/screens/types';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { OfflineSnackbar } from './OfflineSnackbar';
import { TFVersionChecker } from './TFVersionChecker';

function SafeArea({ children }: { children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  return <View style={[styles.fill, { paddingTop: top, paddingBottom: bottom }]}>{children}</View>;
}

/** The safe area around a screen, the top bar's shadow over it, and the companions beside it. */
export function ScreenExtras({
  withoutExtras,
  withoutSafeArea,
  noShadow,
  children,
}: ExtraOptions & { children: ReactNode }) {
  // This option wins over the others: the children get neither the padding nor the shadow nor the
  // helpers.
  if (withoutExtras) return children;
  return (
    <>
      {withoutSafeArea ? children : <SafeArea>{children}</SafeArea>}
      {!noShadow && (
        <View style={styles.strip}>
          <View style={[css.app_header.outer, css.app_header.nav_shadow, styles.shadow]} />
        </View>
      )}
      <TFVersionChecker hidden />
      <OfflineSnackbar />
      <CountrySetter />
    </>
  );
}

/**
 * The strip starts em(1.6) above the top edge and its inner view is em(0.8) high, so it is the
 * shadow that is meant to reach the screen. With pointerEvents 'none' it takes no touches from the
 * content beneath.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  strip: { position: 'absolute', top: -em(1.6), left: 0, right: 0, pointerEvents: 'none' },
  shadow: { height: em(0.8) },
});
