import type { Unsubscribe } from '@/utils/async/emitter';

export type BackButton = {
  /** The newest handler is asked first; one that answers true has dealt with the press. */
  subscribe(handler: () => boolean): Unsubscribe;
};
