/*
 * Brings an order back into agreement with itself after a change: address, payment method,
 * delivery type and gift card amounts. A rule looks at the order and returns the fields to change,
 * or false. The first change found is applied and the rules start again from the top, so a rule
 * runs only when those before it have nothing to say.
 */
import { compareMoney } from '@/utils/numbers/money';
import { COD, type Order, PREPAID } from './Order';
import { cutToTotal, getTotalUsedAmount, withoutAmounts } from './prepaidCards';
import type { OrderState } from './state';

/** Gives the change that the order needs, if any. Once that is made, the rule must have nothing more to say. */
type Rule = (order: Order, state: OrderState) => Partial<OrderState> | false;

const defaultAddress: Rule = (order) => {
  if (!order.inputs.isLoggedIn || order.getCurrentAddress().id !== undefined) return false;
  const book = order.getAddressBook();
  // The main address wins, or else the first. An empty book gives undefined, and so no change.
  const id = (book.find(({ is_main }) => is_main) ?? book[0])?.id;
  return id !== undefined && { address_id: id };
};

/**
 * The remembered method waits until it is on offer. Clearing the pending key with the same change
 * keeps the rule from choosing it again over a later choice.
 */
const rememberedPayment: Rule = (order, { pending_payment_method_id: key }) =>
  Boolean(key === COD ? order.isCodEnabled() : order.offersPayment(key)) && {
    payment_method_id: key,
    pending_payment_method_id: null,
  };

/**
 * Only a plain `false` withdraws the method; an undefined answer leaves it alone.
 */
const codWithdrawn: Rule = (order, state) =>
  state.payment_method_id === COD &&
  order.isCodEnabled() === false && { payment_method_id: order.getEarlierOnlineMethod() };

const deliveryForCod: Rule = (order, { delivery_method_id }) =>
  delivery_method_id !== null && !order.suitsPayment(delivery_method_id) && { delivery_method_id: null };

/**
 * Amounts chosen for another total go back to 0. Storing the new total silences the rule, and a
 * total of 0 is passed over.
 */
const amountsForTotal: Rule = (order, { prepaid_cards, prepaid_total }) => {
  const total = order.getCurrentSummary();
  return (
    total > 0 &&
    total !== prepaid_total && { prepaid_total: total, prepaid_cards: withoutAmounts(prepaid_cards) }
  );
};

const isCovered = (order: Order) =>
  compareMoney(order.getCurrentSummary(), getTotalUsedAmount(order.state.prepaid_cards)) === 0;

const paidByCards: Rule = (order, { payment_method_id, prev_payment_method_id, prepaid_cards }) => {
  if (payment_method_id === PREPAID || order.getCurrentSummary() <= 0 || !isCovered(order)) return false;
  // Leaving cash on delivery drops its fee, which the cards then need not pay.
  const total = order.with({ payment_method_id: PREPAID }).getCurrentSummary();
  // A higher total would not be covered, and noLongerCovered would at once take the method back.
  if (total > order.getCurrentSummary()) return false;
  // Say cards of 80 and 30 cover 110, and PREPAID lowers the total to 100: the amounts become 80
  // and 20. Without prepaid_total set to 100 here, amountsForTotal would clear them on the next
  // pass.
  return {
    payment_method_id: PREPAID,
    prev_payment_method_id: payment_method_id ?? prev_payment_method_id,
    pending_payment_method_id: null,
    prepaid_total: total,
    prepaid_cards: cutToTotal(prepaid_cards, total),
  };
};

const noLongerCovered: Rule = (order, { payment_method_id, prev_payment_method_id }) =>
  payment_method_id === PREPAID &&
  order.getCurrentSummary() > 0 &&
  !isCovered(order) && { payment_method_id: prev_payment_method_id };

/** The first summary shows its duties unasked, unless a code has lowered it. */
const firstDuties: Rule = (order, state) =>
  !state.initial_order_summary &&
  order.getCurrentSummary() > 0 && {
    initial_order_summary: true,
    duties_calculated: !order.getLastSummary()?.codeDiscount,
  };

/**
 * The order matters: amountsForTotal must clear old amounts before paidByCards judges whether they
 * cover the total.
 */
const RULES = [
  defaultAddress,
  rememberedPayment,
  codWithdrawn,
  deliveryForCod,
  amountsForTotal,
  paidByCards,
  noLongerCovered,
  firstDuties,
];

/** The order after every rule has had its way. */
export function settled(order: Order): Order {
  // Nothing else bounds the recursion, so two rules that undo each other would never end.
  for (const rule of RULES) {
    const changes = rule(order, order.state);
    if (changes) return settled(order.with(changes));
  }
  return order;
}
