/*
 * Loads the product records for the cart's lines and decides when to load them again. `initScreen`
 * fetches everything behind a loading flag and may end in an error, while `loadCart` swaps only
 * the lists. The latter also runs when the ids in the store change, or the need for the gift card
 * product does. Each load takes a ticket, so of several that overlap only the newest may write its
 * result.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { CartProduct } from '@/api/records/cart';
import type { FullProduct } from '@/api/records/productPage';
import { canBuyWku, loadWkuProduct } from '@/components/order/cart-lines/giftCardLines';
import { isDevMode } from '@/runtime/devMode';
import { idsKey, useLoadTickets } from '@/screens/cart/listSync';
import { standardCatch } from '@/store/call/failure';
import { cartActions } from '@/store/cart/actions';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { selectCountryId, selectHasResale } from '@/store/main/selectors';
import { orderActions } from '@/store/order/actions';
import { psrCartActions } from '@/store/psr/actions';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/thunk';
import { useOnChange } from '@/utils/react/hooks';
import { variantIds } from './cartRules';

type Lists = { products: CartProduct[]; psrCart: CartProduct[]; wku_prod?: FullProduct };

const GENERAL_ERROR = 'alerts.general_error';

const hasGiftCards = (state: RootState) =>
  state.wku.cards_in_cart.length > 0 && canBuyWku(selectCountryId(state));

/** Counts take no part: they reach the rows through the store, without a reload. */
const selectLinesKey = (state: RootState) =>
  `${idsKey(variantIds([...state.cart.items, ...state.psr.cart.items]))}/${hasGiftCards(state)}`;

/** Resolves to the error to show when the shop's own cart cannot be loaded. */
const fetchLists = (): AppThunk<Lists | string> => async (dispatch, getState) => {
  let error = GENERAL_ERROR;
  // The failure's own words reach the screen only in dev mode; elsewhere the general text stands.
  function report(failure: string) {
    standardCatch(failure);
    if (isDevMode()) error = failure;
  }
  // The three requests run side by side. A pre-owned cart that was not asked for comes out as an
  // empty list.
  const [products, psrCart = [], wku_prod] = await Promise.all([
    dispatch(cartActions.loadAll(undefined, report)),
    selectHasResale(getState()) ? dispatch(psrCartActions.loadAll({ is_psr: true })) : undefined,
    hasGiftCards(getState()) ? dispatch(loadWkuProduct()) : undefined,
  ]);
  return products ? { products, psrCart, wku_prod } : error;
};

/** The records behind the store's cart lines, kept in step with them. */
export function useCartLists() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const takeTicket = useLoadTickets();
  const countryId = useAppSelector(selectCountryId) ?? '';
  const [lists, setLists] = useState<Lists>({ products: [], psrCart: [] });
  // Starts as true, so the first render, ahead of the mount effect, does not pass for an empty
  // cart.
  const [loading, setLoading] = useState(true);
  const [error, setError] = useState<string>();
  const [freeDelivery, setFreeDelivery] = useState<number>();

  async function loadCart({ keepOnFailure = false } = {}) {
    const isNewest = takeTicket();
    const loaded = await dispatch(fetchLists());
    // Two quick changes start two loads; if the first answers last, its outdated lists end here.
    if (!isNewest()) return;
    // A gift card product from an earlier load is kept when this one brought none, so a card that
    // returns to the cart finds its record at hand.
    if (typeof loaded !== 'string')
      setLists((now) => ({ ...loaded, wku_prod: loaded.wku_prod ?? now.wku_prod }));
    else if (!keepOnFailure) setError(loaded);
  }

  const loadGiftInfo = () => dispatch(cartActions.getGiftInfo(countryId));

  async function initScreen() {
    setLoading(true);
    // Must come before the requests, since the check after them keeps an error that is already
    // set.
    setError(undefined);
    const [delivery] = await Promise.all([
      dispatch(cartActions.getDeliveryFreeCost(countryId)),
      loadGiftInfo(),
      loadCart(),
      dispatch(orderActions.getPromoCodes()),
    ]);
    // Without an answer on delivery the whole screen counts as failed, but a more exact error from
    // `loadCart` in the same run goes first.
    if (!delivery) setError((earlier) => earlier ?? GENERAL_ERROR);
    setFreeDelivery(delivery?.free_delivery_from);
    setLoading(false);
  }

  /** Starts afresh when the lists no longer match the store's lines. */
  function checkProdsEqual() {
    const prodsAreEqual =
      idsKey(variantIds(lists.products)) === idsKey(variantIds(store.getState().cart.items));
    // During a load the lists may still be empty or old, and a mismatch would start a second one
    // for nothing.
    if (!loading && !prodsAreEqual) initScreen();
  }

  // Lets the mount effect call `initScreen` without depending on it, as a new function in each
  // render would otherwise repeat the load.
  const open = useEffectEvent(initScreen);
  useEffect(() => void open(), []);
  // Uses `loadCart` rather than `initScreen`, so the rows stay in view during the reload.
  useOnChange(useAppSelector(selectLinesKey), () => loadCart());

  return { ...lists, loading, error, freeDelivery, initScreen, loadCart, loadGiftInfo, checkProdsEqual };
}
