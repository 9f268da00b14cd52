import { isEqual } from 'es-toolkit';
import { isUnanswered } from '@/api/client/errors';
import type { OrderCreateRequest } from '@/api/wire/checkout';
import { alert } from '@/components/modals/alertShortcuts';
import { _ } from '@/i18n/translate';
import { parseErrorMessage } from '@/store/call/parseErrorMessage';
import { orderActions } from '@/store/order/actions';
import type { AppDispatch } from '@/store/thunk';
import { noop, throws } from '@/utils/callbacks';
import {
  earlierOrderOf,
  findLostOrder,
  forgetOrder,
  latestOrderId,
  type PlacedOrder,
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
  if (isCodOrder(sent.request)) forgetOrder(placed.order.id);
  return placed;
}

async function send(dispatch: AppDispatch, request: OrderCreateRequest) {
  const sent: SentOrder = { request, previousId: await latestOrderId(dispatch), sentAt: Date.now() };
  rememberOrder(sent);

  let failure: string;
  try {
    const { order } = await dispatch(orderActions.create(request, throws));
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
async function resume(dispatch: AppDispatch, earlier: SentOrder, request: OrderCreateRequest) {
  if (!earlier.placed) {
    const found = await findLostOrder(dispatch, earlier);
    if (typeof found !== 'string') return record(earlier, found);
    return found === 'none' || !earlier.isUnanswered || wantsAnother(_('order.again.unconfirmed'));
  }

  const { order, isPayable } = earlier.placed;
  const status = await dispatch(orderActions.getStatus(order.id, noop));
  if (status?.is_paid) return { order, isPayable: false };
  const isFresh = Date.now() - earlier.sentAt <= RETRY_WINDOW;
  const canRepeat = isPayable && isFresh && isRepeatable(request.payment_method_name);
  if (status && canRepeat && isEqual(request, earlier.request)) return earlier.placed;
  return wantsAnother(_('order.again.placed', [String(order.id)]));
}

/**
 * The API cannot tell a repeated request from a new one, so the same goods are not ordered twice unless the shopper
 * says so: an order whose answer was lost is looked up, and one whose payment failed is given again. Gives nothing
 * when the shopper declines a second order, and rejects with a text to show.
 */
export async function createOrder(
  dispatch: AppDispatch,
  request: OrderCreateRequest,
): Promise<PlacedOrder | undefined> {
  const earlier = earlierOrderOf(request);
  const outcome = !earlier || (await resume(dispatch, earlier, request));
  return outcome === true ? send(dispatch, request) : outcome || undefined;
}
