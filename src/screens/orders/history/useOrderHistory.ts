import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { toast } from '@/runtime/toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { orderActions } from '@/store/order/actions';
import { selectOrders, selectOrdersLoaded } from '@/store/order/selectors';
import { pageAfter, type Sort } from './historyRules';

/** Loads the history into the store, page by page. */
export function useOrderHistory() {
  const dispatch = useAppDispatch();
  const orders = useAppSelector(selectOrders);
  const isLoaded = useAppSelector(selectOrdersLoaded);
  const total = useAppSelector(({ order }) => Number(order.orders_count));
  const [sort, setSort] = useState<Sort>(0);
  const [reloading, setReloading] = useState(true);
  const [error, setError] = useState<unknown>();
  // The last page asked for failed or ended the list early, so no more are on their way.
  const [stalled, setStalled] = useState(false);
  const comingPage = useRef<Promise<unknown>>(undefined);
  const finished = total > 0 && orders.length >= total;

  async function reload(order = sort) {
    setSort(order);
    setReloading(true);
    setError(undefined);
    // Arriving later, a page of the old list would leave a gap in the new one.
    await comingPage.current;
    setStalled(false);
    orderActions.flushCache('order:get');
    dispatch(orderActions.resetOrders());
    try {
      await dispatch(orderActions.getOrders({ sort: order }, true));
    } catch (failure) {
      toast(failure);
      setError(failure);
    }
    setReloading(false);
  }

  async function loadMore() {
    if (reloading || finished || comingPage.current) return;
    const paging = pageAfter(orders.length);
    const request = dispatch(orderActions.getOrders({ ...paging, sort }));
    comingPage.current = request;
    const page = await request;
    setStalled(!page || page.orders.length < paging.perPage);
    comingPage.current = undefined;
  }

  const loadAfresh = useEffectEvent(() => void reload());
  useEffect(() => loadAfresh(), []);

  // Placing an order empties the list in the store.
  const wasEmptied = !isLoaded && !reloading && error === undefined;
  useEffect(() => {
    if (wasEmptied) loadAfresh();
  }, [wasEmptied]);

  return {
    orders,
    isLoaded,
    count: total || orders.length,
    finished,
    stalled,
    sort,
    reloading,
    error,
    reload,
    loadMore,
  };
}

export type OrderHistory = ReturnType<typeof useOrderHistory>;
