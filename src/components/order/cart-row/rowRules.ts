/*
 * Decides from the data of a line what its row says, what its menu offers, whether its price
 * counts as reduced and which typed count is accepted. Nothing here keeps state or sends a
 * request; the components draw the answers and act on them. The reasons double as the last part of
 * translation keys, so renaming one means renaming its text as well.
 */
import type { CartProduct } from '@/api/records/cart';
import { config } from '@/config/config';
import { compareMoney } from '@/utils/numbers/money';
import type { CartItemProps } from './types';

export type CartRowNotice = { text: string; type?: string; icon?: string; tooltip?: string };

/**
 * A psr product gets its own reason whatever its sizes hold. For the others, stocks of 0 and 2
 * give size_no_stock, and a product without sizes gives no_stock.
 */
function soldOutReason({ is_psr, sizes = [] }: CartProduct) {
  if (is_psr) return 'psr_unavailable';
  return sizes.some(({ stock = 0 }) => stock > 0) ? 'size_no_stock' : 'no_stock';
}

/**
 * The first match wins, so the order of the checks is the ranking: a delayed line with a stock of
 * 0 is told of the delay. In an order the delay is passed over unless the config shows it, and the
 * same line is then sold out.
 */
function mainNotice(line: CartProduct, count: number, orderItem?: boolean): CartRowNotice | undefined {
  if (line.is_delay && (!orderItem || config.app.display_delay_in_order))
    return { text: 'cart.item_error.is_delay', type: 'info', icon: 'samochodzik' };
  if (line.only_store_availability) return { text: 'cart.item_error.not_online', type: 'info' };
  if (line.stock < 1 && !line.is_wku)
    return { text: `cart.item_error.${soldOutReason(line)}`, type: 'error' };
  // Gift cards skip the check for sold out but not this one. A count equal to the stock is fine.
  return count > line.stock ? { text: 'cart.item_error.over_stock', type: 'error' } : undefined;
}

/** The most pressing of the app's own notices, then the server's. */
export function noticesOf(line: CartProduct, count: number, orderItem?: boolean): CartRowNotice[] {
  const own = mainNotice(line, count, orderItem);
  return [...(own ? [own] : []), ...(line.notifications ?? [])];
}

/**
 * RowOption is derived from these keys, but a new entry appears in a menu only once optionsOf
 * returns it.
 */
export const ROW_OPTIONS = {
  'buy-now': { title: 'actions.buy_now', icon: { name: 'options-shoping-bag' } },
  'move-to-favs': { title: 'actions.move_to_favs', icon: { name: 'options-move-to-favorites' } },
  'notify-available': { title: 'product.notify_when_available.label', icon: { name: 'notifications' } },
  'find-common': { title: 'actions.find_common', icon: { name: 'search-magnifier' } },
  'change-color': { title: 'actions.change_color', icon: { name: 'change-color', type: 'svg' } },
  'change-size': { title: 'actions.change_size', icon: { name: 'change-size', type: 'svg' } },
  'select-product': { title: 'actions.select_product', icon: { name: 'check-product', type: 'svg' } },
  'remove-item': { title: 'actions.remove', icon: { name: 'options-delete' } },
} as const;

export type RowOption = keyof typeof ROW_OPTIONS;

type OptionFacts = Pick<CartItemProps, 'data' | 'available' | 'orderItem' | 'withoutBuyAction'>;

export function optionsOf({ data, available, orderItem, withoutBuyAction }: OptionFacts): RowOption[] {
  // Gift cards leave before the list below, so neither available nor withoutBuyAction affects
  // them.
  if (data.is_wku) return orderItem ? ['remove-item'] : ['buy-now', 'remove-item'];
  // The result keeps this order. A missing list of colours or sizes counts as empty, and a single
  // entry leaves nothing to change to.
  const offered: [RowOption, boolean][] = [
    ['buy-now', available && !orderItem && !withoutBuyAction],
    ['move-to-favs', available],
    ['notify-available', !available],
    ['find-common', !available],
    ['change-color', (data.colors?.length ?? 0) > 1],
    ['change-size', (data.sizes?.length ?? 0) > 1],
    ['select-product', !orderItem],
    ['remove-item', true],
  ];
  return offered.filter(([, isOffered]) => isOffered).map(([option]) => option);
}

/** In percent. Cart lines carry a number, and other product records a record. */
export const discountOf = ({ discount }: CartProduct) =>
  Number(typeof discount === 'object' ? discount.perc : discount) || 0;

/**
 * A discount alone is not enough: the two prices must differ as well.
 */
export const isReduced = (line: CartProduct) =>
  discountOf(line) > 0 && compareMoney(line.old_price, line.price) !== 0;

/** The count that a text asks for, or the reason to refuse it. */
export function readCount(text: string, stock: number) {
  // Text that is not made of digits becomes 0 and so meets the same refusal as a typed 0. Spaces
  // around the number do no harm: " 5" gives 5.
  const count = /^\d+$/.test(text.trim()) ? Number(text) : 0;
  if (count < 1) return 'wrong_value';
  return count > stock ? 'over_stock' : count;
}
