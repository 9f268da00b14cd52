import { type RefObject, useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, TextInput } from 'react-native';
import { os } from '@/platform/os/os';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { em } from '@/styles/units';

const GAP_UNDER_INPUT = em(2);

/** How much of a scroll view the keyboard covers. Once that room is added, the focused input is scrolled clear. */
export function useKeyboardRoom(scrollView: RefObject<ScrollViewHandle | null>, enabled = false) {
  const [room, setRoom] = useState(0);

  useEffect(() => {
    // On Android the whole screen ends above the keyboard, and a scroll view keeps its focused input in sight.
    if (!enabled || os.isAndroid) return;
    const measure = ({ endCoordinates }: KeyboardEvent) =>
      scrollView.current
        ?.getNativeScrollRef()
        ?.measureInWindow((_x, y, _width, height) =>
          setRoom(Math.max(0, y + height - endCoordinates.screenY)),
        );
    const listeners = [
      Keyboard.addListener('keyboardDidShow', measure),
      Keyboard.addListener('keyboardDidHide', () => setRoom(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [enabled, scrollView]);

  useEffect(() => {
    const view = scrollView.current;
    const input = room > 0 && TextInput.State.currentlyFocusedInput();
    if (!view || !input) return;
    // The toolkit takes the scroll view to start at the top of the window.
    view
      .getNativeScrollRef()
      ?.measureInWindow((_x, top) =>
        view.scrollResponderScrollNativeHandleToKeyboard(input, top + GAP_UNDER_INPUT, true),
      );
  }, [room, scrollView]);

  return room;
}
