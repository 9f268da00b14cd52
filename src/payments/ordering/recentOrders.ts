import type { OrderCreateRequest } from '@/api/wire/checkout';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { type Id, sameId } from '@/utils/data/ids';
import { Logger } from '@/utils/log/logger';
import { toMinor } from '@/utils/numbers/money';
import { md5 } from '@/utils/secrets/tokens';

/** The latest attempt to order some goods. Nothing in it names the shopper, the goods or an address. */
export type RecentOrder = {
  digest: string;
  /** Unknown while the request is unanswered. */
  id?: Id;
  /** In every state but "unpaid" the attempt may have cost money. */
  state: 'unanswered' | 'unconfirmed' | 'cod' | 'unpaid';
  at: number;
};

const STORAGE_KEY = 'recent_orders';
const KEPT_MS = 24 * 60 * 60_000;

/** Equal for the same shopper and goods, whatever the address, the delivery or the way of paying. */
export function digestOf(shopperId: Id | undefined, { cart, prepaid_card_buy = [] }: OrderCreateRequest) {
  const lines = Object.entries(cart).map(([variant, count]) => `${variant}x${count}`);
  const giftCards = prepaid_card_buy.map(({ amount }) => `card${toMinor(amount)}`);
  return md5([shopperId ?? 'guest', ...[...lines, ...giftCards].sort()].join());
}

async function read() {
  const stored = await LocalStorage.getItem(STORAGE_KEY).catch(Logger.error);
  const orders: RecentOrder[] = Array.isArray(stored) ? stored : [];
  return orders.filter((order) => Date.now() - order?.at < KEPT_MS);
}

/** Changes are made in turn, so that none overwrites another. */
let written: Promise<unknown> = Promise.resolve();

function update(change: (orders: RecentOrder[]) => RecentOrder[]) {
  written = written
    .then(async () => LocalStorage.setItem(STORAGE_KEY, change(await read())))
    .catch(Logger.error);
  return written;
}

export const recentOrders = {
  async find(digest: string) {
    await written;
    return (await read()).find((order) => order.digest === digest);
  },

  note: (digest: string, state: RecentOrder['state'], id?: Id) =>
    update((orders) => [
      ...orders.filter((order) => order.digest !== digest),
      { digest, id, state, at: Date.now() },
    ]),

  /** An order for cash on delivery stands whatever its method reports. */
  notePayment: (id: Id, state: 'unconfirmed' | 'unpaid') =>
    update((orders) =>
      orders.map((order) => (sameId(order.id, id) && order.state !== 'cod' ? { ...order, state } : order)),
    ),

  /** Once the shopper has seen an order paid, the same goods are a new purchase. */
  forget: (id: Id) => update((orders) => orders.filter((order) => !sameId(order.id, id))),
};
