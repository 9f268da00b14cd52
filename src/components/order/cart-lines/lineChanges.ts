import { partition } from 'es-toolkit';
import { groupIdOf } from '@/api/answers/productParts';
import type { CartLine, CartProduct } from '@/api/records/cart';
import { toast } from '@/runtime/toast';
import { cartActions } from '@/store/cart/actions';
import { favsActions } from '@/store/favs/actions';
import { selectIsFav } from '@/store/favs/selectors';
import { psrCartActions, psrFavsActions } from '@/store/psr/actions';
import type { AppDispatch, AppThunk } from '@/store/thunk';
import { wkuActions } from '@/store/wku/actions';
import { type Id, sameId } from '@/utils/data/ids';
import { isGiftCardId } from './giftCardLines';
import type { CartHost } from './types';

/** Products of one cart, the counts of that cart, and the title of the undo snackbar (none: no undo). */
type Change = { products: readonly CartProduct[]; counts: readonly CartLine[]; undoTitle?: string };

/** The last matching line counts; a product without one has no pieces. */
export const countOf = (counts: readonly CartLine[], id: Id) =>
  counts.findLast(({ towar_id }) => sameId(towar_id, id))?.count ?? 0;

const linesOf = (products: readonly CartProduct[], counts: readonly CartLine[]) =>
  products.map(({ towar_id }) => ({ towar_id, count: countOf(counts, towar_id) || 1 }));

const listsOf = ([product]: readonly CartProduct[]) =>
  product?.is_psr ? { cart: psrCartActions, favs: psrFavsActions } : { cart: cartActions, favs: favsActions };

/** Keeps the host busy for as long as the work runs. The store reports its own failures. */
export async function whileWaiting(host: CartHost, reason: string, work: () => Promise<boolean>) {
  await host.updateWaiting?.(reason);
  try {
    return await work();
  } catch (error) {
    toast(String(error));
    return false;
  } finally {
    await host.updateWaiting?.(false);
  }
}

const succeeds = async (dispatch: AppDispatch, call: AppThunk<unknown>) =>
  (await dispatch(call)) !== undefined;

function offerUndo(
  host: CartHost,
  reason: string,
  title: string,
  prods: CartLine[],
  undo: () => Promise<boolean>,
) {
  const action = () =>
    whileWaiting(host, reason, () => {
      host.switchEditing?.(false);
      return undo();
    });
  host.updateSnackbar?.({ title, prods, action });
}

/** Takes products and gift cards out of the cart: all of them, or after a failure none. */
export function removeLines(host: CartHost, { products, counts, undoTitle }: Change): AppThunk<boolean> {
  return (dispatch) =>
    whileWaiting(host, 'remove_from_cart', async () => {
      const [cards, goods] = partition(products, ({ towar_id }) => isGiftCardId(towar_id));
      if (goods.length > 0) {
        const { cart } = listsOf(goods);
        const lines = linesOf(goods, counts);
        if (!(await succeeds(dispatch, cart.removeMulti(lines)))) return false;
        const putBack = () => succeeds(dispatch, cart.add({ towar_id: lines }));
        if (undoTitle) offerUndo(host, 'add_to_cart', undoTitle, lines, putBack);
      }
      if (cards.length > 0)
        dispatch(wkuActions.removeFromCartMulti(cards.map(({ towar_id }) => String(towar_id))));
      return true;
    });
}

/** Moves products to the favourites. If they cannot leave the cart, they leave the favourites again. */
export function moveLinesToFavs(host: CartHost, { products, counts, undoTitle }: Change): AppThunk<boolean> {
  return (dispatch, getState) =>
    whileWaiting(host, 'move_to_favs', async () => {
      const { cart, favs } = listsOf(products);
      const lines = linesOf(products, counts);
      const added = products.filter((product) => !selectIsFav(getState(), groupIdOf(product) ?? ''));
      const target = { products: added.map((product) => ({ id: groupIdOf(product), size: product.size })) };
      const leaveFavs = async () => added.length === 0 || succeeds(dispatch, favs.removeMulti(added));

      if (added.length > 0 && !(await succeeds(dispatch, favs.add({ towar_id: target })))) return false;
      if (!(await succeeds(dispatch, cart.removeMulti(lines)))) {
        await leaveFavs();
        return false;
      }
      const moveBack = async () => (await succeeds(dispatch, cart.add({ towar_id: lines }))) && leaveFavs();
      if (undoTitle) offerUndo(host, 'move_to_cart', undoTitle, lines, moveBack);
      return true;
    });
}
