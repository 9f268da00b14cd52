import type { RootState } from '@/store/rootReducer';
import { type Id, sameId } from '@/utils/data/ids';

/** Looks in the shop's cart and in the pre-owned one. */
export const selectIsInCart = ({ cart, psr }: RootState, towarId: Id) =>
  [cart.items, psr.cart.items].some((lines) => lines.some((line) => sameId(line.towar_id, towarId)));
