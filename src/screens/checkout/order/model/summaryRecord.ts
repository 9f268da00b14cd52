/*
 * Turns the server's summary into the record of amounts that the order works with, and settles
 * whether delivery is already inside the total.
 */
import type { WireOrderSummary } from '@/api/wire/checkout';
import { type Amount, addMoney, subtractMoney } from '@/utils/numbers/money';

/**
 * Stands in `delivery` in place of a number, so a reader of that field must handle both.
 */
const NOT_SELECTED = 'order.summary.not_selected';

/** The server's summary. Where the server has not priced the delivery, that of the chosen type is added. */
export function summaryRecord(answer: WireOrderSummary, chosenDelivery: Amount) {
  const price = addMoney(answer.without_discounts);
  const codeDiscount = addMoney(answer.code_discount);
  const ocDiscount = addMoney(answer.ostrel_club_discount);
  const serverDelivery = Number(answer.deliveryPrice);
  // A missing or zero server price falls through to the chosen type. Null becomes NaN first,
  // because Number(null) is 0 and would pass for free delivery.
  const delivery = serverDelivery || Number(chosenDelivery ?? Number.NaN);
  return {
    price,
    codeDiscount,
    ocDiscount,
    discount: Math.max(0, subtractMoney(price, answer.summary, codeDiscount, ocDiscount)),
    delivery: Number.isNaN(delivery) ? NOT_SELECTED : delivery,
    totalPrice: addMoney(answer.summary, serverDelivery ? 0 : delivery),
    currency: answer.currency,
    _without_gift: addMoney(answer.without_gift),
    _duties: addMoney(answer.duties),
  };
}
