import { useEffect, useEffectEvent, useState } from 'react';
import { useTimeout } from '@/utils/react/hooks';

const CANCEL_DELAY = 999;

/** The flag of a waiting overlay. It also runs the screen's first load, soon after which no overlay stays. */
export function useWaiting(loadData: () => Promise<unknown>) {
  const [waiting, setWaiting] = useState(false);
  const [isLoaded, setIsLoaded] = useState(false);
  const load = useEffectEvent(loadData);

  useEffect(() => void load().then(() => setIsLoaded(true)), []);
  useTimeout(isLoaded, CANCEL_DELAY, () => setWaiting(false));

  return [waiting, setWaiting] as const;
}
