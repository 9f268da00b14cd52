/*
 * Brings the cart screen's state and actions together in the one `Cart` object that its views
 * share. Records come from `useCartLists` and lines from the store; `useContent` joins the two and
 * `shownTab` picks the visible list from the result. Selection, duties and the undo bar are kept
 * beside them. A poll asks whether the cart has changed, and new lines in the store then make the
 * lists reload.
 */
import { partition } from 'es-toolkit';
import { useEffect, useState } from 'react';
import type { CartLine, CartProduct } from '@/api/records/cart';
import { openAlert } from '@/components/modals/modalApi';
import { canBuyWku, getWkuItems } from '@/components/order/cart-lines/giftCardLines';
import type { CartUndoRecord } from '@/components/order/cart-lines/types';
import { calculateSummary } from '@/components/order/helper/calculateSummary';
import { useLocaleRefresh } from '@/components/order/helper/useLocaleRefresh';
import { refresh_config } from '@/config/refresh';
import { useIsScreenShown, useScreenEvents } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import { usePoll } from '@/screens/cart/usePoll';
import { cartActions } from '@/store/cart/actions';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { selectPreferences } from '@/store/main/selectors';
import { type Id, includesId } from '@/utils/data/ids';
import { useOnChange } from '@/utils/react/hooks';
import {
  type CartContent,
  isAvailable,
  orderParams,
  shownTab,
  variantIds,
  whyCantCheckOut,
} from './cartRules';
import { useCartLists } from './useCartLists';
import { useDuties } from './useDuties';
import { useSelection } from './useSelection';

const SNACKBAR_MS = 5000;

/** A line that has left the store is hidden at once, ahead of the reload, unless it is being replaced. */
function useContent(lists: ReturnType<typeof useCartLists>, isBusy: boolean): CartContent {
  const cartCounts = useAppSelector(({ cart }) => cart.items);
  const psrCartCounts = useAppSelector(({ psr }) => psr.cart.items);
  const cards = useAppSelector(({ wku }) => wku.cards_in_cart);
  const { country_id, currency_id } = useAppSelector(selectPreferences);

  function held(products: CartProduct[], lines: CartLine[]) {
    const ids = variantIds(lines);
    return isBusy ? products : products.filter(({ towar_id }) => includesId(ids, towar_id));
  }

  const [availableCart, unavailableCart] = partition(held(lists.products, cartCounts), isAvailable);
  return {
    availableCart,
    unavailableCart,
    psrCart: held(lists.psrCart, psrCartCounts),
    wkuItems: canBuyWku(country_id) ? getWkuItems(cards, lists.wku_prod, currency_id) : [],
    cartCounts,
    psrCartCounts,
  };
}

function useSnackbar() {
  const [snackbar, updateSnackbar] = useState<CartUndoRecord>();
  // A new record restarts the five seconds, because the cleanup stops the timer of the one before
  // it.
  useEffect(() => {
    if (!snackbar) return;
    const timer = setTimeout(() => updateSnackbar(undefined), SNACKBAR_MS);
    return () => clearTimeout(timer);
  }, [snackbar]);

  function undo() {
    // The bar closes first; `snackbar` still holds this render's record, so its action can run
    // afterwards.
    updateSnackbar(undefined);
    snackbar?.action();
  }
  return { snackbar, updateSnackbar, undo };
}

/** The state of the cart screen, and what its lists and its footer may do to it. */
export function useCart(fromPsr: boolean) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const lists = useCartLists();
  const selection = useSelection();
  const { editing, selectedItems, cancelEditing } = selection;
  // Names the work in progress, such as 'refreshing'. While it is set the rows are frozen, the
  // loading cover is up and the poll holds off.
  const [waiting_for, updateWaiting] = useState<string | false>(false);
  // This is what was asked for, not what is shown: `tab` is worked out anew in each render, so an
  // emptied list gives way by itself.
  const [tabs, setTabs] = useState({ mainIndex: fromPsr ? 1 : 0, index: 0 });

  const content = useContent(lists, Boolean(waiting_for));
  const tab = shownTab(content, tabs.mainIndex, tabs.index);
  const cartSummary = calculateSummary(content.availableCart, content.cartCounts);
  // The key names what the duties were worked out for. Ticking product 7 turns
  // 'available,true,120' into 'available,true,120,7', and the old amount is forgotten.
  const duties = useDuties([tab, editing, cartSummary, ...selectedItems].join());

  // Drops a request for the unavailable list, so that it does not come back unasked when such a
  // line turns up later.
  useOnChange(content.unavailableCart.length === 0, () => setTabs((now) => ({ ...now, index: 0 })));
  useLocaleRefresh(lists.initScreen, { _is_cart: true });

  useScreenEvents({
    onWillAppear() {
      cancelEditing();
      // A running `initScreen` fetches both the lists and the gift info anyway.
      if (lists.loading) return;
      lists.checkProdsEqual();
      lists.loadGiftInfo();
    },
  });

  const { fast_frequency, default_frequency } = refresh_config.cart;
  usePoll(useIsScreenShown() ? fast_frequency : default_frequency, async () => {
    const { tm, items } = store.getState().cart;
    // An update would end the selection, so the poll waits while lines are being edited. With no
    // lines left in the shop's own cart it goes on even then.
    if (waiting_for || (editing && items.length > 0)) return;
    // New lines in the store reload the lists by themselves.
    if (await dispatch(cartActions.checkForUpdates(tm, items.length))) cancelEditing();
  });

  return {
    ...selection,
    ...duties,
    ...useSnackbar(),
    ...tabs,
    lists,
    content,
    tab,
    cartSummary,
    waiting_for,
    updateWaiting,

    changeTab(change: Partial<typeof tabs>) {
      // The ticked ids belong to the list that is being left.
      cancelEditing();
      setTabs((now) => ({ ...now, ...change }));
    },

    async refreshCart() {
      updateWaiting('refreshing');
      // A failed refresh leaves the old lists in place and sets no error, so the cover can be
      // lifted either way.
      await lists.loadCart({ keepOnFailure: true });
      updateWaiting(false);
    },

    /** Without ids, with everything that the shown cart can sell. */
    navigateToOrder(ids?: readonly Id[]) {
      const params = orderParams(content, tab === 'psr', ids);
      const reasons = whyCantCheckOut(params);
      // A single reason stops the order; all of them appear in one alert, each on its own line.
      if (reasons.length > 0) openAlert(reasons.join('\n'));
      else
        NavigationService.navigate(store.getState().user.authenticated ? 'order' : 'order_unlogged', {
          params,
        });
    },
  };
}

export type Cart = ReturnType<typeof useCart>;
