import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { simpleCompareBothProps } from '@/utils/data/compare';

/** A button's waiting state: from a press until its properties change or its handler fails. */
export function usePressLoader(props: object) {
  const [waiting, setWaiting] = useState(false);
  // Two taps can arrive before the first has been drawn.
  const busy = useRef(false);
  const previous = useRef(props);

  const stop = useCallback(() => {
    busy.current = false;
    setWaiting(false);
  }, []);

  useLayoutEffect(() => {
    if (busy.current && simpleCompareBothProps(previous.current, props)) stop();
    previous.current = props;
  }, [props, stop]);

  function run(action: () => unknown) {
    if (busy.current) return undefined;
    busy.current = true;
    setWaiting(true);
    return Promise.resolve(action()).catch((error: unknown) => {
      stop();
      throw error;
    });
  }

  return { waiting, run, stop };
}
