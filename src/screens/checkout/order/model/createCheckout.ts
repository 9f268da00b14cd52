/*
 * Joins the order session, the summary refresher and the loaders into the one object that a screen
 * works with. Every change to the session runs `updateScreen`, which leaves an empty order,
 * prepares a new country, reloads lines priced for another country or lets the summary follow.
 * Nothing loads until `open` is called, and the function it returns ends the subscriptions.
 */
import { noop } from 'es-toolkit';
import type { CartLine } from '@/api/records/cart';
import { createOrderHelper } from '@/components/order/helper/OrderHelper';
import { flushCache } from '@/store/call/flushCache';
import type { AppStore } from '@/store/createAppStore';
import { createChoices } from './choices';
import { createDiscounts } from './discounts';
import { createGiftCardPayment } from './giftCardPayment';
import type { OrderParams } from './inputs';
import { loadAllData, loadCart, loadDataForCountry, loadInitialCart, orderLines } from './loading';
import { COD } from './Order';
import { OrderSession } from './OrderSession';
import { type PlacingHost, placeOrder } from './placeOrder';
import { SummaryRefresher } from './SummaryRefresher';

/** What the checkout needs of its screen. */
export type CheckoutHost = PlacingHost & { isInFront(): boolean; backToCart(): void };

/** The checkout without its looks: the order, all that can be done to it, and what follows every change. */
export function createCheckout(store: AppStore, params: OrderParams, host: CheckoutHost) {
  const session = new OrderSession(store, params);
  const summary = new SummaryRefresher(session, host.isInFront);
  const { change } = session;
  // `updateScreen` runs on every change, so this keeps `backToCart` to a single call.
  let hasLeft = false;
  let newestReload = 0;
  let preparedCountry: string | undefined;
  let stopWatchingMethods = noop;

  async function reloadLines(counts: readonly CartLine[]) {
    // Reloads can overlap. If the second starts before the first is answered, the first finds 1
    // against 2 and drops its products.
    const mine = ++newestReload;
    const country = session.order.getCountryId();
    // The country is recorded before loading, so that the change which ends the wait does not
    // start the same reload again.
    change({ waiting_for: 'reload_cart', countryID: country ?? null });
    const products = await loadCart(session, country);
    if (mine === newestReload) change({ ...orderLines(products ?? [], counts), waiting_for: false });
  }

  async function prepareCountry(country: string) {
    // Set before the first await, since changes made during loading would otherwise prepare the
    // same country again.
    preparedCountry = country;
    await loadDataForCountry(session, country);
    if (!session.isOpen) return;
    // The listeners on the former country's methods go before new ones are set.
    stopWatchingMethods();
    // The rules choose the remembered method, and offer cash on delivery, as soon as either can pay.
    const { order } = session;
    const stops = [COD, order.state.pending_payment_method_id].map((key) =>
      order.findPayment(key)?.onReady(() => change({})),
    );
    stopWatchingMethods = () => {
      for (const stop of stops) stop?.();
    };
  }

  function updateScreen() {
    const { order } = session;
    const { loading, has_data, waiting_for, countryID, order_cart_counts } = order.state;
    // Until lines and data are both there, an empty order may only mean that loading has not
    // finished.
    if (loading || waiting_for || !has_data || hasLeft) return;
    if (order.isEmpty()) {
      hasLeft = true;
      return host.backToCart();
    }
    const country = order.getCountryId();
    if (country && country !== preparedCountry) void session.track(prepareCountry(country));
    // The summary is not asked for with the old lines. The change that ends the reload comes back
    // here and lets it follow.
    if (country && country !== countryID) void session.track(reloadLines(order_cart_counts));
    else summary.follow();
  }

  async function loadData() {
    change({ has_data: false });
    flushCache('promoCode');
    await loadAllData(session);
    change({ has_data: true });
  }

  const { refresh, changeCount, removeFromOrder, retryLoad } = createOrderHelper({
    initial_state: session.order.state,
    // Read through the session each time, because the order is replaced on change.
    getState: () => session.order.state,
    setState: change,
    checkCountryId: (_force, lines) => session.track(reloadLines(lines)),
    updateOrderSummary: updateScreen,
    loadAllData: () => session.track(loadData()),
    loadInitialCart: () => session.track(loadInitialCart(session)),
  });

  return {
    ...createChoices(session, summary),
    ...createDiscounts(session, summary),
    giftCards: createGiftCardPayment(session),
    lines: {
      refresh,
      changeCount,
      removeFromOrder,
      updateWaiting: (waiting_for: string | false) => change({ waiting_for }),
    },
    subscribe: session.changed.subscribe,
    getOrder: () => session.order,
    isOpen: () => session.isOpen,
    untilIdle: () => session.untilIdle(),
    placeOrder: (done: (error?: string) => void) => placeOrder(session, summary, host, done),
    retryLoad,
    retryData: () => void session.track(loadData()),
    retrySummary: () => summary.retry(),

    /** Starts loading. The returned function ends the checkout. */
    open() {
      // The last entry is wrapped because `prepareCountry` replaces `stopWatchingMethods` later.
      // Subscribing comes before `retryLoad`, so the first changes are seen.
      const stops = [session.open(), session.changed.subscribe(updateScreen), () => stopWatchingMethods()];
      retryLoad();
      return () => {
        for (const stop of stops) stop();
      };
    },
  };
}

export type Checkout = ReturnType<typeof createCheckout>;
