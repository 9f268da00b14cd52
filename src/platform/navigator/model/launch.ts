import { createSignal, type Unsubscribe } from '@/utils/async/emitter';

const launched = createSignal();
const closed = createSignal();
let isRunning = false;

/** Calls the listener each time the root view mounts, and at once when it already has. */
export function onLaunched(listener: () => void): Unsubscribe {
  const unsubscribe = launched.subscribe(listener);
  if (isRunning) listener();
  return unsubscribe;
}

/** Calls the listener when the root view is gone, while the code may run on for the next launch. */
export const onClosed = closed.subscribe;

/** Returns the call that ends this launch. */
export function launch() {
  isRunning = true;
  launched.emit();
  return () => {
    isRunning = false;
    closed.emit();
  };
}
