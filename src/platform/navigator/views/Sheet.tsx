/*
 * Draws a dimmed backdrop and, over it, a sheet holding the children and a grip at its top edge.
 * The grip's responder events carry the drag: the grant records where the finger started, moves
 * turn the distance into a shift of the sheet, and the release puts the sheet back and may call
 * onDismiss. The sheet does not hide itself, so its owner must unmount it.
 */
import { type PropsWithChildren, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { entrances } from './entrances';
import { PAPER } from './look';

const DISMISSING_DRAG = 120;

const claim = () => true;

/** A page sheet for the browser. A tap on the backdrop or a drag down by its handle asks to dismiss it. */
export function Sheet({ onDismiss, children }: PropsWithChildren<{ onDismiss: () => void }>) {
  const startY = useRef(0);
  const [drag, setDrag] = useState(0);
  // Clamped at zero, so an upward pull leaves the sheet in place: from a start at 100, a finger at
  // 180 gives 80 and one at 60 gives 0.
  const dragOf = ({ nativeEvent }: GestureResponderEvent) => Math.max(0, nativeEvent.pageY - startY.current);

  return (
    <>
      <View
        style={[styles.backdrop, entrances.backdrop]}
        onStartShouldSetResponder={claim}
        onResponderRelease={onDismiss}
      />
      <View style={[styles.sheet, entrances.pageSheet, drag > 0 && { transform: [{ translateY: drag }] }]}>
        {children}
        <View
          testID="sheet-handle"
          style={styles.grip}
          onStartShouldSetResponder={claim}
          onResponderGrant={({ nativeEvent }) => {
            startY.current = nativeEvent.pageY;
          }}
          onResponderMove={(event) => setDrag(dragOf(event))}
          onResponderTerminate={() => setDrag(0)}
          onResponderRelease={(event) => {
            setDrag(0);
            // The comparison is strict: a drag of 120 leaves the sheet open, 121 dismisses it.
            if (dragOf(event) > DISMISSING_DRAG) onDismiss();
          }}
        >
          <View style={styles.handle} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  sheet: {
    flex: 1,
    marginTop: 56,
    paddingTop: 8,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    overflow: 'hidden',
    backgroundColor: PAPER,
  },
  grip: {
    position: 'absolute',
    top: 0,
    left: '30%',
    right: '30%',
    height: 24,
    alignItems: 'center',
    userSelect: 'none',
  },
  handle: { width: 36, height: 4, marginTop: 6, borderRadius: 2, backgroundColor: '#d6d6d6' },
});
