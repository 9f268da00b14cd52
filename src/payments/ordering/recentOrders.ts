import { intersection, uniq } from 'es-toolkit';
import type { OrderCreateRequest } from '@/api/wire/checkout';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { oneAtATime } from '@/utils/async/oneAtATime';
import { type Id, sameId } from '@/utils/data/ids';
import { Logger } from '@/utils/log/logger';
import { toMinor } from '@/utils/numbers/money';
import { md5 } from '@/utils/secrets/tokens';

/** What an attempt that may have cost money has come to. */
type CostlyState = 'unanswered' | 'unconfirmed' | 'cod' | 'paid';

/** An attempt to order some goods. Nothing in it names the shopper, the goods or an address. */
export type RecentOrder = {
  /** A digest of each line. */
  lines: string[];
  /** Unknown while the request is unanswered. */
  id?: Id;
  state: CostlyState | 'unpaid';
  /** When it began. No two begin at once. */
  at: number;
  /** When its goods had left the cart; absent while they may be there. */
  clearedAt?: number;
};

export type CostlyOrder = RecentOrder & { state: CostlyState };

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
const inTurn = oneAtATime();

const update = (change: (orders: RecentOrder[]) => RecentOrder[]) =>
  inTurn(async () => LocalStorage.setItem(STORAGE_KEY, change(await read()))).catch(Logger.error);

const isCostly = (order: RecentOrder): order is CostlyOrder => order.state !== 'unpaid';

const isCertain = ({ state }: RecentOrder) => state === 'cod' || state === 'paid';

export const recentOrders = {
  /**
   * Those that may have cost money and share a line with the goods. Goods chosen after an order had taken its own out
   * of the cart are a new purchase.
   */
  async findCostly(lines: string[], chosenAt: number) {
    return (await inTurn(read))
      .filter(isCostly)
      .filter(({ clearedAt = Infinity }) => clearedAt >= chosenAt)
      .filter((order) => intersection(order.lines, lines).length > 0);
  },

  note: (order: RecentOrder) => update((orders) => [...orders.filter(({ at }) => at !== order.at), order]),

  /** An order that is certain stays so, whatever a payment method reports. */
  notePayment: (id: Id, state: 'unconfirmed' | 'unpaid' | 'paid') =>
    update((orders) =>
      orders.map((order) => (sameId(order.id, id) && !isCertain(order) ? { ...order, state } : order)),
    ),

  /** Kept even so: a checkout that was open before still holds the goods. */
  noteCleared: (id: Id) =>
    update((orders) =>
      orders.map((order) => (sameId(order.id, id) ? { ...order, clearedAt: Date.now() } : order)),
    ),
};
