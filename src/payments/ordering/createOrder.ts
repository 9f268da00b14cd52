import { apiInstance } from '@/api/client/apiInstance';
import { API_ERRORS, isUnanswered } from '@/api/client/errors';
import type { CreatedOrder } from '@/api/records/payment';
import type { OrderCreateRequest } from '@/api/wire/checkout';
import { constants } from '@/config/constants';
import { _, getTranslatedOrNot } from '@/i18n/translate';
import { parseErrorMessage } from '@/store/call/parseErrorMessage';
import { orderActions } from '@/store/order/actions';
import type { AppDispatch, AppThunk } from '@/store/thunk';
import { selectUser } from '@/store/user/selectors';
import { watchGuestsCart, watchShopper } from '@/store/user/shopperTurn';
import { throws } from '@/utils/async/callbacks';
import { type Id, sameId } from '@/utils/data/ids';
import { wantsAnother } from './questions';
import { digestsOf, recentOrders } from './recentOrders';

/** `mayBePlaced`: the failure is no plain refusal, so the store may have taken the order all the same. */
type Answer = { order: CreatedOrder } | { failure: string; mayBePlaced: boolean };

const inDoubt = (...reasons: string[]): Answer => ({
  failure: [...reasons, _('order.error.unconfirmed')].join('\n'),
  mayBePlaced: true,
});

let isOrdering = false;

/** By the order's number: whether the cart at hand is the buyer's. */
const buyers = new Map<string, () => boolean>();

/** An order that this run did not place is taken for the shopper's own: a link opened it, which names no goods to remove. */
export const isBuyersCart = (orderId: Id) => buyers.get(String(orderId))?.() ?? true;

async function send(dispatch: AppDispatch, request: OrderCreateRequest): Promise<Answer> {
  // A call fails with a text alone, which does not tell a refusal from a server that broke down.
  let hasServerFailed = false;
  const stopListening = apiInstance.on('server_error', (endpoint) => {
    hasServerFailed ||= endpoint === 'order';
  });
  try {
    const { order } = await dispatch(orderActions.create(request, throws));
    return order ? { order } : inDoubt(_('order.error.place_order_empty_data'));
  } catch (error) {
    if (isUnanswered(error) || error === API_ERRORS.unknownError) return inDoubt();
    const failure = getTranslatedOrNot(parseErrorMessage(error));
    return hasServerFailed ? inDoubt(failure) : { failure, mayBePlaced: false };
  } finally {
    stopListening();
  }
}

async function askAndSend(
  dispatch: AppDispatch,
  request: OrderCreateRequest,
  shopperId: Id | undefined,
  isSameShopper: () => boolean,
  chosenAt: number,
) {
  const lines = digestsOf(shopperId, request);
  // A login takes over the guest's cart, with what the guest has ordered from it.
  const earlier = await recentOrders.findCostly([...lines, ...digestsOf(undefined, request)], chosenAt);
  if (earlier.length > 0 && !(await wantsAnother(earlier))) return;
  // The server may have ended the session since the press, and the request names that shopper's address.
  if (!isSameShopper()) return;

  // Noted first: the app may be closed before the answer comes.
  const attempt = { lines, at: Date.now() };
  await recentOrders.note({ ...attempt, state: 'unanswered' });
  const answer = await send(dispatch, request);
  if ('order' in answer) {
    const isCod = request.payment_method_name === constants.PAYMENT_COD.NAME;
    await recentOrders.note({ ...attempt, state: isCod ? 'cod' : 'unconfirmed', id: answer.order.id });
    return answer.order;
  }
  if (!answer.mayBePlaced) await recentOrders.note({ ...attempt, state: 'unpaid' });
  throw answer.failure;
}

/**
 * The API cannot tell a repeated request from a new one. So orders go out one at a time, and the shopper is asked
 * before repeating one that may have cost money. Gives nothing after a no, and rejects with a text to show.
 * An order is under way from the press on, so also while `prepare` asks the store for what the request needs.
 * `chosenAt` is when its goods were taken from the cart or, in a quick purchase, the press.
 */
export const createOrder =
  (
    prepare: () => OrderCreateRequest | Promise<OrderCreateRequest>,
    chosenAt = Date.now(),
  ): AppThunk<CreatedOrder | undefined> =>
  async (dispatch, getState) => {
    if (isOrdering) throw _('order.error.under_way');
    const memberId = () => {
      const { authenticated, id } = selectUser(getState());
      return (authenticated && id) || undefined;
    };
    const shopperId = memberId();
    const isSameShopper = watchShopper();
    const isGuestsCart = watchGuestsCart();
    isOrdering = true;
    try {
      const order = await askAndSend(dispatch, await prepare(), shopperId, isSameShopper, chosenAt);
      if (order) buyers.set(String(order.id), shopperId ? () => sameId(memberId(), shopperId) : isGuestsCart);
      return order;
    } finally {
      isOrdering = false;
    }
  };
