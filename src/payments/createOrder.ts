import { isEqual } from 'es-toolkit';
import { isUnanswered } from '@/api/client/errors';
import type { OrderCreateRequest } from '@/api/wire/checkout';
import { alert } from '@/components/modals/alertShortcuts';
import { _ } from '@/i18n/translate';
import { parseErrorMessage } from '@/store/call/parseErrorMessage';
import { orderActions } from '@/store/order/actions';
import type { AppDispatch } from '@/store/thunk';
import { selectUser } from '@/store/user/selectors';
import { noop, throws } from '@/utils/callbacks';
import {
  earlierOrderOf,
  findLostOrder,
  forgetOrder,
  latestOrderId,
  type OrderTerms,
  type PlacedOrder,
  type Purchase,
  rememberOrder,
  type SentOrder,
} from './earlierOrder';
import { isCodOrder, isRepeatable, RETRY_WINDOW } from './orderRecords';

const wantsAnother = (question: string) =>
  new Promise<boolean>((resolve) => {
    const host = alert(question, [{ title: 'order.again.confirm', onPress: () => resolve(true) }, noop]);
    // Also when another dialog has taken this one's place. A button's action runs just after the closing.
    const stop = host?.addStateChangeListener('isVisible', 'another-order', (isVisible) => {
      if (isVisible) return;
      stop?.();
      setTimeout(() => resolve(false));
    });
    if (!host) resolve(false);
  });

function record(sent: SentOrder, placed: PlacedOrder) {
  sent.placed = placed;
  if (isCodOrder(sent.purchase.request)) forgetOrder(placed.order.id);
  return placed;
}

async function send(dispatch: AppDispatch, purchase: Purchase) {
  const sent: SentOrder = { purchase, previousId: await latestOrderId(dispatch), sentAt: Date.now() };
  rememberOrder(sent);

  let failure: string;
  try {
    const { order } = await dispatch(orderActions.create(purchase.request, throws));
    if (order) return record(sent, { order, isPayable: true });
    sent.isUnanswered = true;
    failure = _('order.error.place_order_empty_data');
  } catch (error) {
    sent.isUnanswered = isUnanswered(error);
    failure = sent.isUnanswered ? _('order.error.unconfirmed') : parseErrorMessage(error);
  }

  // A server that reports an error may have taken the order too.
  const found = await findLostOrder(dispatch, sent);
  if (typeof found === 'string') throw failure;
  return record(sent, found);
}

/** The earlier order where it serves the request; else whether a new one is to be sent. */
async function resume(dispatch: AppDispatch, earlier: SentOrder, purchase: Purchase) {
  const isRetry = Date.now() - earlier.sentAt <= RETRY_WINDOW && isEqual(purchase, earlier.purchase);
  const wantsOneBesides = ({ order }: PlacedOrder) =>
    wantsAnother(_('order.again.placed', [String(order.id)]));

  if (!earlier.placed) {
    const found = await findLostOrder(dispatch, earlier);
    if (typeof found === 'string')
      return found === 'none' || !earlier.isUnanswered || wantsAnother(_('order.again.unconfirmed'));
    record(earlier, found);
    return isRetry ? found : wantsOneBesides(found);
  }

  const { placed } = earlier;
  const status = isRetry && (await dispatch(orderActions.getStatus(placed.order.id, noop)));
  if (!status) return wantsOneBesides(placed);
  if (status.is_paid) return { ...placed, isPayable: false };
  return placed.isPayable && isRepeatable(purchase.request.payment_method_name)
    ? placed
    : wantsOneBesides(placed);
}

/**
 * The API cannot tell a repeated request from a new one, so the same goods are not ordered twice unless the shopper
 * says so: an order whose answer was lost is looked up, and one whose payment failed is given again. Gives nothing
 * when the shopper declines a second order, and rejects with a text to show.
 */
export async function createOrder(
  dispatch: AppDispatch,
  request: OrderCreateRequest,
  terms: OrderTerms,
): Promise<PlacedOrder | undefined> {
  const user = dispatch((_dispatch, getState) => selectUser(getState()));
  const buyerId = (user.authenticated && user.id) || null;
  const purchase = { request, terms, buyerId, currency: user.currency_id };
  const earlier = earlierOrderOf(purchase);
  const outcome = !earlier || (await resume(dispatch, earlier, purchase));
  return outcome === true ? send(dispatch, purchase) : outcome || undefined;
}
