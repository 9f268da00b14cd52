/*
 * Decides whether an order or one of its lines can go back, and records the return on the order
 * itself. `registerReturn` checks the order, then has `readLine` check each requested line against
 * the order and the list of reasons. The delivery method settles the rest: a locker order is
 * returned by locker and has a code that can be renewed, others get a label.
 */
import { findVariant } from '@sandbox/catalogue/catalogue';
import { DELIVERY } from '@sandbox/checkout/delivery';
import { shopUrl } from '@sandbox/core/addresses';
import { type Call, text } from '@sandbox/core/call';
import { badRequest } from '@sandbox/core/errors';
import type { Input } from '@sandbox/core/input';
import type { WireOrderItem, WireOrderReturn } from '@/api/wire/order';
import { sameId } from '@/utils/data/ids';
import { deliveredAt, hoursAfter } from './progress';
import type { Order, ReturnedLine } from './store';

const RETURN_PERIOD_HOURS = 14 * 24;

export const returnReasons = [
  { id: 1, title: text('Too small', 'Za mały rozmiar') },
  { id: 2, title: text('Too large', 'Za duży rozmiar') },
  { id: 3, title: text('Different from the pictures', 'Wygląda inaczej niż na zdjęciach') },
  { id: 4, title: text('I changed my mind', 'Zmiana decyzji') },
  { id: 5, title: text('Damaged or faulty', 'Produkt uszkodzony'), is_comment: true },
  { id: 6, title: text('Another reason', 'Inny powód'), is_comment: true },
];

export function canReturn(order: Order) {
  const delivered = deliveredAt(order);
  // Counted from delivery, which is 46 hours after the order was placed, so returns close 382
  // hours after placing, or nearly 16 days. An order has one return: once `returned` is set, this
  // is false.
  return Boolean(delivered && !order.returned && hoursAfter(delivered, RETURN_PERIOD_HOURS) > new Date());
}

/** Pre-owned pieces are final sale. */
export const canReturnLine = (order: Order, { product_id = '' }: WireOrderItem) =>
  canReturn(order) && !findVariant(product_id)?.product.isPreOwned;

export const returnsByLocker = ({ details }: Order) => sameId(details.delivery_method_id, DELIVERY.locker);

/**
 * The count may not exceed the quantity bought. The pre-owned check is repeated here, since the
 * request may name a line that is not returnable.
 */
function readLine(order: Order, input: Input): ReturnedLine {
  const item = order.details.items?.find(({ id }) => sameId(id, input.text('order_item_id')));
  const reason = returnReasons.find(({ id }) => id === input.number('return_reason_id'));
  const count = input.count('return_qty');
  if (!item || !reason || !canReturnLine(order, item) || count > Number(item.quantity))
    return badRequest('This line cannot be returned');
  const comment = input.text('return_comment');
  // A reason with `is_comment` is replaced by the customer's own words, the same in both
  // languages.
  return { itemId: item.id ?? '', count, reason: reason.is_comment ? text(comment, comment) : reason.title };
}

export function registerReturn({ input, refuse }: Call, order: Order): WireOrderReturn {
  if (!canReturn(order))
    refuse('This order can no longer be returned.', 'Tego zamówienia nie można już zwrócić.');
  // The lines are read before `returned` is assigned. Were it set first, `canReturn` would turn
  // down each of them.
  order.returned = { at: new Date(), lines: input.records('items').map((line) => readLine(order, line)) };

  const pdf = shopUrl('/documents/return-form.pdf');
  return returnsByLocker(order)
    ? { pdf, returnServiceName: 'InPost Locker' }
    : { pdf, returnLabel: shopUrl('/documents/return-label.pdf'), returnServiceName: 'UPS' };
}

export function renewReturnCode({ refuse }: Call, order: Order) {
  if (!order.returned || !returnsByLocker(order))
    return refuse('This order has no return code.', 'To zamówienie nie ma kodu zwrotu.');
  // Only the date moves. The code is made from the order's id and stays the same, while its
  // validity is counted afresh from here.
  order.returned.codeRenewedAt = new Date();
  return { result: true };
}
