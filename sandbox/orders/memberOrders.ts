/*
 * Builds the member's past orders from catalogue samples, with dates counted back from now, so
 * their stages and return periods do not age. `pastOrder` fills in a paid courier order, and each
 * sample overrides what differs. The list is made anew on each call, so a change to an order lasts
 * only in the list that the caller keeps.
 */
import type { Variant } from '@sandbox/catalogue/product';
import { photoOf } from '@sandbox/catalogue/wire';
import { DELIVERY } from '@sandbox/checkout/delivery';
import { text } from '@sandbox/core/call';
import { memberAddresses, variantOf } from '@sandbox/data/memberHistory';
import { sumBy } from 'es-toolkit';
import type { WireOrder, WireOrderItem } from '@/api/wire/order';
import { hoursAfter } from './progress';
import type { Order } from './store';

type Line = [variant: Variant, quantity?: number];

/**
 * Takes fractions: 1.6 days is 38.4 hours, between shipping at 22 and delivery at 46.
 */
const daysAgo = (days: number) => hoursAfter(new Date(), -24 * days);

const orderItem = (id: number, [{ id: variantId, size, product }, quantity = 1]: Line): WireOrderItem => ({
  id,
  product_id: variantId,
  towar_grupowanie_id: product.id,
  product_name: product.title.en,
  designer_id: product.designer.id,
  designer_string: product.designer.name,
  photo: photoOf(product),
  size,
  quantity,
  final_price: product.price,
  without_discount_price: product.model.price,
  sum_price: product.price * quantity,
  currency: 'PLN',
});

/**
 * `details` is taken apart from the other fields so that it is merged into the defaults. Left
 * among `fields`, it would replace them whole, items included.
 */
export function pastOrder(
  id: number,
  days: number,
  lines: Line[],
  { details, ...fields }: Partial<Order>,
): Order {
  // The first line of order 47811 gets id 478110, by which its return refers to it. An eleventh
  // line would run into the ids of order 47812.
  const items = lines.map((line, index) => orderItem(id * 10 + index, line));
  // Order 47950 has 480 taken off here and a further 500 off `due` below, so `amount` still
  // includes what `wku_used` covers.
  const amount = sumBy(items, ({ sum_price }) => Number(sum_price)) - Number(details?.oc_discount ?? 0);
  // Settled before the object is built, because two fields in `details` depend on it too.
  const method = fields.method ?? 'tpay_blik';
  return {
    id,
    createdAt: daysAgo(days),
    session: `past-${id}`,
    method,
    currency: 'PLN',
    due: amount - Number(details?.wku_used ?? 0),
    payment: 'paid',
    details: {
      items,
      amount,
      delivery_address: memberAddresses()[0],
      delivery_method_id: DELIVERY.courier,
      delivery_price: 0,
      payment_method: method === 'tpay_blik' ? 'BLIK' : undefined,
      mobile_data: { payment_type: method },
      ...details,
    },
    ...fields,
  };
}

/**
 * Replaces the courier defaults in `pastOrder`. The delivery method also decides how a return
 * travels, so order 47811 gets a return code.
 */
const toLocker = (): Partial<WireOrder> => ({
  delivery_method_id: DELIVERY.locker,
  delivery_address: {
    ...memberAddresses()[0],
    paczkomat: 'WAW01M',
    paczkomat_address1: 'Jaśminowa 3',
    paczkomat_address2: '00-540 Warszawa',
  },
});

/** One in every state, newest first. */
export const memberOrders = () => [
  pastOrder(48_213, 1, [[variantOf('bag')]], { stage: 'preparing' }),
  pastOrder(48_190, 1.6, [[variantOf('soldOutSize', 'M')]], {
    stage: 'shipped',
    method: 'cod',
    payment: 'awaiting',
  }),
  pastOrder(48_102, 4.2, [[variantOf('cheap'), 3], [variantOf('preOwned')]], {
    stage: 'delivered',
    details: toLocker(),
  }),
  pastOrder(47_950, 9.1, [[variantOf('coat', 'S')], [variantOf('sale', '38')]], {
    stage: 'delivered',
    details: { oc_discount: 480, wku_used: 500 },
  }),
  pastOrder(47_811, 12.3, [[variantOf('soldOut', 'S')]], {
    stage: 'delivered',
    details: toLocker(),
    returned: {
      at: daysAgo(3.4),
      lines: [{ itemId: 478_110, count: 1, reason: text('Too small', 'Za mały rozmiar') }],
    },
  }),
  pastOrder(47_305, 26.4, [[variantOf('preOwned')]], { stage: 'delivered', details: { is_psr: true } }),
  pastOrder(46_477, 40.2, [[variantOf('bag')]], { method: 'paypal', payment: 'failed' }),
  pastOrder(45_102, 75.1, [[variantOf('soldOutSize', 'S')]], { stage: 'cancelled', payment: 'awaiting' }),
];
