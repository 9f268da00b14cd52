import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { toast } from '@/runtime/toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { orderActions } from '@/store/order/actions';
import { selectOrders, selectOrdersLoaded } from '@/store/order/selectors';
import type { AppThunk } from '@/store/thunk';
import type { Sort } from './historyRules';

/** The first load is shorter, so the first of these pages repeats it; the store drops the orders that it holds. */
const PAGE_SIZE = 50;

type Status = {
  /** "stalled": the last page asked for failed or ended the list early, so no more are on their way. */
  step: 'reloading' | 'failed' | 'listing' | 'stalled';
  error?: unknown;
  /** Not counted from the held orders, which lack any that could not be read. */
  nextPage?: number;
};

/** Replaces the held orders by the first page. */
function loadFirstPage(sort: Sort): AppThunk<Status> {
  return async (dispatch) => {
    orderActions.flushCache('order:get');
    dispatch(orderActions.resetOrders());
    try {
      await dispatch(orderActions.getOrders({ sort }, true));
      return { step: 'listing' };
    } catch (error) {
      toast(error);
      return { step: 'failed', error };
    }
  };
}

function loadPage(sort: Sort, page = 1): AppThunk<Status> {
  return async (dispatch) => {
    const answer = await dispatch(orderActions.getOrders({ page, perPage: PAGE_SIZE, sort }));
    const { orders = [], count = 0 } = answer ?? {};
    const hasMore = orders.length >= PAGE_SIZE || (orders.length > 0 && count > page * PAGE_SIZE);
    return hasMore ? { step: 'listing', nextPage: page + 1 } : { step: 'stalled', nextPage: page };
  };
}

/** Loads the history into the store, page by page. */
export function useOrderHistory() {
  const dispatch = useAppDispatch();
  const orders = useAppSelector(selectOrders);
  const isLoaded = useAppSelector(selectOrdersLoaded);
  const total = useAppSelector(({ order }) => Number(order.orders_count));
  const [sort, setSort] = useState<Sort>(0);
  const [{ step, error, nextPage = 1 }, setStatus] = useState<Status>({ step: 'reloading' });
  const comingPage = useRef<Promise<Status>>(undefined);
  /** Known before it is drawn, as a list may report its end in between. */
  const pageToAsk = useRef<number>(undefined);
  const finished = total > 0 && orders.length >= total;

  async function reload(newSort = sort) {
    setSort(newSort);
    setStatus({ step: 'reloading' });
    // Arriving later, a page of the old list would leave a gap in the new one.
    await comingPage.current;
    pageToAsk.current = undefined;
    setStatus(await dispatch(loadFirstPage(newSort)));
  }

  /** Asked for while a reload is still settling too: a list reports the same end only once. */
  async function loadMore() {
    if (finished || comingPage.current) return;
    comingPage.current = dispatch(loadPage(sort, pageToAsk.current));
    const next = await comingPage.current;
    comingPage.current = undefined;
    pageToAsk.current = next.nextPage;
    setStatus((current) => (current.step === 'reloading' ? current : next));
  }

  const loadAfresh = useEffectEvent(() => void reload());
  useEffect(() => loadAfresh(), []);

  // Placing an order empties the list in the store.
  const wasEmptied = !isLoaded && (step === 'listing' || step === 'stalled');
  useEffect(() => {
    if (wasEmptied) loadAfresh();
  }, [wasEmptied]);

  const count = total || orders.length;
  return { orders, isLoaded, count, finished, sort, step, error, nextPage, reload, loadMore };
}

export type OrderHistory = ReturnType<typeof useOrderHistory>;
