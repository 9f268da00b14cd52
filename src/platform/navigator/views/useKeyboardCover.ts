import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { os } from '@/platform/os/os';

const shownHeight = () => (os.isAndroid && Keyboard.isVisible() && Keyboard.metrics()?.height) || 0;

/**
 * How much of the window's bottom Android's keyboard covers. Android no longer shrinks a window that is drawn
 * edge to edge, so the navigator does. On iOS the screens make room themselves.
 */
export function useKeyboardCover() {
  const navigationBar = useSafeAreaInsets().bottom;
  const [height, setHeight] = useState(shownHeight);

  useEffect(() => {
    if (!os.isAndroid) return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);

  // The height that Android reports starts above the navigation bar.
  return height > 0 ? height + navigationBar : 0;
}
