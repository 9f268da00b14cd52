import type { WireOrderSummary } from '@/api/wire/checkout';
import { type Amount, addMoney, subtractMoney } from '@/utils/money';

const NOT_SELECTED = 'order.summary.not_selected';

/** The server's summary with the delivery added: the server's price for it, else that of the chosen type. */
export function summaryRecord(answer: WireOrderSummary, chosenDelivery: Amount) {
  const price = addMoney(answer.without_discounts);
  const codeDiscount = addMoney(answer.code_discount);
  const ocDiscount = addMoney(answer.ostrel_club_discount);
  const delivery = Number(answer.deliveryPrice) || Number(chosenDelivery ?? Number.NaN);
  return {
    price,
    codeDiscount,
    ocDiscount,
    discount: Math.max(0, subtractMoney(price, answer.summary, codeDiscount, ocDiscount)),
    delivery: Number.isNaN(delivery) ? NOT_SELECTED : delivery,
    totalPrice: addMoney(answer.summary, delivery),
    currency: answer.currency,
    _without_gift: addMoney(answer.without_gift),
    _duties: addMoney(answer.duties),
  };
}
