/*
 * Supplies the return screen with its order, the reasons and a send function, and follows the
 * return up to its answer. The load reads the order first and asks for reasons only if it can be
 * returned; otherwise it gives null, and an effect closes the screen. The store's copy of the
 * order is preferred to the loaded one, so later changes to it reach the screen. `done` follows
 * from either the answer or the order's own `is_return`.
 */
import { noop } from 'es-toolkit';
import { useEffect, useMemo, useState } from 'react';
import type { OrderReturnRequest } from '@/api/endpoints/orders';
import { fakeReturnResponse } from '@/api/fake/fakeReturnResponse';
import type { OrderRecord } from '@/api/records/order';
import type { WireOrderReturn, WireReturnReason } from '@/api/wire/order';
import { NavigationService } from '@/navigation/NavigationService';
import { _alert } from '@/runtime/toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { orderActions } from '@/store/order/actions';
import { selectOrders } from '@/store/order/selectors';
import type { AppDispatch, AppThunk } from '@/store/thunk';
import { useReloadable } from '@/store/useReloadable';
import { type Id, sameId } from '@/utils/data/ids';
import { DEBUG } from '@/utils/log/debug';
import { awaitSomeTime } from '@/utils/time/durations';

type Returnable = { order: OrderRecord; reasons: WireReturnReason[] };

const FAKE_DELAY_MS = 3000;

/** Null for an order that cannot be returned. */
const loadReturnable =
  (id: Id): AppThunk<Returnable | null> =>
  async (dispatch) => {
    // Drops the cached reply first, so that `can_return` is judged on a new one.
    orderActions.flushCache('order:get');
    const order = await dispatch(orderActions.getOrder(id, true));
    if (!order.can_return) return null;
    const { reasons } = await dispatch(orderActions.getOrderReturnReasons(true));
    return { order, reasons };
  };

/**
 * The promise settles only when a button is pressed. A dialog that could be dismissed without one
 * would leave register waiting for good.
 */
const askDeveloper = () =>
  new Promise<string>((resolve) =>
    _alert.confirm(
      'What return method you choose?',
      ['real', 'fake', 'Cancel'].map((text) => ({ text, onPress: () => resolve(text) })),
      { cancelable: false },
    ),
  );

/** Nothing when the return was not registered. */
async function register(dispatch: AppDispatch, request: OrderReturnRequest) {
  // 'Cancel' matches neither branch below and gives undefined, which send takes as nothing
  // registered.
  const method = DEBUG ? await askDeveloper() : 'real';
  if (method === 'fake') return awaitSomeTime(FAKE_DELAY_MS).then(() => fakeReturnResponse);
  return method === 'real' ? dispatch(orderActions.orderReturn(request)) : undefined;
}

/** Loads an order for its return and sends the return. The screen closes when the order cannot be returned. */
export function useOrderReturn(orderId: Id, componentId: string) {
  const dispatch = useAppDispatch();
  // Memoised by id, so useReloadable gets the same loader on each render until the order changes.
  const { data: loaded, error, refresh } = useReloadable(useMemo(() => loadReturnable(orderId), [orderId]));
  const [pending, setPending] = useState(false);
  const [answer, setAnswer] = useState<WireOrderReturn>();
  const held = useAppSelector((state) => selectOrders(state).find(({ id }) => sameId(id, loaded?.order.id)));
  // The loaded copy steps in while the store does not hold the order.
  const order = held ?? loaded?.order;

  // Only null closes the screen. Undefined means that there is no result yet, so the test must
  // stay strict.
  useEffect(() => {
    if (loaded === null) NavigationService.backFrom(componentId);
  }, [loaded, componentId]);

  async function send(request: OrderReturnRequest) {
    setPending(true);
    const registered = await register(dispatch, request);
    setAnswer(registered);
    setPending(false);
    // Without an answer `done` is not set by this call, and the form stays open for another try.
    if (!registered) return;
    // The return stands whether or not the order can be read again.
    orderActions.flushCache('order:get');
    await dispatch(orderActions.getOrder(request.order_id, noop));
  }

  // `reasons` is an empty list until the load has finished, so callers can map over it at once.
  return {
    order,
    reasons: loaded?.reasons ?? [],
    error,
    retry: refresh,
    pending,
    answer,
    done: Boolean(answer || order?.is_return),
    send,
  };
}
