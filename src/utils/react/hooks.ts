import { isEqual } from 'es-toolkit';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';

// These hold their actions in a ref: inside `memo`, React 19.2 never renews the closure of `useEffectEvent`.

/** The value of the last render, for handlers that outlive it. */
export function useLatest<T>(value: T) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}

/** For plain data: the same object while its content stays the same, so that an effect can depend on the content. */
export function useStableValue<T extends object>(value: T) {
  const [kept, keep] = useState(value);
  if (isEqual(kept, value)) return kept;
  keep(value);
  return value;
}

/** Runs the action whenever the value changes, but not for the first one. */
export function useOnChange<T>(value: T, action: (previous: T) => unknown) {
  const known = useRef(value);
  const latest = useLatest(action);
  useEffect(() => {
    const previous = known.current;
    known.current = value;
    if (previous !== value) latest.current(previous);
  }, [value]);
}

/** Runs the action `ms` after `isDue` turns true, unless it turns back or the component goes first. */
export function useTimeout(isDue: boolean, ms: number, action: () => unknown) {
  const latest = useLatest(action);
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => latest.current(), ms);
    return () => clearTimeout(timer);
  }, [isDue, ms]);
}
