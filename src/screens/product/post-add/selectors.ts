import { sumBy } from 'es-toolkit';
import type { RootState } from '@/store/rootReducer';

export const selectCartCount = ({ cart, psr }: RootState) =>
  sumBy([...cart.items, ...psr.cart.items], ({ count }) => count);

export const selectFavsCount = ({ favs, psr }: RootState) => favs.items.length + psr.favs.items.length;
