/*
 * Fetches the outfits of a product group and shows one of them as a row of tiles, with a link to
 * the next. The link only raises the switching flag; a timer then advances the turn and lowers the
 * flag, while a placeholder covers the wait. Switching makes no new request.
 */
import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import type { ProductGroup } from '@/api/records/product';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { useAppDispatch } from '@/store/hooks';
import { prodsActions } from '@/store/prods/actions';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import type { Id } from '@/utils/data/ids';
import { useTimeout } from '@/utils/react/hooks';
import { BlockHeading } from './BlockHeading';
import { ProductRow } from './ProductRow';

const SWITCH_TIME = 350;

/** The outfits that the product is part of, one at a time. */
export function ShopTheLook({ groupId }: { groupId: Id }) {
  const dispatch = useAppDispatch();
  const [looks, setLooks] = useState<ProductGroup[]>();
  const [turn, setTurn] = useState(0);
  const [isSwitching, setIsSwitching] = useState(false);

  useEffect(() => {
    // A falsy answer becomes an empty list, which ends the placeholder and hides the block.
    dispatch(prodsActions.getShopTheLook(groupId, noop)).then((answer) => setLooks(answer || []));
  }, [dispatch, groupId]);

  useTimeout(isSwitching, SWITCH_TIME, () => {
    setTurn((now) => now + 1);
    setIsSwitching(false);
  });

  if (!looks || isSwitching) return <OstrelPlaceHolder fromTemplate="prods_mini" />;
  // The turn only grows, and the remainder wraps it: with 3 looks, turn 4 shows index 1. With no
  // looks the remainder is NaN, the lookup gives undefined, and the next line returns null.
  const products = looks[turn % looks.length]?.products;
  if (!products?.length) return null;
  return (
    <>
      <BlockHeading title="labels.shop_the_look">
        {looks.length > 1 && (
          <OstrelLink noPad title="actions.see_other_sets" onPress={() => setIsSwitching(true)} />
        )}
      </BlockHeading>
      <ProductRow products={products} double={products.length < 3} />
    </>
  );
}
