/*
 * Translates a stored order into what the app's history reads. The stored details form the base,
 * and values that depend on time, language or stage are worked out over them on each call. The
 * small helpers return `undefined` when they have nothing to add, which spreads to no fields at
 * all.
 */
import { findVariant } from '@sandbox/catalogue/catalogue';
import { deliveryName } from '@sandbox/checkout/delivery';
import { shopUrl } from '@sandbox/core/addresses';
import type { Call } from '@sandbox/core/call';
import type { WireOrder, WireOrderItem } from '@/api/wire/order';
import { sameId } from '@/utils/data/ids';
import { multiplyMoney } from '@/utils/numbers/money';
import { hoursAfter, isRejected, statusOf, wireDate } from './progress';
import { canReturn, canReturnLine, returnsByLocker } from './returns';
import type { Order } from './store';

const CODE_VALID_HOURS = 14 * 24;

/**
 * Matches by the order line's id, not the product's, so two lines of the same product are kept
 * apart.
 */
function returnOf({ t }: Call, { returned }: Order, item: WireOrderItem) {
  const line = returned?.lines.find(({ itemId }) => sameId(itemId, item.id));
  if (!returned || !line) return undefined;
  return {
    is_return: true,
    return_qty: line.count,
    return_sum_price: multiplyMoney(Number(item.final_price), line.count),
    return_reason: t(line.reason),
    return_date: wireDate(returned.at),
  };
}

/**
 * The stored name is English, so it is replaced by the title in the call's language. A variant
 * that is no longer found keeps its stored name and gets no colour.
 */
function wireItem(call: Call, order: Order, item: WireOrderItem): WireOrderItem {
  const product = findVariant(item.product_id ?? '')?.product;
  return {
    ...item,
    ...(product && { product_name: call.t(product.title), color: call.t(product.colour.name) }),
    can_return: canReturnLine(order, item),
    ...returnOf(call, order, item),
  };
}

function trackingOf({ id, stage }: Order) {
  if (stage !== 'shipped' && stage !== 'delivered') return undefined;
  // Made from the id alone, so it is the same on each call: order 48190 has 6200154481900381.
  const number = `6200154${id}0381`;
  return { delivery_number: number, track_package_url: shopUrl(`/carrier/track/${number}`) };
}

/**
 * Only for returns by locker. The validity runs from the last renewal or, without one, from the
 * day of the return.
 */
function returnCodeOf(order: Order) {
  if (!order.returned || !returnsByLocker(order)) return undefined;
  const { at, codeRenewedAt } = order.returned;
  return {
    return_code: `7304${order.id}`,
    return_code_expiration_date: wireDate(hoursAfter(codeRenewedAt ?? at, CODE_VALID_HOURS)),
  };
}

/** An order as the history shows it, in the language of the call. */
export function wireOrder(call: Call, order: Order): WireOrder {
  const { id, details, stage } = order;
  const delivery = deliveryName(details.delivery_method_id);
  // `details` comes first so that the computed fields win over stored ones of the same name. A
  // delivered order stops being `is_realized` once a return is registered.
  return {
    ...details,
    id,
    created_at: wireDate(order.createdAt),
    status: call.t(statusOf(order)),
    is_cancelled: stage === 'cancelled',
    is_rejected: isRejected(order),
    is_realized: stage === 'delivered' && !order.returned,
    items: details.items?.map((item) => wireItem(call, order, item)) ?? [],
    currency: order.currency,
    // Here, unlike in a placed order, the summary includes the delivery, and the gift cards are taken off.
    summary: order.due,
    delivery_method: delivery ? call.t(delivery) : details.delivery_method,
    can_return: canReturn(order),
    is_return: Boolean(order.returned),
    ...trackingOf(order),
    ...returnCodeOf(order),
  };
}
