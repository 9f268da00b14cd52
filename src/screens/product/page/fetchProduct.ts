import type { FullProduct } from '@/api/records/productPage';
import { constants } from '@/config/constants';
import type { ProductReference } from '@/navigation/params/product';
import { prodsActions } from '@/store/prods/actions';
import type { AppThunk } from '@/store/thunk';
import { throws } from '@/utils/async/callbacks';

/** Pre-owned and outside-brand products have one variant, whose id follows from the group's. */
export function variantIdOf({ towar_id, id, is_lv, is_sh }: ProductReference) {
  const { LV, PSR, PSR_TGID } = constants.SPECIAL_ID_PREFIXES;
  if (towar_id || !id) return towar_id;
  if (is_sh) return String(id).replace(PSR_TGID, PSR);
  return is_lv ? `${LV}${id}` : undefined;
}

/** Rejects when there is no such product, or it has no sizes. */
export function fetchProduct(record: ProductReference): AppThunk<FullProduct> {
  return async (dispatch) => {
    const { id, towar_id, ean } = record;
    const product = await dispatch(
      ean && !id && !towar_id
        ? prodsActions.getProductByEan(ean, throws)
        : prodsActions.getProduct(id, variantIdOf(record), throws),
    );
    if (!product.sizes?.length) throw 'api.error.404';
    return product;
  };
}
