import { debounce } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { forgetOrder } from '@/payments/earlierOrder';
import { report } from '@/store/call/report';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { orderActions } from '@/store/order/actions';
import type { AppThunk } from '@/store/thunk';
import type { Id } from '@/utils/ids';
import { clearCartData } from './clearCartData';
import { chooseView, initialStatus, type StatusState } from './statusRules';

const DEBOUNCE = 750;

const askServer =
  (id?: Id): AppThunk<Pick<StatusState, 'statuses' | 'status' | 'is_paid'>> =>
  async (dispatch) => {
    if (!id) throw 'Order not found';
    const current = await dispatch(orderActions.getStatus(id, true));
    const history = await dispatch(orderActions.getStatusTimeline(id, true)).catch((error) => {
      // A payment that is confirmed stays so without its history.
      if (!Number(current.is_paid)) throw error;
    });
    return {
      statuses: history?.statuses ?? [],
      status: current.statuses?.[0] ?? null,
      is_paid: Boolean(Number(current.is_paid)),
    };
  };

/** Follows an order until it is paid or has failed, and then cleans the cart. Paid is final. */
export function useOrderStatus(params: PaymentStatusParams) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({ user }) => user.authenticated);
  const [openedAt] = useState(Date.now);
  const [state, setState] = useState(initialStatus);
  const [lastPollAt, setLastPollAt] = useState(openedAt);
  const [debounced] = useState(() => debounce((run: () => unknown) => run(), DEBOUNCE));
  /** What the requests that the debounce has joined ask for between them. */
  const asked = useRef({ isVisible: false, completions: [] as (() => void)[] });
  const cleaning = useRef(Promise.resolve(false));
  const view = chooseView(params, state, Date.now() - openedAt);

  /** While its goods are still in the cart, the order is remembered, so that they are not bought again. */
  async function cleanUp() {
    const isClean = await dispatch(clearCartData(params));
    if (isClean) forgetOrder(params.order?.id);
    return isClean;
  }

  async function runFetch() {
    const { isVisible, completions } = asked.current;
    asked.current = { isVisible: false, completions: [] };
    if (isVisible) setState((held) => ({ ...(held.is_paid ? held : initialStatus), loading: true }));
    try {
      const answer = await dispatch(askServer(params.order?.id));
      setState((held) => ({ ...held, ...((answer.is_paid || !held.is_paid) && answer), loading: false }));
      if (answer.is_paid) cleaning.current = cleaning.current.then((isClean) => isClean || cleanUp());
    } catch (error) {
      setState((held) =>
        held.is_paid
          ? { ...held, loading: false }
          : { ...initialStatus, errors: [...held.errors, String(error)] },
      );
    }
    for (const done of completions) done();
  }

  function fetchStatus({ silent, done }: { silent?: boolean; done?: () => void } = {}) {
    if (!silent) asked.current.isVisible = true;
    if (done) asked.current.completions.push(done);
    debounced(runFetch);
  }

  const refresh = useEffectEvent((_subject: unknown) => fetchStatus());
  useEffect(
    () => refresh([params.order?.id, params.status, isLoggedIn]),
    [params.order?.id, params.status, isLoggedIn],
  );
  // A shopper who leaves at once must still find the cart cleaned.
  useEffect(() => () => debounced.flush(), [debounced]);

  const poll = useEffectEvent(() => {
    setLastPollAt(Date.now());
    fetchStatus({ silent: true });
  });
  useEffect(() => {
    if (!view.pollIn) return;
    const timer = setTimeout(poll, lastPollAt + view.pollIn - Date.now());
    return () => clearTimeout(timer);
  }, [view.pollIn, lastPollAt]);

  const reportStatus = useEffectEvent((key: string) =>
    report(new Error('Unknown order status'), { key, params }),
  );
  useEffect(() => {
    if (view.untranslatedStatus) reportStatus(view.untranslatedStatus);
  }, [view.untranslatedStatus]);

  const showLoading = () => setState((held) => ({ ...held, loading: true }));
  return { state, view, fetchStatus, showLoading };
}
