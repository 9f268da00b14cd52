import { useEffect, useEffectEvent, useState } from 'react';

export const STATE_DELAY = 500;

/** Runs the action `delay` after `start`, unless the view has gone by then. */
export function useDelayedAction(action: (() => unknown) | undefined, delay: number) {
  const [phase, setPhase] = useState<'idle' | 'waiting' | 'done'>('idle');
  const run = useEffectEvent(() => {
    setPhase('done');
    action?.();
  });

  useEffect(() => {
    if (phase !== 'waiting') return;
    const timer = setTimeout(() => run(), delay);
    return () => clearTimeout(timer);
  }, [phase, delay]);

  return { phase, start: () => setPhase('waiting') };
}
