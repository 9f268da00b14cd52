import { useTimeout } from '@/utils/react/hooks';

const REDIRECT_DELAY = 250;

/** Leads on shortly after `isDue` turns true, unless it turns back or the screen closes first. */
export function useRedirect(isDue: boolean, redirect: () => unknown) {
  useTimeout(isDue, REDIRECT_DELAY, redirect);
}
