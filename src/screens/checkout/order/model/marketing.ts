/*
 * Sends a checkout step to Exponea with the cart counts, the promo code and the order's last
 * summary. An order in another currency is priced once more, for Poland, so that the event also
 * carries a summary in PLN.
 */
import { noop } from 'es-toolkit';
import type { CheckoutStep } from '@/push/marketing/customerEvents';
import { exponeaEvents } from '@/push/marketing/exponeaEvents';
import { orderActions } from '@/store/order/actions';
import type { OrderSession } from './OrderSession';

/** Reports a step with the order's value, in złoty too. Without either value nothing is sent. */
export async function sendAnalyticsEvent({ order, dispatch }: OrderSession, step: CheckoutStep) {
  const summary = order.getLastSummary();
  // An outdated quote no longer prices the order, so its total would not match the present
  // choices.
  if (!summary || order.state.quote_outdated) return;

  async function priceInPln() {
    const request = {
      code: order.getPromocodeString(),
      country_id: 'PL',
      cart: order.getCartItems(),
      use_ostrel_club: order.state.use_oc_points,
      with_delivery: true,
      delivery_type_id: order.getCurrentDelivery()?.id,
    };
    const answer = await dispatch(orderActions.getOrderSummary(request, noop));
    // The answer's total is copied to `totalPrice`, the name that summaryRecord gives it. An empty
    // answer passes through and stops the event.
    return answer && { ...answer, totalPrice: answer.summary };
  }

  const summary_pln = summary.currency === 'PLN' ? summary : await priceInPln();
  if (!summary_pln) return;
  const items = order.state.order_cart_counts;
  exponeaEvents.checkoutEvent(step, { items, summary, summary_pln, promocode: order.getCurrentPromocode() });
}
