/*
 * Turns one cart line into the actions behind its count control, its selection and its options
 * sheet. Each render closes over the line, its present count and the shared `change` payload, so
 * an action works with the values of the render that made it. Changes go to the store first. Where
 * the row stands in an order, that order is told only after the store operation has given a truthy
 * result.
 */
import { useEffect, useRef } from 'react';
import { openNativeSelector } from '@/components/modals/modalApi';
import {
  countOf,
  moveLinesToFavs,
  removeLines,
  whileWaiting,
} from '@/components/order/cart-lines/lineChanges';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { toast } from '@/runtime/toast';
import { cartActions } from '@/store/cart/actions';
import { selectIsFav } from '@/store/favs/selectors';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { prodsActions } from '@/store/prods/actions';
import { optionsOf, ROW_OPTIONS, type RowOption } from './rowRules';
import type { CartItemProps } from './types';
import { variantChange } from './variantChange';

const TOAST_DELAY = 500;
const SHEET_DELAY = 750;

/** One pending step at a time, which does not outlive the row. */
function useLater() {
  // Held in a ref, so that setting a timer causes no render and every render shares the same
  // pending step.
  const pending = useRef<{ timer?: ReturnType<typeof setTimeout>; isGone?: boolean }>({});
  useEffect(() => {
    // A fresh record clears `isGone` when React runs the effect again after a cleanup, as Strict
    // Mode does in development.
    pending.current = {};
    return () => {
      clearTimeout(pending.current.timer);
      // An action may still be awaiting the server when the row goes. The flag keeps it from
      // starting a timer after this cleanup.
      pending.current.isGone = true;
    };
  }, []);

  return (delay: number, step: () => void) => {
    clearTimeout(pending.current.timer);
    if (!pending.current.isGone) pending.current.timer = setTimeout(step, delay);
  };
}

/** Everything that a shopper can do to one line. */
export function useRowActions(props: CartItemProps) {
  const { data, cartCounts, orderItem } = props;
  const { towar_id } = data;
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const later = useLater();

  const count = countOf(cartCounts, towar_id);
  const change = { products: [data], counts: cartCounts };
  // Does nothing outside an order or for a line with `is_wku`.
  const leaveOrder = () => orderItem && !data.is_wku && props.removeFromOrder?.([{ towar_id, count }]);

  // A choice equal to the present count sends no request and returns false.
  const changeCount = (wanted: number) =>
    wanted !== count &&
    whileWaiting(props, 'changeCount', async () => {
      if (!(await dispatch(cartActions.updateCount(data, wanted)))) return false;
      if (orderItem) await props.changeCount?.(data, wanted);
      return true;
    });

  async function moveToFavs() {
    // Read from the store at the moment of the press, so the row need not subscribe. A product
    // that is a favourite already gets a toast and its line stays.
    if (selectIsFav(store.getState(), towar_id))
      return later(TOAST_DELAY, () => toast('infos.already_is_in_favs.title'));
    if (await dispatch(moveLinesToFavs(props, { ...change, undoTitle: 'infos.product_moved.title' })))
      leaveOrder();
  }

  async function remove() {
    const undoTitle = props.available ? 'infos.product_removed.title' : undefined;
    if (await dispatch(removeLines(props, { ...change, undoTitle }))) leaveOrder();
  }

  async function findSimilar() {
    const product = await dispatch(prodsActions.getProduct(null, towar_id));
    // The last category of the list is used. Without a product or a slug nothing opens.
    const slug = product?.category?.at(-1)?.slug;
    if (!slug) return;
    NavigationService.productList({
      categories_slug: [slug],
      is_sale: product.is_sale,
      is_new: product.is_new,
    });
  }

  function select() {
    props.switchSelected?.(towar_id);
    props.switchEditing?.(true);
  }

  const { changeColor, changeSize } = variantChange({
    line: data,
    dispatch,
    refresh: props.refresh,
    // Shares its timer with the toast above, so whichever is asked for later replaces the other.
    afterSheet: (open) => later(SHEET_DELAY, open),
  });

  const actions: Record<RowOption, () => unknown> = {
    'buy-now': () => props.navigateToOrder?.([towar_id]),
    'move-to-favs': moveToFavs,
    'notify-available': () =>
      NavigationService.navigate('notify_when_available', { size: data.size, prod: data }),
    'find-common': findSimilar,
    'change-color': changeColor,
    'change-size': changeSize,
    'select-product': select,
    'remove-item': remove,
  };

  function openOptions() {
    const options = optionsOf(props).map((id) => {
      const { title, icon } = ROW_OPTIONS[id];
      return { id, name: _(title), props: { icon, upper: false } };
    });
    openNativeSelector({ title: 'cart.modal.title' }, options, ({ id }) => void actions[id](), {
      props: { sorted: false, dontCheck: true },
    });
  }

  return { count, changeCount, select, openOptions };
}
