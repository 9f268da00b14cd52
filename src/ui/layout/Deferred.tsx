import { type PropsWithChildren, useDeferredValue } from 'react';

/** For what lies out of sight: the frame that answers a tap does not wait for it to be drawn. */
export function Deferred({ children }: PropsWithChildren) {
  return useDeferredValue(true, false) ? children : null;
}
