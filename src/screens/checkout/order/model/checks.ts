/*
 * Decides whether the order can be placed and, if not, which card is the first to need attention.
 * Each card has its own check, and the whole order also needs enough stock, no promo code being
 * added and a current total above zero.
 */
import { _ } from '@/i18n/translate';
import { COD, type Order, PREPAID } from './Order';

/**
 * Digits with an optional prefix of two capitals: "PL123" and "123" pass, while spaces and empty
 * text fail. Length and check digits are not tested.
 */
export const BANK_ACCOUNT = /^([A-Z]{2})?\d+$/;

export function isValidAddr(order: Order) {
  const { guest_form_valid, fv_needed, fv_data } = order.state;
  const hasAddress = order.inputs.isLoggedIn ? order.getCurrentAddress().id !== undefined : guest_form_valid;
  const lacksInvoice = order.offersInvoice() && fv_needed && !fv_data;
  return order.isDeliverable() && hasAddress && !lacksInvoice;
}

/**
 * Methods other than cash pass here, even when none is chosen; isValidPayment judges those.
 */
export const isValidPayMethod = (order: Order) =>
  order.state.payment_method_id !== COD ||
  (order.isCod() && BANK_ACCOUNT.test(order.state.account_number ?? ''));

export function isValidPayment(order: Order) {
  const key = order.state.payment_method_id;
  return key === COD ? isValidPayMethod(order) : key === PREPAID || order.offersPayment(key);
}

export const isValidDelivery = (order: Order) =>
  order.isOnlyWku() ||
  (order.getCurrentDelivery() !== undefined &&
    (!order.isLockerDelivery() || Boolean(order.state.delivery_point?.id)));

/** The cards that can be incomplete, top down. */
const CARD_CHECKS = [
  ['address', isValidAddr],
  ['paymentType', isValidPayMethod],
  ['shipping', isValidDelivery],
  ['payment', isValidPayment],
] as const;

export type CardName = (typeof CARD_CHECKS)[number][0];

/**
 * The order of the list decides which card is named; undefined means that all of them are
 * complete.
 */
export const firstIncompleteCard = (order: Order) => CARD_CHECKS.find(([, isValid]) => !isValid(order))?.[0];

/** Why lines cannot be bought, in the shopper's language. */
export const stockProblems = (order: Order) =>
  order.state.order_cart.flatMap(({ towar_id, title, stock, adidas_soldout, only_store_availability }) => {
    // A line can give several messages. With stock 0 and a count of 2, only the last test applies.
    const keys = [
      (Boolean(adidas_soldout) || stock < 0) && 'cart.cart_error.no_stock',
      Boolean(only_store_availability) && 'cart.cart_error.not_online',
      stock < order.countOf(towar_id) && 'cart.cart_error.over_stock',
    ] as const;
    return keys.flatMap((key) => (key ? _(key, [title ?? '']) : []));
  });

export const isValidAll = (order: Order) =>
  !firstIncompleteCard(order) &&
  stockProblems(order).length === 0 &&
  !order.state.adding_promo &&
  order.getCurrentSummary() > 0;
