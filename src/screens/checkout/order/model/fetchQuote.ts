/*
 * Builds a full quote around a summary that the server has already answered. It loads club points,
 * deliveries, payment methods and the discount of each line side by side, then returns them with
 * the request they belong to. That kept request lets the next quote see whether its line discounts
 * can be used again.
 */
import { isEqual, noop, pick } from 'es-toolkit';
import type { OrderSummaryRequest } from '@/api/wire/checkout';
import type { WireClubPoints } from '@/api/wire/club';
import { orderActions } from '@/store/order/actions';
import { ostrelClubActions } from '@/store/ostrelClub/actions';
import type { AppDispatch } from '@/store/thunk';
import { multiplyMoney, subtractMoney } from '@/utils/numbers/money';
import type { Order } from './Order';
import type { LineDiscount, Quote } from './state';

export type Priced = Pick<Quote, 'request' | 'answer'>;

const codeScope = (request: OrderSummaryRequest) => pick(request, ['code', 'country_id', 'cart']);

/** What the request's code takes off each line. A line whose request fails shows no discount. */
async function checkCartWithPromo(dispatch: AppDispatch, order: Order, request: OrderSummaryRequest) {
  const { code, country_id } = request;
  const { quote, order_cart } = order.state;
  if (!code) return [];
  // Code, country and cart decide the discounts. While they are equal, a change elsewhere in the
  // request costs no new request per line.
  if (quote && isEqual(codeScope(quote.request), codeScope(request))) return quote.discounted_items;

  const lines = order_cart.map(async ({ towar_id, old_price }): Promise<LineDiscount[]> => {
    const answer = await dispatch(orderActions.promoCodeForProduct({ code, country_id, towar_id }, noop));
    const discount = Number(answer?.code_details?.discount);
    // A missing answer gives NaN, which fails the comparison and ends here too.
    if (!(discount > 0) || old_price === undefined) return [];
    // An old price of 200 with a discount of 10 gives 200 - 20 = 180.
    const price = subtractMoney(old_price, multiplyMoney(old_price, discount / 100));
    return [{ towar_id, discount, price, old_price, discount_label: answer?.code_details?.label }];
  });
  return (await Promise.all(lines)).flat();
}

/** A line paid in part with points shows its lower price, under a blank label. */
const pointsDiscounts = (order: Order, { products = {} }: Partial<WireClubPoints> = {}) =>
  order.state.order_cart.flatMap(({ towar_id, price }): LineDiscount[] => {
    // Points are given for the whole line: 20 over 2 pieces takes 10 off each. A product without
    // points gives NaN and no discount.
    const perPiece = Number(products[towar_id]?.points) / order.countOf(towar_id);
    return perPiece > 0 && price !== undefined
      ? [{ towar_id, discount: 1, discount_label: ' ', price: subtractMoney(price, perPiece) }]
      : [];
  });

/** Completes a summary with all that depends on it. Fails when the deliveries or the methods cannot be loaded. */
export async function fetchQuote(
  dispatch: AppDispatch,
  order: Order,
  { request, answer }: Priced,
): Promise<Quote> {
  const { country_id: countryId, cart = {}, is_psr, prepaid_card_buy = [] } = request;
  const { isLoggedIn, isOstrelClubEnabled } = order.inputs;
  // Bought gift cards are not part of the parcel. A summary of 600 with a 500 card makes a parcel
  // of 100, while the payment methods below are asked for with the full 600.
  const parcelValue = Math.max(
    0,
    subtractMoney(answer.summary, ...prepaid_card_buy.map(({ amount }) => amount)),
  );
  const is_wku = prepaid_card_buy.length > 0;

  const [points, deliveryTypes, payment_methods, codeDiscounts] = await Promise.all([
    isLoggedIn && isOstrelClubEnabled
      ? dispatch(ostrelClubActions.getPoints(countryId, cart, noop))
      : undefined,
    dispatch(orderActions.getDeliveryTypes({ countryId, orderSummary: parcelValue, cart }, true)),
    dispatch(
      orderActions.getPaymentMethods({ countryId, orderSummary: answer.summary, is_psr, is_wku }, true),
    ),
    checkCartWithPromo(dispatch, order, request),
  ]);
  const discounted_items = request.use_ostrel_club ? pointsDiscounts(order, points) : codeDiscounts;
  return { request, answer, points, deliveryTypes, payment_methods, discounted_items };
}
