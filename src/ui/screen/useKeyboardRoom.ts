import { type RefObject, use, useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, type KeyboardEvent, TextInput } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { os } from '@/platform/os/os';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { em } from '@/styles/units';

const GAP_UNDER_INPUT = em(2);

/** Scrolls the focused input clear of the view's `covered` end, unless it is clear or lies in another screen. */
function revealFocusedInput(view: ScrollViewHandle, covered: number) {
  const frame = view.getNativeScrollRef();
  const input = TextInput.State.currentlyFocusedInput();
  if (!frame || !input) return;
  frame.measureInWindow((_frameX, frameTop, _frameWidth, frameHeight) =>
    input.measureInWindow((_x, top, _width, height) => {
      const clearHeight = frameHeight - covered - GAP_UNDER_INPUT;
      if (top + height <= frameTop + clearHeight) return;
      input.measureLayout(frame, (_left, y) =>
        view.scrollTo({ y: y + height - clearHeight, animated: true }),
      );
    }),
  );
}

/**
 * The `room` that a scroll view must add for what the keyboard covers of it. On Android that is none: the whole
 * screen ends above the keyboard. Call `revealInput` when the view is resized or the focus moves within it.
 */
export function useKeyboardRoom(scrollView: RefObject<ScrollViewHandle | null>, enabled = false) {
  const [room, setRoom] = useState(0);
  const screenTop = use(SafeAreaFrameContext)?.y ?? 0;

  useEffect(() => {
    if (!enabled || os.isAndroid) return;
    const measure = ({ endCoordinates }: KeyboardEvent) =>
      scrollView.current
        ?.getNativeScrollRef()
        ?.measureInWindow((_x, y, _width, height) =>
          setRoom(Math.max(0, screenTop + y + height - endCoordinates.screenY)),
        );
    const listeners = [
      Keyboard.addListener('keyboardDidShow', measure),
      Keyboard.addListener('keyboardDidHide', () => setRoom(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [enabled, scrollView, screenTop]);

  function revealInput() {
    if (enabled && Keyboard.isVisible() && scrollView.current) revealFocusedInput(scrollView.current, room);
  }

  const revealInNewRoom = useEffectEvent(revealInput);
  useEffect(() => {
    if (room > 0) revealInNewRoom();
  }, [room]);

  return { room, revealInput };
}
