import { os } from './os';

/** Props for what is covered or out of view. A browser would still give it the focus, and scroll to it. */
export const outOfReach = (isHidden: boolean) => ({
  'aria-hidden': isHidden,
  ...(os.isBrowser && { inert: isHidden }),
});
