import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';
import { strToTime } from '@/utils/time/durations';

/** Runs `check` again and again, `frequency` after the last one has ended. Failures are ignored. */
export function usePoll(frequency: string, check: () => Promise<unknown>) {
  const run = useEffectEvent(check);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let stopped = false;
    function arm() {
      if (!stopped) timer = setTimeout(() => run().catch(noop).then(arm), strToTime(frequency));
    }
    arm();
    return () => {
      stopped = true;
      clearTimeout(timer);
    };
  }, [frequency]);
}
