import { useEffect, useEffectEvent, useState } from 'react';

type Load<Value> = { status: 'loading' } | { status: 'failed' } | { status: 'loaded'; value: Value };

/** Runs a load on mount, and again on `retry` after it has failed. */
export function useLoad<Value>(load: () => Promise<Value>) {
  const [state, setState] = useState<Load<Value>>({ status: 'loading' });
  const run = useEffectEvent(load);
  const isLoading = state.status === 'loading';

  useEffect(() => {
    if (!isLoading) return;
    run().then(
      (value) => setState({ status: 'loaded', value }),
      () => setState({ status: 'failed' }),
    );
  }, [isLoading]);

  return { ...state, retry: () => setState({ status: 'loading' }) };
}
