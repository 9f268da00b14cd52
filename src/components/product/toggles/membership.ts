import type { SelectorProduct } from '@/components/modals/productSelectorTypes';
import { selectIsInCart } from '@/store/cart/selectors';
import { selectIsFav } from '@/store/favs/selectors';
import type { RootState } from '@/store/rootReducer';
import type { Id } from '@/utils/data/ids';

type Variants = Pick<SelectorProduct, 'towar_id' | 'sizes' | 'colors'>;

const idsOf = (variants: readonly { id: Id }[] = []) => variants.map(({ id }) => id);

/** The variant ids of the product's sizes and colours. */
export const variantIdsOf = ({ sizes, colors }: Variants): Id[] => [...idsOf(sizes), ...idsOf(colors)];

/** Any size or colour counts, in either cart. */
export const selectProductInCart = (state: RootState, prod?: Variants | null) =>
  prod ? [prod.towar_id, ...variantIdsOf(prod)].some((id) => id && selectIsInCart(state, id)) : false;

/** Any size counts, but another colour does not. */
export const selectProductInFavs = (state: RootState, prod?: Variants | null) =>
  prod ? [prod.towar_id, ...idsOf(prod.sizes)].some((id) => id && selectIsFav(state, id)) : false;
