import { useCallback, useEffect } from 'react';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/thunk';
import { useRequest } from '@/utils/react/useRequest';

/** Loads at mount and with each new loader. `reload` is silent, while `refresh` sets `loading`. */
export function useReloadable<Data>(loader: AppThunk<Data>) {
  const dispatch = useAppDispatch();
  const { data, loading, error, run } = useRequest<Data>();
  const load = useCallback(
    (silent: boolean) => run(() => dispatch(loader), { silent }),
    [run, dispatch, loader],
  );

  useEffect(() => {
    void load(false);
  }, [load]);

  return { data, loading, error, refresh: () => load(false), reload: () => load(true) };
}
