import { useCallback, useEffect, useState } from 'react';
import type { PSRItem } from '@/api/records/resale';
import { useAppDispatch } from '@/store/hooks';
import { psrActions } from '@/store/psr/actions';
import type { Id } from '@/utils/data/ids';
import { useRequest } from '@/utils/react/useRequest';
import { awaitSomeTime } from '@/utils/time/durations';

/** Gives the server time to apply a change. */
const REFRESH_DELAY = 500;

/** Until a load succeeds, a failed one leaves what the list knew of the item. */
export function useItemDetails(id: Id, known: PSRItem) {
  const dispatch = useAppDispatch();
  const { data, loading, run } = useRequest<PSRItem>();
  const [hasFallenBack, setHasFallenBack] = useState(false);
  const [updated, setUpdated] = useState(false);

  const load = useCallback(
    async (delay = 0) => {
      const loaded = await run(async () => {
        if (delay) await awaitSomeTime(delay);
        return dispatch(psrActions.getItem(id, true));
      });
      if (loaded) setUpdated(Boolean(loaded.is_waiting_for_decision));
      else setHasFallenBack(true);
    },
    [run, dispatch, id],
  );

  useEffect(() => {
    void load();
  }, [load]);

  const refresh = () => load(REFRESH_DELAY);

  return {
    product: data ?? (hasFallenBack ? known : undefined),
    loading,
    /** The submission awaits verification. */
    updated,
    refresh,
    /** Rejects with the text to show. */
    async changePrice(new_price: number) {
      await dispatch(psrActions.updateItemPrice(id, { new_price }, true));
      setUpdated(true);
      void refresh();
    },
  };
}
