import { type RefObject, useEffect } from 'react';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { vw } from '@/styles/units';
import { SessionStorage } from '@/utils/sessionStorage';
import type { ProductLayout } from './types';

const STEP_MS = 999;

/** Nudges the strip aside and back, once per layout while the app runs, to show that it can be swiped. */
export function useSwipeHint(
  strip: RefObject<ScrollViewHandle | null>,
  lay: ProductLayout,
  enabled: boolean,
) {
  useEffect(() => {
    if (!enabled || SessionStorage.readAndSet(`list_images_helper_for_${lay}`, true)) return;
    const timers = [vw(20), 0].map((x, step) =>
      setTimeout(() => strip.current?.scrollTo({ x, animated: true }), (step + 1) * STEP_MS),
    );
    return () => timers.forEach(clearTimeout);
  }, [strip, lay, enabled]);
}
