import type { OrderCreateRequest } from '@/api/wire/checkout';
import { alert } from '@/components/modals/alertShortcuts';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { IN_PROGRESS, type PaymentValue } from '@/payments/attempt';
import { createOrder } from '@/payments/createOrder';
import type { PlacedOrder } from '@/payments/earlierOrder';
import { checkoutDataOf, isCodOrder, successStatusOf } from '@/payments/orderRecords';
import { isDevMode } from '@/runtime/devMode';
import { compareMoney } from '@/utils/money';
import { type CardName, firstIncompleteCard, isValidAll, stockProblems } from './checks';
import type { Order } from './Order';
import type { OrderSession } from './OrderSession';
import { getDataForOrderCreate } from './requests';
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

function pay(order: Order, order_data: OrderCreateRequest, placed: PlacedOrder, host: PlacingHost) {
  const created = placed.order;
  const checkout_data = checkoutDataOf(created, order.getCurrentAddress());
  const finishOrderWithStatus = (status: PaymentStatusParams['status'], result?: PaymentValue) =>
    host.openStatus({
      status,
      msg: result === undefined || result === null ? undefined : String(result),
      order: created,
      order_data,
      checkout_data,
      payment_method_id: order_data.payment_method_id,
      wku_ids: order.getWkuItems().map(({ towar_id }) => towar_id),
    });

  const method = order.getCurrentPayment();
  // The status screen asks the server, and shows a paid order as paid.
  if (!placed.isPayable)
    return isCodOrder(order_data) ? finishOrderWithStatus('success', 'cod') : finishOrderWithStatus('failed');
  if (Number(created.total_with_prepaid) === 0) return finishOrderWithStatus('in_progress', IN_PROGRESS);
  if (!method) {
    if (isDevMode()) alert(`No payment method to start: ${order_data.payment_method_name}`);
    return finishOrderWithStatus('failed');
  }
  method.initCheckout(
    checkout_data,
    (result) => finishOrderWithStatus(successStatusOf(result), result),
    (message) => finishOrderWithStatus('failed', message),
  );
}

/**
 * Places the order once, as its summary shows it, and starts the payment. `done` is called, with the failure if
 * there is one, whenever the shopper stays on the screen.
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
  const seen = session.order.state.order_summary_loading ? 0 : session.order.getOrderInfo().totalPrice;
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
  const hasMoved = seen > 0 && compareMoney(seen, order.getOrderInfo().totalPrice) !== 0;
  if (hasMoved) return stay('order.error.total_changed');
  if (order.needsDuties()) return stay();

  try {
    const request = getDataForOrderCreate(order);
    const terms = { address: order.getCurrentAddress(), total: order.getOrderInfo().totalPrice };
    const placed = await createOrder(session.dispatch, request, terms);
    if (placed) pay(order, request, placed, host);
    else stay();
  } catch (error) {
    stay(String(error));
  }
}
