import { intersection, uniq } from 'es-toolkit';
import type { OrderCreateRequest } from '@/api/wire/checkout';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { type Id, sameId } from '@/utils/data/ids';
import { Logger } from '@/utils/log/logger';
import { toMinor } from '@/utils/numbers/money';
import { md5 } from '@/utils/secrets/tokens';

/** What an attempt that may have cost money has come to. */
export type CostlyState = 'unanswered' | 'unconfirmed' | 'cod' | 'paid';

/** An attempt to order some goods. Nothing in it names the shopper, the goods or an address. */
export type RecentOrder = {
  /** A digest of each line. */
  lines: string[];
  /** Unknown while the request is unanswered. */
  id?: Id;
  state: CostlyState | 'unpaid';
  /** When it began. No two begin at once. */
  at: number;
};

const STORAGE_KEY = 'recent_orders';
const KEPT_MS = 24 * 60 * 60_000;

/** Equal for the same shopper and goods, whatever their count, the address, the delivery or the way of paying. */
export function digestsOf(shopperId: Id | undefined, { cart, prepaid_card_buy = [] }: OrderCreateRequest) {
  const giftCards = prepaid_card_buy.map(({ amount }) => `card${toMinor(amount)}`);
  return uniq([...Object.keys(cart), ...giftCards]).map((line) => md5(`${shopperId ?? 'guest'},${line}`));
}

async function read() {
  const stored = await LocalStorage.getItem(STORAGE_KEY).catch(Logger.error);
  const orders: RecentOrder[] = Array.isArray(stored) ? stored : [];
  return orders.filter((order) => order?.lines && Date.now() - order.at < KEPT_MS);
}

/** Changes are made in turn, so that none overwrites another. */
let written: Promise<unknown> = Promise.resolve();

function update(change: (orders: RecentOrder[]) => RecentOrder[]) {
  written = written
    .then(async () => LocalStorage.setItem(STORAGE_KEY, change(await read())))
    .catch(Logger.error);
  return written;
}

const isCostly = (order: RecentOrder): order is RecentOrder & { state: CostlyState } =>
  order.state !== 'unpaid';

const isCertain = ({ state }: RecentOrder) => state === 'cod' || state === 'paid';

export const recentOrders = {
  /** The latest that may have cost money and shares a line with the goods. */
  async findCostly(lines: string[]) {
    await written;
    return (await read()).filter(isCostly).findLast((order) => intersection(order.lines, lines).length > 0);
  },

  note: (order: RecentOrder) => update((orders) => [...orders.filter(({ at }) => at !== order.at), order]),

  /** An order that is certain stays so, whatever a payment method reports. */
  notePayment: (id: Id, state: 'unconfirmed' | 'unpaid' | 'paid') =>
    update((orders) =>
      orders.map((order) => (sameId(order.id, id) && !isCertain(order) ? { ...order, state } : order)),
    ),

  /** Once an order is certain and its goods have left the cart, the same goods are a new purchase. */
  forget: (id: Id) => update((orders) => orders.filter((order) => !sameId(order.id, id))),
};
