/*
 * Reloads the page for either kind of restart, so `soft` can always report success.
 */
import type { Restart } from './types';

export const restart: Restart = {
  soft() {
    location.reload();
    return true;
  },
  hard: () => location.reload(),
};
