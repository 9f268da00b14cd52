import { createSignal, type Unsubscribe } from '@/utils/async/emitter';

const launched = createSignal();
let isRunning = false;

/** Calls the listener each time the root view mounts, and at once when it already has. */
export function onLaunched(listener: () => void): Unsubscribe {
  const unsubscribe = launched.subscribe(listener);
  if (isRunning) listener();
  return unsubscribe;
}

/** Returns the call that ends this launch. */
export function launch() {
  isRunning = true;
  launched.emit();
  return () => {
    isRunning = false;
  };
}
