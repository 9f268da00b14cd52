import { useEffect, useEffectEvent } from 'react';

const REDIRECT_DELAY = 250;

/** Leads on shortly after `isDue` turns true, unless it turns back or the screen closes first. */
export function useRedirect(isDue: boolean, redirect: () => unknown) {
  const run = useEffectEvent(redirect);
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => run(), REDIRECT_DELAY);
    return () => clearTimeout(timer);
  }, [isDue]);
}
