import type { ParamsOf } from '@/api/endpoints/table';
import { withNulls } from '@/api/wire/readers';
import { orderActions } from '@/store/order/actions';
import { getStore } from '@/store/store';

export const NOT_APPROVED = "ApplePay complete result IS NOT 'success' but: 'failure'.";

/** The server's answer when it accepts a payment. Any other status, or a failed request, gives nothing. */
export async function registerApplePayment(request: ParamsOf<'applepayPaymentRequest:post'>) {
  const answer = await getStore()
    .dispatch(orderActions.makeApplepayPaymentRequest({ ...request, order: withNulls(request.order) }, true))
    .catch(() => undefined);
  return answer?.status === 'success' ? answer : undefined;
}
