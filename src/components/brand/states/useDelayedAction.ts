import { useState } from 'react';
import { useTimeout } from '@/utils/react/hooks';

export const STATE_DELAY = 500;

/** Runs the action `delay` after `start`, unless the view has gone by then. */
export function useDelayedAction(action: (() => unknown) | undefined, delay: number) {
  const [phase, setPhase] = useState<'idle' | 'waiting' | 'done'>('idle');

  useTimeout(phase === 'waiting', delay, () => {
    setPhase('done');
    action?.();
  });

  return { phase, start: () => setPhase('waiting') };
}
