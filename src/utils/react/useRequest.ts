import { useCallback, useRef, useState } from 'react';

type State<Data> = { data?: Data; loading: boolean; error?: string };

/** The outcome of the newest task: a slow answer never replaces a later one, and a success clears the error. */
export function useRequest<Data>() {
  const [state, setState] = useState<State<Data>>({ loading: true });
  const newest = useRef(0);

  /** Answers the task's data, or nothing when it failed or was overtaken. */
  const run = useCallback(async (task: () => Promise<Data>, { silent = false } = {}) => {
    const mine = ++newest.current;
    if (!silent) setState(({ data }) => ({ data, loading: true }));
    try {
      const data = await task();
      if (mine !== newest.current) return undefined;
      setState({ data, loading: false });
      return data;
    } catch (error) {
      if (mine === newest.current) setState(({ data }) => ({ data, loading: false, error: String(error) }));
      return undefined;
    }
  }, []);

  return { ...state, isReady: !state.loading && state.error === undefined, run };
}
