import { type RefObject, useEffect, useRef } from 'react';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { vw } from '@/styles/units';
import { SessionStorage } from '@/utils/data/sessionStorage';
import type { ProductLayout } from './types';

const STEP_MS = 999;

/**
 * Nudges the strip aside and back, once per layout while the app runs, to show that it can be swiped.
 * Answers the function that calls the hint off, for when the shopper swipes first.
 */
export function useSwipeHint(
  strip: RefObject<ScrollViewHandle | null>,
  lay: ProductLayout,
  enabled: boolean,
) {
  const cancel = useRef<() => void>(undefined);

  useEffect(() => {
    if (!enabled || SessionStorage.readAndSet(`list_images_helper_for_${lay}`, true)) return;
    const timers = [vw(20), 0].map((x, step) =>
      setTimeout(() => strip.current?.scrollTo({ x, animated: true }), (step + 1) * STEP_MS),
    );
    cancel.current = () => timers.forEach(clearTimeout);
    return cancel.current;
  }, [strip, lay, enabled]);

  return () => cancel.current?.();
}
