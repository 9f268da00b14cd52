/*
 * Prices the goods of a quick purchase, builds the order request and places the order.
 * `placeQuickOrder` takes the address and the request context from the store, then gives
 * `createOrder` a callback that finds a delivery and checks the method against the full total. The
 * created order is finally turned into the checkout data that the payment needs.
 */
import type { CheckoutData } from '@/api/records/payment';
import type { OrderCreateRequest, WireDefaultDelivery } from '@/api/wire/checkout';
import type { QuickPayButtonProps } from '@/components/product/quick-pay/QuickPaySlot';
import { constants } from '@/config/constants';
import { _ } from '@/i18n/translate';
import { createOrder } from '@/payments/ordering/createOrder';
import { checkoutDataOf } from '@/payments/ordering/payOrder';
import type { Payment } from '@/payments/Payment';
import { orderActions } from '@/store/order/actions';
import type { AppThunk } from '@/store/thunk';
import type { Id } from '@/utils/data/ids';
import { addMoney } from '@/utils/numbers/money';
import { getAddress, orderContext } from './quickOffer';

export type QuickGoods = QuickPayButtonProps['prod'];

/**
 * Goods without a price field, such as gift cards, give undefined, and `orderContext` then sends
 * no order summary.
 */
export const priceOf = (prod: QuickGoods) => ('price' in prod ? prod.price : undefined);

/** What one piece, or the gift cards, will cost, with the delivery once that is known. */
export const totalOf = (prod: QuickGoods, delivery?: WireDefaultDelivery) =>
  'prepaid_card_buy' in prod
    ? addMoney(...prod.prepaid_card_buy.map(({ amount }) => amount))
    : prod.price && addMoney(prod.price, delivery?.price);

const isPickUp = ({ is_personal }: WireDefaultDelivery) => Boolean(is_personal);

export function quickOrderRequest(
  prod: QuickGoods,
  delivery: WireDefaultDelivery,
  addressId: Id | undefined,
  method: Pick<Payment, 'getId' | 'getPaymentId'>,
): OrderCreateRequest {
  // The order of the spreads decides which value wins: the delivery's own fields replace the
  // general ones, and for gift cards the e-mail delivery replaces both. A false condition spreads
  // nothing.
  return {
    cart: 'towar_id' in prod && prod.towar_id ? { [prod.towar_id]: 1 } : {},
    delivery_type_id: delivery.id,
    delivery_address_id: addressId,
    payment_method_id: method.getPaymentId(),
    payment_method_name: method.getId(),
    quick_order: true,
    ...delivery.additional_data,
    ...(isPickUp(delivery) && { sklep_id: delivery.sklep_id }),
    ...('prepaid_card_buy' in prod && {
      prepaid_card_buy: prod.prepaid_card_buy,
      delivery_type_id: constants.DELIVERY_METHODS.EMAIL,
    }),
  };
}

/** Orders one piece, or a gift card, to the main address by the default delivery. Ends as `createOrder` does. */
export const placeQuickOrder =
  (prod: QuickGoods, method: Payment): AppThunk<CheckoutData | undefined> =>
  async (dispatch, getState) => {
    // Read once, before any waiting, so the request and the checkout data name the same address
    // even if the store changes meanwhile.
    const address = getAddress(getState());
    const context = orderContext(getState(), priceOf(prod));

    // When the default delivery cannot be loaded, the first type in the list that is not a pick-up
    // is used. If none is found, the order is refused.
    async function prepare() {
      const delivery = await dispatch(orderActions.getDefaultDeliveryMethod(context, true)).catch(async () =>
        (await dispatch(orderActions.getDeliveryTypes(context, true))).find((type) => !isPickUp(type)),
      );
      // The button was offered on the price alone, so the method is asked again with the delivery
      // added.
      const canPay = delivery && method.isAvailable(null, totalOf(prod, delivery));
      if (!canPay || !address) throw _('alerts.general_error');
      return quickOrderRequest(prod, delivery, address.id, method);
    }

    const order = await dispatch(createOrder(prepare));
    return order && checkoutDataOf(order, address);
  };
