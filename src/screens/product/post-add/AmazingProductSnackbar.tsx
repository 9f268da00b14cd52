import { useRef } from 'react';
import type { FullProduct } from '@/api/records/productPage';
import { openCustomOstrelSelector } from '@/components/modals/customSelector';
import type { ModalRef } from '@/components/modals/host/types';
import {
  selectProductInCart,
  selectProductInFavs,
  variantIdsOf,
} from '@/components/product/toggles/membership';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { css } from '@/styles/css';
import { type Id, includesId } from '@/utils/data/ids';
import { useOnChange } from '@/utils/react/hooks';
import { AmazingMiniFav } from './AmazingMiniFav';
import { AmazingMiniProduct } from './AmazingMiniProduct';
import { selectCartCount, selectFavsCount } from './selectors';

const SHEET = { modalContainerStyle: css.amazing.modal, extraModalProps: { backdropOpacity: 0.25 } };

function useGrowth(selectCount: (state: RootState) => number, onGrowth: () => void) {
  const count = useAppSelector(selectCount);
  useOnChange(count, (previous) => count > previous && onGrowth());
}

/** Draws nothing. Opens a sheet when the page's product joins the cart or the favourites, by whatever control. */
export function AmazingProductSnackbar({ prod }: { prod: FullProduct }) {
  const store = useAppStore();
  const modal = useRef<ModalRef>(undefined);
  const concerns = (lastAdded: Id | null) =>
    lastAdded !== null && includesId(variantIdsOf(prod), lastAdded) && !modal.current?.isOpen();

  useGrowth(selectCartCount, () => {
    const state = store.getState();
    const lastCartItem = state.cart.last_added;
    if (!concerns(lastCartItem) || !selectProductInCart(state, prod)) return;
    const navToCart = (fromPsr: boolean) => NavigationService.navigate('cart', { fromPsr });
    modal.current = openCustomOstrelSelector(AmazingMiniProduct, prod, navToCart, {
      ...SHEET,
      props: { lastCartItem },
    });
  });

  useGrowth(selectFavsCount, () => {
    const state = store.getState();
    const lastFavItem = state.favs.last_added;
    if (!concerns(lastFavItem) || !selectProductInFavs(state, prod)) return;
    const navToFavs = () => NavigationService.navigate('favs', { fromPsr: Boolean(prod.is_psr) });
    modal.current = openCustomOstrelSelector(AmazingMiniFav, prod, navToFavs, {
      ...SHEET,
      props: { lastFavItem },
    });
  });

  return null;
}
