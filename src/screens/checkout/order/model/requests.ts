import { pick } from 'es-toolkit';
import type { OrderCreateRequest, OrderGift, OrderSummaryRequest } from '@/api/wire/checkout';
import { constants } from '@/config/constants';
import { pointSummary } from '@/screens/checkout/delivery-points/pointSummary';
import { addMoney } from '@/utils/numbers/money';
import { type Order, PREPAID } from './Order';

const GIFT_ADDRESS_FIELDS = [
  'first_name',
  'last_name',
  'email_address',
  'street',
  'street_number',
  'house_number',
  'zip_code',
  'city',
  'country_id',
  'us_state_id',
  'phone',
] as const;

/** The gift wrap that the shopper asks for, whether or not the country offers it. */
function wantedGift(order: Order): OrderGift | undefined {
  const { gift } = order.inputs;
  if (!gift?.addr_to || !order.hasNewProducts()) return undefined;
  const address = pick(
    (gift.addr_to === 1 ? order.getCurrentAddress() : gift.form_vals) ?? {},
    GIFT_ADDRESS_FIELDS,
  );
  return Object.keys(address).length > 0 ? { gift_note: gift.gift_note, address } : undefined;
}

/** The gift wrap shows as chosen, but the server priced the order without it after a failure. */
export const lacksGift = (order: Order) =>
  order.inputs.isGiftAvailable && !order.state.quote?.request.gift && wantedGift(order) !== undefined;

export const summaryRequest = (order: Order): OrderSummaryRequest => ({
  code: order.getPromocodeString(),
  country_id: order.getCountryId(),
  gift: wantedGift(order),
  cart: order.getCartItems(),
  use_ostrel_club: order.state.use_oc_points,
  is_psr: order.params.isPsrCart,
  prepaid_card_buy: order.getWkuItems().map(({ price }) => ({ amount: addMoney(price) })),
});

const getCurrentPaymentId = (order: Order) =>
  order.state.payment_method_id === PREPAID
    ? constants.PAYMENT_WKU.ID
    : order.getCurrentPayment()?.getPaymentId();

/** Whatever moves the price is taken from the request that was priced, not from the shopper's choices. */
export function getDataForOrderCreate(order: Order): OrderCreateRequest {
  const { state, inputs, params } = order;
  const priced = state.quote?.request ?? {};
  // An earlier order's invoice is remembered, and must not go out from where it cannot be seen or declined.
  const wantsInvoice = state.fv_needed && order.offersInvoice();
  return {
    cart: priced.cart ?? {},
    code: priced.code ?? undefined,
    gift: priced.gift ?? undefined,
    use_ostrel_club: Boolean(priced.use_ostrel_club),
    prepaid_card_buy: priced.prepaid_card_buy,
    is_psr: params.isPsrCart || undefined,
    delivery_type_id: order.getCurrentDelivery()?.id,
    delivery_address_id: order.getCurrentAddress().id,
    user_address: inputs.isLoggedIn ? undefined : order.getCurrentAddress(),
    sklep_id: order.isPickUp() ? order.getCurrentShop()?.id : undefined,
    paczkomat:
      order.isLockerDelivery() && state.delivery_point ? pointSummary(state.delivery_point) : undefined,
    payment_method_id: getCurrentPaymentId(order),
    payment_method_name: state.payment_method_id ?? undefined,
    account_number: (order.isCod() && state.account_number) || undefined,
    prepaid_cards_pay: state.prepaid_cards.map(({ card_amount, ...card }) => ({
      ...card,
      amount: card_amount,
    })),
    invoice: (wantsInvoice && state.fv_data) || undefined,
    foundation_id: state.foundation_id ?? undefined,
  };
}
