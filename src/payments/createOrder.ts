import { API_ERRORS } from '@/api/client/errors';
import type { OrderCreateRequest } from '@/api/wire/checkout';
import { _ } from '@/i18n/translate';
import { orderActions } from '@/store/order/actions';
import type { AppDispatch } from '@/store/thunk';

/** The request went out and no readable answer came back: the server may have taken the order. */
const UNANSWERED: readonly unknown[] = [
  API_ERRORS.emptyData,
  API_ERRORS.invalidResponse,
  API_ERRORS.unexpectedResponse,
  API_ERRORS.unknownError,
  API_ERRORS.unknownErrorOnCall,
];

/** Sends an order once. Rejects with a text to show, which warns of ordering twice when the outcome is unknown. */
export async function createOrder(dispatch: AppDispatch, request: OrderCreateRequest) {
  const { order } = await dispatch(orderActions.create(request, true)).catch((error: unknown) => {
    throw UNANSWERED.includes(error) ? _('order.error.unconfirmed') : error;
  });
  if (!order) throw _('order.error.place_order_empty_data');
  return order;
}
