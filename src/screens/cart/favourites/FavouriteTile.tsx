import type { FavProduct } from '@/api/records/cart';
import { Product } from '@/components/product/tile/Product';
import type { ToggleResult } from '@/components/product/toggles/types';
import { NavigationService } from '@/navigation/NavigationService';
import { playHaptic } from '@/platform/haptics/playHaptic';
import { favsActions } from '@/store/favs/actions';
import { useAppDispatch } from '@/store/hooks';

type Props = { product: FavProduct; index: number; isLast: boolean };

/** A favourite that goes into the cart leaves the favourites. */
export function FavouriteTile({ product, index, isLast }: Props) {
  const dispatch = useAppDispatch();
  const { id, towar_id, price, stock, is_available, adidas_soldout = true } = product;

  async function onFavActionSuccess({ typ, action }: ToggleResult) {
    const wentToCart = typ === 'Cart' && action === 'addTo';
    const hasLeft =
      wentToCart && id
        ? await dispatch(favsActions.remove({ ...product, id }, false, { play_haptic: false }))
        : typ === 'Favs';
    if (hasLeft) playHaptic.medium();
  }

  return (
    <Product
      // A tile takes these as fixed, and a reload may change them.
      key={[towar_id, price, stock, is_available].join()}
      lay="grid"
      data={product}
      index={index}
      isLast={isLast}
      // A price of null or "-" is no price. Such a product can still be seen and removed.
      showPlaceholder={!id || !('price' in product)}
      iconRemove
      isFromFavs
      verbose
      markUnavailable
      itemSoon={Boolean(adidas_soldout)}
      onPress={() => NavigationService.productShow(product)}
      onSuccess={onFavActionSuccess}
    />
  );
}
