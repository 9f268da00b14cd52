import type { PropsWithChildren } from 'react';

/** In the browser, coming after the modals is enough to lie above them. */
export function OverlayWindow({ children }: PropsWithChildren) {
  return children;
}
