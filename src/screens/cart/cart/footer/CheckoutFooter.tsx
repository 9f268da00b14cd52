/*
 * Shows the price lines of a tab that is not being edited, and the button that orders everything
 * in it. Duties and gift cards join only the final amount; the free delivery hint works with
 * `summary` as it was passed in.
 */
import type { Cart } from '@/screens/cart/cart/useCart';
import { addMoney } from '@/utils/numbers/money';
import {
  CartFooterDutiesInfo,
  CartFooterSummaryLine,
  FreeDelivery,
  type Sums,
  TOTAL_TEXT,
} from './footerLines';
import { OrderButton } from './OrderButton';

export function CheckoutFooter({ cart, ...sums }: Sums & { cart: Cart }) {
  const { dutiesAmount, content } = cart;
  const giftCards = cart.tab === 'available' ? content.wkuItems.map(({ price }) => price) : [];
  // A cart of gift cards alone has no parcel, so the hint stays away.
  const hasParcel = cart.tab === 'psr' || content.availableCart.length > 0;
  return (
    <>
      {hasParcel && <FreeDelivery {...sums} threshold={cart.lists.freeDelivery} />}
      <CartFooterDutiesInfo {...sums} dutiesAmount={dutiesAmount} />
      <CartFooterSummaryLine
        label="cart.to_pay"
        amount={addMoney(sums.summary, dutiesAmount, ...giftCards)}
        currency={sums.currency}
        textProps={TOTAL_TEXT}
      />
      <OrderButton cart={cart} title="cart.go" />
    </>
  );
}
