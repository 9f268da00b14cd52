/*
 * Carries out additions to and removals from the cart and the favourites, and turns the outcome
 * into toasts, an alert and the request's callbacks. The exported functions build the store call
 * that fits the product and hand it to one shared function, which dispatches it and reports. They
 * resolve to the answer, or to nothing after a failure, so callers need not catch a rejected call.
 */
import { groupIdOf } from '@/api/answers/productParts';
import { alert } from '@/components/modals/alertShortcuts';
import type { CartRequest, FavRequest } from '@/components/modals/productSelectorTypes';
import { _ } from '@/i18n/translate';
import { toast } from '@/runtime/toast';
import { cartActions } from '@/store/cart/actions';
import { favsActions } from '@/store/favs/actions';
import { psrCartActions, psrFavsActions } from '@/store/psr/actions';
import { getStore } from '@/store/store';
import type { AppThunk } from '@/store/thunk';
import { sameId } from '@/utils/data/ids';
import type { ToggleAction, ToggleList, ToggleRequest } from './types';

export const ACTION_FAILED = 'product.actions.fail.catch_all_fail';

/**
 * `wasInCart` must be worked out before the dispatch, because afterwards the added line is in the
 * cart in any case.
 */
type Change = { typ: ToggleList; action: ToggleAction; call: AppThunk<unknown>; wasInCart?: boolean };

const cartOf = ({ prod }: ToggleRequest) => (prod.is_psr ? psrCartActions : cartActions);
const favsOf = ({ prod }: ToggleRequest) => (prod.is_psr ? psrFavsActions : favsActions);

/** Resolves to the server's answer, or to nothing when the change failed. */
async function perform(request: ToggleRequest, { typ, action, call, wasInCart }: Change) {
  const { prod, verbose, notToast } = request;
  // Without `verbose` the store has toasted a failure itself; with it the call rejects.
  const res = await getStore()
    .dispatch(call)
    .catch(() => void toast(ACTION_FAILED));
  // Both kinds of failure arrive here as undefined: the store resolves to it after its own toast,
  // and the catch above turns a rejection into it. A call that succeeds must therefore resolve to
  // something else, such as null.
  if (res === undefined) {
    request.onFailure?.();
    return undefined;
  }

  // The name doubles as the toast's key: 'addTo', 'Cart' and a product with `is_psr` give
  // 'addToCartPsr', looked up as 'product.actions.success.addtocartpsr'. A `is_psr` favourite is
  // named 'addToFavsPsr', so it gets a success toast only with `verbose`.
  const name = `${action}${typ}${prod.is_psr ? 'Psr' : ''}`;
  if (verbose || (name === 'addToFavs' && !notToast)) toast(`product.actions.success.${name.toLowerCase()}`);
  // The addition has gone through by now; the alert merely takes the place of `onSuccess` and
  // `requestClose`, which are both skipped.
  if (wasInCart) {
    alert(_('cart.item_error.is_in_cart'));
    return res;
  }
  request.onSuccess?.({ typ, action, prod, res });
  request.ext_params?.requestClose?.();
  return res;
}

export function addToCart(request: ToggleRequest, payload: CartRequest) {
  const variantId = payload.towar_id[0]?.towar_id;
  const { items } = getStore().getState().cart;
  request.onWaiting?.(true);
  // The cart lines were read above, before the call changes them. Only the payload's first variant
  // is compared with them.
  return perform(request, {
    typ: 'Cart',
    action: 'addTo',
    call: cartOf(request).add(payload, request.verbose),
    wasInCart: request.dontRemove !== 'addNext' && items.some((line) => sameId(line.towar_id, variantId)),
  }).finally(() => request.onWaiting?.(false));
}

export function addToFavs(request: ToggleRequest, { tgId = '', size }: FavRequest) {
  const call = favsOf(request).add({ towar_id: { tgId: String(tgId), size } }, request.verbose);
  return perform(request, { typ: 'Favs', action: 'addTo', call });
}

export function removeFromCart(request: ToggleRequest) {
  const call = cartOf(request).remove({ towar_id: request.prod.towar_id ?? '' }, request.verbose);
  return perform(request, { typ: 'Cart', action: 'removeFrom', call });
}

export function removeFromFavs(request: ToggleRequest) {
  const { prod, verbose, isFromFavs } = request;
  // The haptic is left out only for a removal on the favourites screen of a product without
  // `is_psr`.
  const call = favsOf(request).remove({ id: groupIdOf(prod) ?? '', towar_id: prod.towar_id }, verbose, {
    play_haptic: !isFromFavs || Boolean(prod.is_psr),
  });
  return perform(request, { typ: 'Favs', action: 'removeFrom', call });
}
