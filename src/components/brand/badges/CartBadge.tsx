import { canBuyWku } from '@/components/order/cart-lines/giftCardLines';
import { useAppSelector } from '@/store/hooks';
import { selectCountryId } from '@/store/main/selectors';
import { HeaderBadge } from './HeaderBadge';

/** Counts lines, not pieces: those of the cart, of the pre-owned cart, and the gift cards. */
export function CartBadge() {
  const hasGiftCards = useAppSelector((state) => canBuyWku(selectCountryId(state)));
  const lines = useAppSelector(({ cart, psr }) => cart.items.length + psr.cart.items.length);
  const giftCards = useAppSelector(({ wku }) => wku.cards_in_cart.length);
  return <HeaderBadge value={lines + (hasGiftCards ? giftCards : 0)} />;
}
