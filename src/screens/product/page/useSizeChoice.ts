import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';
import type { FullProduct } from '@/api/records/productPage';
import { openOstrelSizeAndColorSelector } from '@/components/modals/productSelectors';
import { useAppDispatch } from '@/store/hooks';
import { prodsActions } from '@/store/prods/actions';
import type { Id } from '@/utils/data/ids';
import { withCurrentSize } from './productRules';

/** The product on the size chosen here. A size with another price is handed to `showSize`, to be loaded. */
export function useSizeChoice(loaded: FullProduct | undefined, showSize: (variantId: Id) => void) {
  const dispatch = useAppDispatch();
  const [sizeId, setSizeId] = useState<Id>();
  const product = loaded && withCurrentSize(loaded, sizeId);

  const comparePrice = useEffectEvent((variant: FullProduct) => {
    if (variant.price !== loaded?.price) showSize(variant.towar_id);
  });
  useEffect(() => {
    if (!sizeId) return;
    let isCurrent = true;
    dispatch(prodsActions.getProduct(null, sizeId, noop)).then(
      (variant) => isCurrent && variant && comparePrice(variant),
    );
    return () => {
      isCurrent = false;
    };
  }, [dispatch, sizeId]);

  function openSizeSelector() {
    if (!product) return;
    openOstrelSizeAndColorSelector(product, (size) => 'id' in size && setSizeId(size.id), {
      props: { withoutColor: true, instantAction: true, title: 'app.empty' },
    });
  }

  return { product, openSizeSelector };
}
