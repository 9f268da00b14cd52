import { compareMoney } from '@/utils/money';
import { COD, type Order, PREPAID, suitsCod } from './Order';
import { getTotalUsedAmount, withoutAmounts } from './prepaidCards';
import type { OrderState } from './state';

/** Gives the change that the order needs, if any. Once that is made, the rule must have nothing more to say. */
type Rule = (order: Order, state: OrderState) => Partial<OrderState> | false;

const defaultAddress: Rule = (order) => {
  if (!order.inputs.isLoggedIn || order.getCurrentAddress().id !== undefined) return false;
  const book = order.getAddressBook();
  const id = (book.find(({ is_main }) => Number(is_main)) ?? book[0])?.id;
  return id !== undefined && { address_id: id };
};

const rememberedPayment: Rule = (order, { pending_payment_method_id: key }) =>
  Boolean(key === COD ? order.isCodEnabled() : order.offersPayment(key)) && {
    payment_method_id: key,
    pending_payment_method_id: null,
  };

const codWithdrawn: Rule = (order, state) =>
  state.payment_method_id === COD &&
  order.isCodEnabled() === false && { payment_method_id: state.prev_payment_method_id };

const deliveryForCod: Rule = (_order, { payment_method_id, delivery_method_id }) =>
  payment_method_id === COD &&
  delivery_method_id !== null &&
  !suitsCod(delivery_method_id) && { delivery_method_id: null };

const amountsForTotal: Rule = (order, { prepaid_cards, prepaid_total }) => {
  const total = order.getCurrentSummary();
  return (
    total > 0 &&
    total !== prepaid_total && { prepaid_total: total, prepaid_cards: withoutAmounts(prepaid_cards) }
  );
};

const paidByCards: Rule = (order, { payment_method_id, prev_payment_method_id, prepaid_cards }) => {
  const total = order.getCurrentSummary();
  const isCovered = compareMoney(total, getTotalUsedAmount(prepaid_cards)) === 0;
  if (total <= 0 || isCovered === (payment_method_id === PREPAID)) return false;
  if (!isCovered) return { payment_method_id: prev_payment_method_id };
  // Cash on delivery is not returned to: leaving it drops its fee, which would undo the cover for ever.
  const earlier = payment_method_id === COD ? null : payment_method_id;
  return {
    payment_method_id: PREPAID,
    prev_payment_method_id: earlier ?? prev_payment_method_id,
    pending_payment_method_id: null,
  };
};

/** The first summary shows its duties unasked, unless a code has lowered it. */
const firstDuties: Rule = (order, state) =>
  !state.initial_order_summary &&
  order.getCurrentSummary() > 0 && {
    initial_order_summary: true,
    duties_calculated: !order.getLastSummary()?.codeDiscount,
  };

const RULES = [
  defaultAddress,
  rememberedPayment,
  codWithdrawn,
  deliveryForCod,
  amountsForTotal,
  paidByCards,
  firstDuties,
];

/** The order after every rule has had its way. */
export function settled(order: Order): Order {
  for (const rule of RULES) {
    const changes = rule(order, order.state);
    if (changes) return settled(order.with(changes));
  }
  return order;
}
