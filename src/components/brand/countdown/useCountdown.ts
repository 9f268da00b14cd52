import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type Moment, timeLeft } from './timeLeft';

/** Just under a second, so that a timer which fires late skips no number. */
const TICK = 999;

/** The milliseconds left, and those shown before them (none at first, and none after a pause). */
export function useCountdown(moment: Moment, paused = false, onFinish?: () => void) {
  const [shown, setShown] = useState<{ left: number; previous?: number }>(() => ({ left: timeLeft(moment) }));
  const target = String(moment.dateFormatted ?? moment.date);
  const finishedTarget = useRef<string>(null);

  const update = useEffectEvent((isFirst: boolean) => {
    const left = timeLeft(moment);
    setShown((before) => ({ left, previous: isFirst ? undefined : before.left }));
    if (left > 0) return true;
    finishedTarget.current = target;
    onFinish?.();
    return false;
  });

  useEffect(() => {
    if (paused || finishedTarget.current === target) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    function tick(isFirst: boolean) {
      if (update(isFirst)) timer = setTimeout(() => tick(false), TICK);
    }
    tick(true);
    return () => clearTimeout(timer);
  }, [paused, target]);

  return shown;
}
