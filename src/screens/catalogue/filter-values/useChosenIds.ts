import { useRef, useState } from 'react';

/** A list of ids whose changes build on one another, also when two presses come before a redraw. */
export function useChosenIds(initial: readonly string[]) {
  const [ids, setIds] = useState(initial);
  const latest = useRef(initial);

  function change(next: (current: readonly string[]) => readonly string[]) {
    latest.current = next(latest.current);
    setIds(latest.current);
    return latest.current;
  }

  return [ids, change] as const;
}
