/*
 * Keeps the payment screen's state in step with the server. Opening, polling, a retry and a new
 * payment all go through `fetchStatus`, whose debounce joins close calls into one `runFetch`. The
 * answer goes into the state, `chooseView` turns it and the time since the last report into a
 * view, and the view's `pollIn` plans the next poll. A paid answer starts the cart clean-up and is
 * not undone by later answers or errors.
 */
import { debounce } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { confirm } from '@/components/modals/alertShortcuts';
import { _ } from '@/i18n/translate';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { hasFailed, type PaymentReport } from '@/payments/ordering/payOrder';
import type { Payment } from '@/payments/Payment';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { askServer } from './askServer';
import { payAgain } from './payAgain';
import { reportFault } from './reportFault';
import { chooseView, initialStatus } from './statusRules';
import { useCartCleaning } from './useCartCleaning';

const DEBOUNCE = 750;

/** Follows an order until it is paid or has failed, and then cleans the cart. Paid is final. */
export function useOrderStatus(opening: PaymentStatusParams) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({ user }) => user.authenticated);
  /** A payment approved on this screen replaces the report that opened it, and the waiting starts anew. */
  const [latest, setLatest] = useState<{ at: number; report?: PaymentReport }>(() => ({ at: Date.now() }));
  // The fields of a later report win over those that the screen was opened with.
  const params = { ...opening, ...latest.report };
  const [state, setState] = useState(initialStatus);
  const [lastPollAt, setLastPollAt] = useState(latest.at);
  // Held in state so that all renders share one debounce. It is given the function to run, so the
  // last call within 750 ms decides which render's params are used.
  const [debounced] = useState(() => debounce((run: () => unknown) => run(), DEBOUNCE));
  /** What the requests that the debounce has joined ask for between them. */
  const asked = useRef({ isVisible: false, completions: [] as (() => void)[] });
  const cleanCart = useCartCleaning(params);
  const isPaying = useRef(false);
  // The elapsed time is taken while rendering, so the view moves on only when something renders;
  // each poll sees to that through `setLastPollAt`.
  const view = chooseView(params, state, Date.now() - latest.at);

  async function runFetch() {
    // Taken and emptied before the request goes out, so whoever asks during it is served by the
    // next one.
    const { isVisible, completions } = asked.current;
    asked.current = { isVisible: false, completions: [] };
    // A visible request starts from a clean state, errors included, unless the order is already
    // known to be paid.
    if (isVisible) setState((held) => ({ ...(held.is_paid ? held : initialStatus), loading: true }));
    try {
      const answer = await dispatch(askServer(params));
      // A late unpaid answer must not undo a paid one; spreading `false` adds nothing.
      setState((held) => ({ ...held, ...((answer.is_paid || !held.is_paid) && answer), loading: false }));
      if (answer.is_paid) cleanCart();
    } catch (error) {
      // An error withdraws an unpaid verdict, and the errors add up over silent polls. With two
      // held, a third exceeds `MAX_ERRORS`, and the view becomes "unknown" unless the method is
      // one that confirms late.
      setState((held) =>
        held.is_paid
          ? { ...held, loading: false }
          : { ...initialStatus, errors: [...held.errors, String(error)] },
      );
    }
    // Reached after a failure too, so nobody waits for `done` in vain.
    for (const done of completions) done();
  }

  function fetchStatus({ silent, done }: { silent?: boolean; done?: () => void } = {}) {
    // One visible request among those joined is enough to show the loading.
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
    // The new time makes the effect below plan again even when `pollIn` stays the same.
    setLastPollAt(Date.now());
    fetchStatus({ silent: true });
  });
  useEffect(() => {
    if (!view.pollIn) return;
    // Counted from the last poll, not from this render: 2 s after a poll, an interval of 3000
    // leaves 1000 ms. A time already past fires at once.
    const timer = setTimeout(poll, lastPollAt + view.pollIn - Date.now());
    return () => clearTimeout(timer);
  }, [view.pollIn, lastPollAt]);

  const reportStatus = useEffectEvent((key: string) =>
    reportFault(new Error('Unknown order status'), params, key),
  );
  // Reported when the key changes, not on each render or poll.
  useEffect(() => {
    if (view.untranslatedStatus) reportStatus(view.untranslatedStatus);
  }, [view.untranslatedStatus]);

  async function startPayment(method: Payment) {
    // A ref blocks a second tap at once, before any render could disable the row.
    if (isPaying.current) return;
    isPaying.current = true;
    setState((held) => ({ ...held, loading: true }));
    const outcome = await dispatch(payAgain(params, method));
    isPaying.current = false;
    // A payment that was not started or has failed leaves the earlier report and its clock in
    // place.
    if (outcome && !hasFailed(outcome)) setLatest({ at: Date.now(), report: outcome });
    // Also ends the loading that was set above, as `runFetch` clears it on success and on failure.
    fetchStatus();
  }

  /** Only the shopper knows how a payment ended that is still awaited. */
  const doPayment = (method: Payment) =>
    hasFailed(params)
      ? startPayment(method)
      : confirm(_('order.retry_unconfirmed'), {
          title: 'order.retry_payment',
          onPress: () => startPayment(method),
        });

  return { params, state, view, fetchStatus, doPayment };
}
