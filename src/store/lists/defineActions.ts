import type { FavsTarget } from '@/api/endpoints/cart';
import type { ParamsOf } from '@/api/endpoints/table';
import type { CartAnswer, CartProduct, FavsAnswer } from '@/api/records/cart';
import type { FavsFilters } from '@/api/records/filters';
import { standardCatch } from '@/store/call/failure';
import type { Outcome, Rethrowing } from '@/store/call/outcome';
import type { AppThunk } from '@/store/thunk';
import { noop, withTryCatch } from '@/utils/callbacks';
import type { Id } from '@/utils/ids';
import { batchCall, type ListErrorCallback, type ListName, singleCall } from './listCalls';

type Shapes = {
  cart: {
    added: Id | { towar_id: Id; count?: number }[];
    removed: { towar_id: Id; id?: Id };
    replacement: Id;
    query: ParamsOf<'cart:get'>;
    answer: Pick<CartAnswer, 'items' | 'tm'>;
  };
  favs: {
    added: FavsTarget;
    /** `id` is the group id. */
    removed: { id: Id; towar_id?: Id };
    replacement: ParamsOf<'favProduct:put:id'>['towar_id'];
    query: FavsFilters;
    answer: Pick<FavsAnswer, 'items' | 'tm' | 'count'>;
  };
};

/** True (or `throws`) makes a failure reject with the readable text; otherwise it is shown as a toast. */
export type PassOn = boolean | Rethrowing | undefined;

export type ListChange<Name extends ListName, Flag> = AppThunk<Outcome<Shapes[Name]['answer'], Flag>>;

const NOTHING_SELECTED = 'cart.cart_error.you_must_select_some_products';

/** The operations on a list of products that the server keeps: a cart or favourites, new or pre-owned. */
export function defineActions<Name extends ListName>(name: Name, { is_psr = false } = {}) {
  type Shape = Shapes[Name];
  const list = { name, is_psr };

  const single = <Flag extends PassOn>(
    request: Parameters<typeof singleCall>[1],
    passOn?: Flag,
    play_haptic?: boolean,
  ) => singleCall(list, request, passOn, play_haptic) as ListChange<Name, Flag>;

  // These never reject: what the callback throws is only logged.
  const batch = <Result>(request: Parameters<typeof batchCall>[1], onError?: ListErrorCallback) =>
    batchCall(list, request, onError && withTryCatch(onError)) as AppThunk<Result | undefined>;

  return {
    add: <Flag extends PassOn>({ towar_id }: { towar_id: Shape['added'] }, passOn?: Flag) =>
      single({ operation: `add_to_${name}`, params: { towar_id } }, passOn),

    remove<Flag extends PassOn>(product: Shape['removed'], passOn?: Flag, { play_haptic = true } = {}) {
      const { towar_id } = product;
      // Without an id this request would empty the whole list; a blank one is refused.
      const id = (name === 'cart' ? towar_id : product.id) ?? '';
      return single({ operation: `remove_from_${name}`, id, params: { towar_id } }, passOn, play_haptic);
    },

    replaceItem: <Flag extends PassOn>(oldId: Id, towar_id: Shape['replacement'], passOn?: Flag) =>
      single({ operation: `replace_${name}_item`, id: oldId, params: { towar_id } }, passOn),

    loadAll(params?: Shape['query'], onError?: ListErrorCallback) {
      const keys = ['products', ...(name === 'cart' ? ['show_calculate_duties_button', 'total_duties'] : [])];
      return batch<CartProduct[]>({ operation: `get_${name}`, params, keys }, onError);
    },

    removeAll: (onError?: ListErrorCallback) =>
      batch<CartProduct[]>({ operation: `empty_${name}`, keys: ['products'] }, onError),

    removeMulti(
      products: readonly { towar_id: Id }[],
      onError?: ListErrorCallback,
    ): AppThunk<Shape['answer'] | undefined> {
      if (products.length === 0) return async () => void (onError ?? standardCatch)(NOTHING_SELECTED);
      const towar_ids = products.map(({ towar_id }) => String(towar_id));
      return batch({ operation: `empty_${name}`, params: { towar_ids } }, onError);
    },

    /** Resolves to the products when the list has changed. A poll that fails is silent. */
    checkForUpdates: (tm: CartAnswer['tm'], count?: number) =>
      batch<CartProduct[]>(
        { operation: `get_${name}_if_changed`, params: { tm, count }, keys: ['products'] },
        noop,
      ),
  };
}
