import { StyleSheet } from 'react-native';

/** Whatever is no control lets a touch through to the row beneath it. */
export const touches = StyleSheet.create({
  none: { pointerEvents: 'none' },
  controlsOnly: { pointerEvents: 'box-none' },
});
