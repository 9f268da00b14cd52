import { useEffectEvent, useLayoutEffect } from 'react';
import { backButton } from '@/platform/backButton/backButton';

/** While something is open, the back button closes it and leaves the screen where it is. */
export function useBackToClose(isOpen: boolean, close: () => void) {
  const onBack = useEffectEvent(close);
  // Subscribed before it can be seen, so that no press comes too early.
  useLayoutEffect(() => {
    if (!isOpen) return;
    return backButton.subscribe(() => {
      onBack();
      return true;
    });
  }, [isOpen]);
}
