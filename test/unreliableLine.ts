import type { CreatedOrder } from '@/api/records/payment';
import type { OrderCreateRequest } from '@/api/wire/checkout';

/** What becomes of an order request. The store takes the order in every case but "refused". */
export type OrderFate = 'answered' | 'refused' | 'dropped' | 'garbled' | 'server error';

/** `order` is set once the store has taken it, and `fate` once the app has its answer. */
export type SentOrder = { request: OrderCreateRequest; order?: CreatedOrder; fate?: OrderFate };

const json = (status: number, body: object) =>
  new Response(JSON.stringify(body), { status, headers: { 'Content-Type': 'application/json' } });

const nextTurn = () => new Promise((resolve) => setTimeout(resolve));

/** Stands between the app and the sandbox until `remove`, and so knows what the store did with each order. */
export function unreliableLine(onOrderSent: (sent: SentOrder) => void) {
  const realFetch = globalThis.fetch;
  const travelling = new Set<Promise<unknown>>();
  let held: (() => void)[] | undefined;
  const slowOrders: (() => void)[] = [];

  async function sendOrder(sent: SentOrder, forward: () => Promise<Response>) {
    const fate = line.orderFate;
    const answer = fate === 'refused' ? json(422, { error: 'Refused' }) : await forward();
    sent.order = (await answer.clone().json()).order;
    sent.fate = sent.order ? fate : 'refused';
    if (fate === 'dropped') throw new TypeError('Network request failed');
    if (fate === 'garbled') return new Response('<html>');
    return fate === 'server error' ? json(503, { error: 'Try later' }) : answer;
  }

  async function carry(url: string, init?: RequestInit, sent?: SentOrder) {
    if (held) await new Promise<void>((resolve) => held?.push(resolve));

    if (sent) return sendOrder(sent, () => realFetch(url, init));
    if (line.failsOnce && url.includes(line.failsOnce)) {
      line.failsOnce = undefined;
      return json(422, { error: 'Refused' });
    }
    if (line.isStatusLate && url.includes('/orderStatus/'))
      return json(200, { order_status: { New: null }, is_paid: false });
    const answer = await realFetch(url, init);
    return new Response(await answer.text(), answer);
  }

  const line = {
    orderFate: 'answered' as OrderFate,
    /** Orders wait for `deliverOrders`. */
    areOrdersSlow: false,
    /** A part of the address of the next request to fail. */
    failsOnce: undefined as string | undefined,
    /** The store calls every order unpaid. */
    isStatusLate: false,

    /** Nothing is answered until `settle`. */
    hold() {
      held ??= [];
    },

    /** Lets everything through, and ends when the app has nothing more to ask. */
    async settle() {
      for (const release of held ?? []) release();
      held = undefined;
      for (let quietTurns = 0; quietTurns < 3; await nextTurn()) {
        quietTurns = travelling.size > 0 ? 0 : quietTurns + 1;
        await Promise.allSettled(travelling);
      }
    },

    deliverOrders() {
      line.areOrdersSlow = false;
      for (const release of slowOrders.splice(0)) release();
    },

    remove() {
      globalThis.fetch = realFetch;
    },
  };

  globalThis.fetch = async (address, init) => {
    const url = String(address);
    const isOrder = url.endsWith('/order') && init?.method === 'POST';
    const sent = isOrder ? { request: JSON.parse(String(init.body)) } : undefined;
    if (sent) onOrderSent(sent);
    if (sent && line.areOrdersSlow) await new Promise<void>((resolve) => slowOrders.push(resolve));

    const answer = carry(url, init, sent).finally(() => travelling.delete(answer));
    travelling.add(answer);
    return answer;
  };
  return line;
}
