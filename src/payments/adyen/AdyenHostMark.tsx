import { StyleSheet, View } from 'react-native';
import { isDevMode } from '@/runtime/devMode';
import { circle } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { adyenHost } from './host';

const SIZE = 4;

/** Shows a developer that the host at the app's root is there to take this method's checkout. */
export function AdyenHostMark() {
  return isDevMode() && adyenHost.isAttached() ? <View testID="adyen-host" style={styles.dot} /> : null;
}

const styles = StyleSheet.create({
  dot: {
    ...circle(SIZE),
    position: 'absolute',
    right: 0,
    top: '50%',
    marginTop: -SIZE / 2,
    backgroundColor: palette.iOrange,
    pointerEvents: 'none',
  },
});
