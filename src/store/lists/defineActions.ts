import { noop } from 'es-toolkit';
import type { CartAnswer, CartProduct } from '@/api/records/cart';
import { standardCatch } from '@/store/call/failure';
import type { AppThunk } from '@/store/thunk';
import { withTryCatch } from '@/utils/async/callbacks';
import type { Id } from '@/utils/data/ids';
import { batchCall, singleCall } from './listCalls';
import type { ListErrorCallback, ListName, PassOn, Shapes } from './types';

const NOTHING_SELECTED = 'cart.cart_error.you_must_select_some_products';
const DUTY_KEYS = ['show_calculate_duties_button', 'total_duties'];

/** Operations on the whole list never reject: what their callback throws is only logged. */
const guarded = (onError?: ListErrorCallback) => onError && withTryCatch(onError);

/** The operations on a list of products that the server keeps: a cart or favourites, new or pre-owned. */
export function defineActions<Name extends ListName>(name: Name, { is_psr = false } = {}) {
  type Shape = Shapes[Name];
  const list = { name, is_psr };

  return {
    add<Flag extends PassOn>({ towar_id }: { towar_id: Shape['added'] }, passOn?: Flag) {
      return singleCall(list, { operation: `add_to_${name}`, params: { towar_id } }, passOn);
    },

    remove<Flag extends PassOn>(product: Shape['removed'], passOn?: Flag, { play_haptic = true } = {}) {
      const { towar_id } = product;
      // Without an id this request would empty the whole list; a blank one is refused.
      const id = (name === 'cart' ? towar_id : product.id) ?? '';
      const request = { operation: `remove_from_${name}` as const, id, params: { towar_id } };
      return singleCall(list, request, passOn, play_haptic);
    },

    replaceItem<Flag extends PassOn>(oldId: Id, towar_id: Shape['replacement'], passOn?: Flag) {
      return singleCall(list, { operation: `replace_${name}_item`, id: oldId, params: { towar_id } }, passOn);
    },

    loadAll(params?: Shape['query'], onError?: ListErrorCallback) {
      const keys = name === 'cart' ? ['products', ...DUTY_KEYS] : ['products'];
      return batchCall<CartProduct[]>(list, { operation: `get_${name}`, params, keys }, guarded(onError));
    },

    removeAll(onError?: ListErrorCallback) {
      const request = { operation: `empty_${name}` as const, keys: ['products'] };
      return batchCall<CartProduct[]>(list, request, guarded(onError));
    },

    removeMulti(
      products: readonly { towar_id: Id }[],
      onError?: ListErrorCallback,
    ): AppThunk<Shape['answer'] | undefined> {
      if (products.length === 0) return async () => void (onError ?? standardCatch)(NOTHING_SELECTED);
      const towar_ids = products.map(({ towar_id }) => String(towar_id));
      return batchCall(list, { operation: `empty_${name}`, params: { towar_ids } }, guarded(onError));
    },

    /** Resolves to the products when the list has changed. A poll that fails is silent. */
    checkForUpdates(tm: CartAnswer['tm'], count?: number) {
      const request = {
        operation: `get_${name}_if_changed` as const,
        params: { tm, count },
        keys: ['products'],
      };
      return batchCall<CartProduct[]>(list, request, noop);
    },
  };
}
