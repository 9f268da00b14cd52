import { isEqual, omit } from 'es-toolkit';
import type { CreatedOrder } from '@/api/records/payment';
import type { OrderCreateRequest } from '@/api/wire/checkout';
import { alert } from '@/components/modals/alertShortcuts';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { createOrder } from '@/payments/ordering/createOrder';
import { checkoutDataOf, hasFailed, payOrder } from '@/payments/ordering/payOrder';
import type { Due } from '@/payments/ordering/questions';
import { isDevMode } from '@/runtime/devMode';
import { cartActions } from '@/store/cart/actions';
import { type CardName, firstIncompleteCard, isValidAll, stockProblems } from './checks';
import type { Order } from './Order';
import type { OrderSession } from './OrderSession';
import { getDataForOrderCreate, lacksGift } from './requests';
import type { SummaryRefresher } from './SummaryRefresher';

export type PlacingHost = {
  /** Takes the guest's address from its form, and marks what is wrong in it. */
  commitGuestForm(): void;
  /** Brings a card into view, or else the top of the screen. */
  showInvalidInfo(card?: CardName): void;
  openStatus(params: PaymentStatusParams): void;
};

function reportProblems(session: OrderSession, host: PlacingHost) {
  const problems = stockProblems(session.order);
  if (problems.length > 0) alert(problems.join('\n'));
  session.change({ mark_invalid: true });
  host.showInvalidInfo(firstIncompleteCard(session.order));
}

async function pay(
  order: Order,
  request: OrderCreateRequest,
  created: CreatedOrder,
  seen: Due,
  host: PlacingHost,
) {
  const checkout_data = checkoutDataOf(created, order.getCurrentAddress());
  const method = order.getCurrentPayment();
  const report = await payOrder(method, checkout_data, seen);
  if (!method && hasFailed(report) && isDevMode())
    alert(`No payment method to start: ${request.payment_method_name}`);

  host.openStatus({
    status: hasFailed(report) ? 'failed' : report.status,
    msg: report.msg ?? undefined,
    order: created,
    order_data: request,
    checkout_data,
    payment_method_id: request.payment_method_name,
    wku_ids: order.getWkuItems().map(({ towar_id }) => towar_id),
  });
}

/**
 * Places the order at the amount that was on screen at the press, and starts the payment. `done` is called, with
 * the failure if there is one, whenever the shopper stays on the screen.
 */
export async function placeOrder(
  session: OrderSession,
  summary: SummaryRefresher,
  host: PlacingHost,
  done: (error?: string) => void,
) {
  if (session.order.state.placing) return;
  const stay = (error?: string) => {
    session.change({ placing: false });
    done(error);
  };

  if (session.order.hasFailedSummary()) {
    // The shopper must see a total before paying it.
    summary.retry();
    return done();
  }
  const seen = session.order.getShownDue();
  const { payment_method_id } = session.order.state;
  session.change({ placing: true });
  host.commitGuestForm();
  await session.untilIdle();

  const { order } = session;
  if (!session.isOpen) return;
  if (order.state.quote_outdated) return stay();
  if (!isValidAll(order)) {
    reportProblems(session, host);
    return stay();
  }
  if (lacksGift(order)) {
    // The parcel would come unwrapped, and perhaps to the wrong address. What was typed stays in the form.
    session.dispatch(cartActions.setGift(omit(order.inputs.gift ?? {}, ['addr_to'])));
    return stay('order.error.gift_not_added');
  }
  if (!seen || !isEqual(seen, order.getShownDue())) return stay('order.error.total_changed');
  if (order.state.payment_method_id !== payment_method_id) {
    // The rules chose this method after the press, so the shopper has yet to see it.
    host.showInvalidInfo('payment');
    return stay();
  }
  if (order.needsDuties()) return stay();

  try {
    const request = getDataForOrderCreate(order);
    const created = await session.dispatch(createOrder(() => request, order.params.chosenAt));
    if (created) void pay(order, request, created, seen, host);
    else stay();
  } catch (error) {
    stay(String(error));
  }
}
