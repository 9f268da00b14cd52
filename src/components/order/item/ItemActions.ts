/*
 * Builds the actions of a swipeable item row for the cart and for the favourites.
 * `createItemActions` wraps the caller's handlers, and `getActions` then picks those that fit a
 * product and sorts them to the two sides. Direct operations run through `reported`, which shows a
 * failure as a toast. Picks from a sheet run through `proxyAction`, which covers the row and
 * leaves the report to the handler. Both call `onChangeDone` only after success.
 */
import { range, uniqBy } from 'es-toolkit';
import { closeModal, openNativeSelector } from '@/components/modals/modalApi';
import type { SelectorOption } from '@/components/modals/options/types';
import { openOstrelSizeAndColorSelector } from '@/components/modals/productSelectors';
import type { SelectorProduct, SizeAndColorChoice } from '@/components/modals/productSelectorTypes';
import { leaveForNotify } from '@/components/product/selectors/notifyWhenAvailable';
import { colorOption, sizeOption } from '@/components/product/selectors/variantOptions';
import { toast } from '@/runtime/toast';
import { type IconKey, icons } from '@/styles/icons/icons';
import { palette } from '@/styles/palette';
import type { SwipeAction } from '@/ui/swipe-list/actions';
import type { ItemProduct, NamedOption } from './types';

type Choice = (option: SelectorOption) => unknown;

/** The store operations get `true`, so that a failure rejects. */
export type ItemHandlers = {
  moveProductToFavs?(prod: ItemProduct, passOn: true): unknown;
  addToCart?(payload: SizeAndColorChoice, passOn: true): unknown;
  removeFromCart?(prod: ItemProduct, passOn: true): unknown;
  removeFromFavs?(prod: ItemProduct, passOn: true): unknown;
  onChangeColor?: Choice;
  onChangeSize?: Choice;
  onChangeCount?: Choice;
  /** After every action that succeeded. */
  onChangeDone?: () => unknown;
};

type Options = ItemHandlers & {
  actionPrefix: 'cart' | 'favs';
  count?: number;
  setLoading?: (loading: boolean) => void;
};

export type ItemAction = SwipeAction & { onPress: (prod: ItemProduct) => unknown };

const BUTTON_COLORS = [palette.btn1, palette.btn2, palette.btn3];

/** Gives the actions that have no background the button colours, in turn. */
export function autoBg(actions: ItemAction[]) {
  // Counts only the actions that take a button colour, so one with its own background uses up no
  // turn. Four without any get btn1, btn2, btn3 and btn1 again.
  let used = 0;
  return actions.map((action) =>
    action.bg ? action : { ...action, bg: BUTTON_COLORS[used++ % BUTTON_COLORS.length] },
  );
}

/**
 * An option without an id becomes undefined, which stands for no present choice. A missing name
 * becomes an empty text.
 */
const asVariant = ({ id, name = '' }: NamedOption = {}) => (id ? { id, name } : undefined);

/**
 * The selector's type wants a name on size and colour, which an item's own options may lack.
 */
const forSheets = (prod: ItemProduct): SelectorProduct => ({
  ...prod,
  size: asVariant(prod.size),
  color: asVariant(prod.color),
});

/** What can be done to an item, as the actions of a swipeable row. */
export function createItemActions(options: Options) {
  const { actionPrefix, onChangeDone, setLoading } = options;

  async function reported(change: () => unknown) {
    try {
      // The await brings a rejected promise into the catch, just like an error thrown directly. A
      // handler that was not given counts as success.
      await change();
      onChangeDone?.();
    } catch (error) {
      toast(String(error));
    }
  }

  /** Runs a picker's handler under the row's loading cover. A failure is the handler's to report. */
  const proxyAction = (handler?: Choice) => async (choice: SelectorOption) => {
    setLoading?.(true);
    try {
      const result = await handler?.(choice);
      onChangeDone?.();
      return result;
    } catch {
      // The error ends here, so the picker gets undefined and `onChangeDone` is skipped.
      return undefined;
    } finally {
      // Runs after success and failure alike, so the cover cannot stay on the row.
      setLoading?.(false);
    }
  };

  const doActionMoveToFavs = (prod: ItemProduct) => reported(() => options.moveProductToFavs?.(prod, true));

  const doActionAddToCart = (payload: SizeAndColorChoice) =>
    reported(() => options.addToCart?.(payload, true));

  // Asks for the size only. The purchase starts when the sheet hands its choice to
  // `doActionAddToCart`.
  const doActionToCart = (prod: ItemProduct) =>
    openOstrelSizeAndColorSelector(forSheets(prod), doActionAddToCart, { props: { withoutColor: true } });

  const doActionRemove = (prod: ItemProduct) =>
    reported(() => options[actionPrefix === 'cart' ? 'removeFromCart' : 'removeFromFavs']?.(prod, true));

  function doActionColorPicker({ color, colors = [] }: ItemProduct) {
    // Ids are compared as text, so 5 and '5' are one colour, and the first entry of each is kept.
    const offered = uniqBy(colors, ({ id }) => String(id)).map(colorOption);
    openNativeSelector(asVariant(color), offered, proxyAction(options.onChangeColor));
  }

  function doActionSizePicker(prod: ItemProduct) {
    const sheet = { prod: forSheets(prod), onDismiss: closeModal };
    // In the cart an option stays as `sizeOption` made it. Elsewhere its props are cut down to the
    // arrow icon, which drops whatever else they held.
    const offered = (prod.sizes ?? []).map((size) => {
      const option = sizeOption(size, { showTheLast: false, onNotify: () => leaveForNotify(sheet, size) });
      // A sold-out size can still be a favourite.
      return actionPrefix === 'cart'
        ? option
        : { ...option, props: { arrowIcon: option.props?.arrowIcon ?? null } };
    });
    openNativeSelector(asVariant(prod.size), offered, proxyAction(options.onChangeSize));
  }

  function doActionCountPicker({ stock }: ItemProduct) {
    // `range` leaves out its end, hence the 1 added: a stock of '3' offers 1, 2 and 3, and 2.7
    // offers 1 and 2. A stock below 1, or one that is no number, offers only 0.
    const counts = Number(stock) >= 1 ? range(1, Math.floor(Number(stock)) + 1) : [0];
    const offered = counts.map((count) => ({ id: count, name: String(count) }));
    openNativeSelector({ id: options.count }, offered, proxyAction(options.onChangeCount), {
      props: { sorted: false },
    });
  }

  const action = (
    text: string,
    icon: IconKey,
    onPress: ItemAction['onPress'],
    extra?: Partial<SwipeAction>,
  ): ItemAction => ({ text, icon: icons.get(icon), onPress, ...extra });

  return {
    move_to_favs: action('actions.move', 'cart.move_to_favs', doActionMoveToFavs),
    add_to_cart: action('actions.buy_now', 'favs.add_to_cart', doActionToCart, {
      bg: palette.iGreen,
      type: 'success',
    }),
    color: action('actions.color_change', 'cart.color_change', doActionColorPicker, { stable: true }),
    size: action('actions.size_change', 'cart.size_change', doActionSizePicker, { stable: true }),
    count: action('actions.count_change', 'cart.count_change', doActionCountPicker, { stable: true }),
    remove: action('actions.remove', 'cart.remove', doActionRemove, {
      bg: palette.iRed,
      type: 'delete',
      removable: true,
    }),
  };
}

export type ItemActions = ReturnType<typeof createItemActions>;

/** The table, and the two sides of a swipeable row for this product. */
export function getActions(actions: ItemActions, { colors = [], sizes = [] }: ItemProduct = {}) {
  // A colour or size action needs at least two variants, since a single one leaves nothing to
  // change to.
  const left = [
    actions.move_to_favs,
    ...(colors.length > 1 ? [actions.color] : []),
    ...(sizes.length > 1 ? [actions.size] : []),
  ];
  // `autoBg` copies the actions it colours, so those in the table keep no background. The remove
  // action has its own red and passes through unchanged.
  return { ...actions, left: autoBg(left), right: autoBg([actions.remove]) };
}
