import { useAppSelector } from '@/store/hooks';
import { HeaderBadge } from './HeaderBadge';

/** Counts lines, not pieces: those of the cart, of the pre-owned cart, and the gift cards. */
export function CartBadge() {
  const lines = useAppSelector(
    ({ cart, psr, wku }) => cart.items.length + psr.cart.items.length + wku.cards_in_cart.length,
  );
  return <HeaderBadge value={lines} />;
}
