/*
 * Registers a group of DOM listeners under one abort signal, so that a single call removes them
 * all.
 */
import type { Unsubscribe } from '@/utils/async/emitter';

type Listeners = { [Name in keyof WindowEventMap]?: (event: WindowEventMap[Name]) => void };

/** Adds several DOM listeners that end together. */
export function listen(
  target: EventTarget,
  listeners: Listeners,
  options?: AddEventListenerOptions,
): Unsubscribe {
  const lifetime = new AbortController();
  for (const [name, listener] of Object.entries(listeners)) {
    // The signal follows the spread, so it wins over one in the caller's options.
    target.addEventListener(name, listener as EventListener, { ...options, signal: lifetime.signal });
  }
  return () => lifetime.abort();
}
