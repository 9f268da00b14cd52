import type { RootState } from '@/store/rootReducer';
import { type Id, includesId } from '@/utils/data/ids';

/** Looks in the shop's favourites and in the pre-owned ones. */
export const selectIsFav = ({ favs, psr }: RootState, towarId: Id) =>
  includesId(favs.items, towarId) || includesId(psr.favs.items, towarId);
