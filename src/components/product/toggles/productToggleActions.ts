import type { ColorVariant } from '@/api/records/product';
import { getModalRef } from '@/components/modals/host/modalRef';
import {
  openOstrelAddToFavSelector,
  openOstrelSizeAndColorSelector,
} from '@/components/modals/productSelectors';
import type { SelectorProduct, SizeAndColorChoice } from '@/components/modals/productSelectorTypes';
import { toast } from '@/runtime/toast';
import { failureText } from '@/store/call/failure';
import { cartActions } from '@/store/cart/actions';
import { prodsActions } from '@/store/prods/actions';
import { getStore } from '@/store/store';
import { includesId } from '@/utils/data/ids';
import { selectProductInCart, selectProductInFavs, variantIdsOf } from './membership';
import { ACTION_FAILED, addToCart, addToFavs, removeFromCart, removeFromFavs } from './perform';
import type { ToggleList, ToggleRequest } from './types';

const REOPEN_DELAY = 800;

const isInCart = ({ prod }: { prod?: SelectorProduct }) => selectProductInCart(getStore().getState(), prod);
const isInFavs = ({ prod }: { prod?: SelectorProduct }) => selectProductInFavs(getStore().getState(), prod);

/** Shows the sheet again for the colour's product. Answers false when the old product stays. */
async function changeColor(request: ToggleRequest, color: ColorVariant) {
  const host = getModalRef();
  const opened = host?.opened;
  const isStillShown = () => host?.isOpen() && host.opened === opened;
  host?.setLoading(true);
  try {
    const prod = await getStore().dispatch(prodsActions.getProduct(color.product_id, color.id, true));
    if (!prod.colors || !prod.sizes) throw 'Invalid product data';
    if (isStillShown()) chooseForCart({ ...request, prod });
    return true;
  } catch (failure) {
    toast(failureText(failure));
    setTimeout(() => isStillShown() && host?.reopen(), REOPEN_DELAY);
    return false;
  }
}

function chooseForCart(request: ToggleRequest) {
  function add(choice: SizeAndColorChoice) {
    const chosen = 'towar_id' in choice ? choice.towar_id : choice.id;
    return addToCart(request, {
      towar_id: Array.isArray(chosen) ? chosen : [{ towar_id: chosen, count: 1 }],
    });
  }
  // The server takes the sheet's count as the line's new one, so without the cart pieces would be lost.
  const props = { cart: getStore().getState().cart.items, ...request.ext_params?.props };
  openOstrelSizeAndColorSelector(request.prod, [add, (color) => changeColor(request, color)], {
    ...request.ext_params,
    props,
  });
}

/** An addition resolves once its sheet is open; its outcome goes to the request's callbacks. */
async function switchToCart(request: ToggleRequest): Promise<unknown> {
  return !request.dontRemove && isInCart(request) ? removeFromCart(request) : chooseForCart(request);
}

async function switchToFavs(request: ToggleRequest) {
  if (!request.dontRemove && isInFavs(request)) await removeFromFavs(request);
  else {
    const options = { requestClose: request.ext_params?.requestClose };
    openOstrelAddToFavSelector(request.prod, (choice) => addToFavs(request, choice), options);
  }
}

const removeFromX = (request: ToggleRequest, typ: ToggleList = 'Favs') =>
  typ === 'Cart' ? removeFromCart(request) : removeFromFavs(request);

/** Takes out the first cart line that is one of the product's sizes or colours; without one, adds. */
async function switchCartListItem(request: ToggleRequest): Promise<unknown> {
  const store = getStore();
  const variantIds = variantIdsOf(request.prod);
  const line = store.getState().cart.items.find(({ towar_id }) => includesId(variantIds, towar_id));
  if (!line) return switchToCart(request);
  return store.dispatch(
    cartActions.removeMulti([line], () => {
      if (request.verbose !== false) toast(ACTION_FAILED);
      request.onFailure?.();
    }),
  );
}

/** The one way in which a product shown anywhere gets into, and out of, the cart and the favourites. */
export const productToggleActions = {
  isInCart,
  isInFavs,
  switchToCart,
  switchToFavs,
  removeFromX,
  switchCartListItem,
};
