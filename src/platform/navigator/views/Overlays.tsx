/*
 * Lays each overlay over the app in an absolutely positioned view of its own, in list order, so
 * that a later one covers an earlier one. All of them share one lower edge, which rises with the
 * keyboard.
 */
import { StyleSheet, View } from 'react-native';
import type { Tree } from '@/platform/navigator/model/tree';
import { Hosted } from './Hosted';
import { OverlayWindow } from './OverlayWindow';
import { useKeyboardCover } from './useKeyboardCover';

export function Overlays({ overlays }: Pick<Tree, 'overlays'>) {
  const bottom = useKeyboardCover();
  return (
    <OverlayWindow>
      {overlays.map(({ key, id, name, props, options }) => (
        <View
          key={key}
          style={[styles.overlay, { bottom }, !options.overlay?.interceptTouchOutside && styles.touchThrough]}
        >
          <Hosted id={id} name={name} props={props} />
        </View>
      ))}
    </OverlayWindow>
  );
}

/**
 * `bottom` is set while rendering. With `box-none` the wrapper lets touches through to the app,
 * while the component inside still receives its own.
 */
const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, left: 0, right: 0 },
  touchThrough: { pointerEvents: 'box-none' },
});
