import type { CartLine, CartProduct } from '@/api/records/cart';
import { type Id, sameId } from '@/utils/data/ids';

export type OrderLinesState = {
  order_cart: CartProduct[];
  order_cart_counts: CartLine[];
  /** The operation under way. */
  waiting_for?: string | false;
};

/** The screen behind the helper. `getState` must show a change as soon as `setState` has returned. */
export type OrderHost<State extends OrderLinesState> = {
  initial_state: State;
  getState(): State;
  setState(change: State | Partial<OrderLinesState>): void;
  /** With `force`: reloads the products of the given lines, takes those lines over and ends the waiting. */
  checkCountryId(force: boolean, lines: CartLine[]): unknown;
  updateOrderSummary(): unknown;
  loadAllData(): unknown;
  loadInitialCart(): unknown;
};

type Variant = { towar_id: Id };

const without = <Entry extends Variant>(entries: Entry[], id: Id | undefined) =>
  entries.filter(({ towar_id }) => !sameId(towar_id, id));

/** A line that turns into a variant which the order has already joins that one, as it does in the cart. */
function withVariant(lines: CartLine[], oldId: Id, newId: Id) {
  const changed = lines.find(({ towar_id }) => sameId(towar_id, oldId));
  if (!changed || sameId(oldId, newId)) return lines;
  const held = lines.find(({ towar_id }) => sameId(towar_id, newId))?.count ?? 0;
  const joined = { towar_id: String(newId), count: changed.count + held };
  return without(lines, newId).map((line) => (line === changed ? joined : line));
}

/** Carries into an order the changes that its rows have made to the cart on the server. */
export function createOrderHelper<State extends OrderLinesState>(host: OrderHost<State>) {
  const getDefaultState = () => ({ ...host.initial_state });
  const resetState = () => host.setState(getDefaultState());

  function drop(id: Id | undefined) {
    const { order_cart, order_cart_counts } = host.getState();
    host.setState({
      order_cart: without(order_cart, id),
      order_cart_counts: without(order_cart_counts, id),
      waiting_for: false,
    });
  }

  return {
    getDefaultState,
    resetState,

    async refresh(oldId: Id, newId: Id) {
      host.setState({ waiting_for: 'change_variant' });
      await host.checkCountryId(true, withVariant(host.getState().order_cart_counts, oldId, newId));
    },

    changeCount({ towar_id }: Variant, count: number) {
      if (count < 1) drop(towar_id);
      else {
        const order_cart_counts = host
          .getState()
          .order_cart_counts.map((line) => (sameId(line.towar_id, towar_id) ? { ...line, count } : line));
        host.setState({ order_cart_counts, waiting_for: false });
      }
      host.updateOrderSummary();
    },

    /** The lines are of one variant. The screen notices the change and updates its summary itself. */
    removeFromOrder: (lines: readonly Variant[]) => drop(lines[0]?.towar_id),

    retryLoad() {
      resetState();
      host.loadAllData();
      host.loadInitialCart();
    },
  };
}

export type OrderHelper = ReturnType<typeof createOrderHelper>;
