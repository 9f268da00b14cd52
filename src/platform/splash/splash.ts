import { noop } from 'es-toolkit';
import type { Splash } from './types';

/** The page is blank until the app draws, so there is nothing to hide. `?intro=skip` leaves out the animation. */
export const splash: Splash = {
  keep: noop,
  hide: noop,
  skipsIntro: new URLSearchParams(globalThis.location?.search).get('intro') === 'skip',
};
