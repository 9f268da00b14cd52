import type { CartProduct } from '@/api/records/cart';
import { openOstrelSizeAndColorSelector } from '@/components/modals/productSelectors';
import type { SelectorProduct, SizeAndColorOptions } from '@/components/modals/productSelectorTypes';
import { cartActions } from '@/store/cart/actions';
import { prodsActions } from '@/store/prods/actions';
import type { AppDispatch } from '@/store/thunk';
import { type Id, sameId } from '@/utils/data/ids';
import type { CartItemProps } from './types';

type Context = {
  line: CartProduct;
  dispatch: AppDispatch;
  refresh: CartItemProps['refresh'];
  /** Lets the sheet before leave the screen first. */
  afterSheet: (open: () => void) => void;
};

/** The sheets that give a line another colour or size. */
export function variantChange({ line, dispatch, refresh, afterSheet }: Context) {
  function pick(prod: SelectorProduct, props: SizeAndColorOptions, onPick: (id: Id) => unknown) {
    afterSheet(() =>
      openOstrelSizeAndColorSelector(prod, (choice) => void ('id' in choice && onPick(choice.id)), {
        props: { instantAction: true, ...props },
      }),
    );
  }

  async function replaceWith(id: Id) {
    if (sameId(id, line.towar_id)) return;
    if (await dispatch(cartActions.replaceItem(line.towar_id, id))) await refresh?.(line.towar_id, id);
  }

  const changeSize = (prod: SelectorProduct = line) =>
    pick(prod, { withoutColor: true, alwaysChange: true }, replaceWith);

  async function takeColor(id: Id) {
    if ((line.sizes?.length ?? 0) <= 1) return replaceWith(id);
    // The sizes of the old colour would quietly give the shopper a variant they did not ask for.
    const recoloured = await dispatch(prodsActions.getProduct(null, id));
    if (recoloured) changeSize(recoloured);
  }

  return { changeSize: () => changeSize(), changeColor: () => pick(line, { withoutSize: true }, takeColor) };
}
