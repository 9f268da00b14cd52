/*
 * Compares the cart, favourites or favourite designers before and after a change and sends the
 * matching marketing event. For the first two, changeOf finds the action and the ids, then
 * sendChange adds the screen and a summary and sends one event per changed product. The product
 * and cart getters also serve the product and checkout events.
 */
import { difference, differenceBy } from 'es-toolkit';
import type { DesignerRecord } from '@/api/records/catalogue';
import { NS } from '@/navigation/NavigationService';
import { flushCache } from '@/store/call/flushCache';
import type { CartState } from '@/store/cart/state';
import type { FavsState } from '@/store/favs/state';
import { exponeaActions } from '@/store/marketing/actions';
import { getStore } from '@/store/store';
import type { Id } from '@/utils/data/ids';
import { getCommonProperties, getShopperProperties } from './exponeaHelper';
import { senders } from './senders';

const buttonTypeByScreen = new Map([
  ['cart', 'Cart page'],
  ['favs', 'Favorites page'],
  ['home', 'Home page'],
  ['landing', 'Landing page'],
  ['order', 'Order page'],
  ['product_list', 'Product list page'],
  ['product_show', 'Product detail page'],
  ['stl', 'Shop the look'],
]);

export const getMarketingProduct = (variantId: Id) =>
  getStore().dispatch(exponeaActions.getProduct(variantId, true));
export const getCartSummary = () => getStore().dispatch(exponeaActions.getCart(true));

/**
 * The cached answer is flushed first, since it would describe the favourites as they were before
 * the change being reported.
 */
function getFavsSummary() {
  flushCache('exponeaFavs');
  return getStore().dispatch(exponeaActions.getFavs(true));
}

/** Only a change in the number of entries counts: not a new count, nor one entry replaced by another. */
function changeOf(before: string[], after: string[]) {
  if (before.length === after.length) return undefined;
  const [added, removed] = [difference(after, before), difference(before, after)];
  if (added.length > 0) return { action: 'add', ids: added };
  // Lengths can differ with nothing added or removed when an id is repeated, as from ['1'] to
  // ['1', '1'].
  if (removed.length === 0) return undefined;
  // Going from two entries to none is 'empty' and names no ids, while losing the last single entry
  // is a 'remove' of that one.
  return after.length > 0 || removed.length === 1
    ? { action: 'remove', ids: removed }
    : { action: 'empty', ids: [] };
}

async function sendChange(event: 'cart_update' | 'fav_update', before: string[], after: string[]) {
  const change = changeOf(before, after);
  // The screen is read before the first await, so the event names the place of the change even if
  // the shopper moves on meanwhile.
  const screen = change && NS.getCurrentScreenName();
  // On the account tab the lists change because of a login or logout, not by the shopper's choice.
  if (!change || !screen || screen === 'user') return;

  const common = {
    action: change.action,
    button_type: buttonTypeByScreen.get(screen) ?? `Unknown page: '${screen}'`,
    ...getShopperProperties(),
    ...(await (event === 'cart_update' ? getCartSummary() : getFavsSummary())),
  };
  const products = await Promise.all(change.ids.map(getMarketingProduct));
  // An 'empty' change has no products, and the single blank object makes it still send one event.
  // Product fields are spread last and win over the common ones.
  for (const product of products.length > 0 ? products : [{}]) senders[event]({ ...common, ...product });
}

/**
 * Ids become text because difference compares strictly, and 5 and '5' would otherwise count as two
 * products.
 */
const cartIds = ({ items }: CartState) => items.map((line) => String(line.towar_id));

export const checkCartEvent = (before: CartState, after: CartState) =>
  sendChange('cart_update', cartIds(before), cartIds(after));

export const checkFavsEvent = (before: FavsState, after: FavsState) =>
  sendChange('fav_update', before.items.map(String), after.items.map(String));

export function checkFavDesignerEvent(before: DesignerRecord[], after: DesignerRecord[]) {
  if (before.length === after.length) return;
  const isAdded = after.length > before.length;
  const [longer, shorter] = isAdded ? [after, before] : [before, after];
  // Subtracting the shorter list from the longer gives the designer added or removed. If several
  // differ, the event names the first.
  const [designer] = differenceBy(longer, shorter, ({ id }) => String(id));
  if (designer)
    senders.fav_brand({ action: isAdded ? 'add' : 'remove', brand: designer.name, ...getCommonProperties() });
}
