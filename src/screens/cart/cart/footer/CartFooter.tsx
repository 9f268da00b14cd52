import { Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { calculateSummary } from '@/components/order/helper/calculateSummary';
import { getGiftPrice, listOf } from '@/screens/cart/cart/cartRules';
import type { Cart } from '@/screens/cart/cart/useCart';
import { useAppSelector } from '@/store/hooks';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { includesId } from '@/utils/data/ids';
import { addMoney } from '@/utils/numbers/money';
import { CheckoutFooter } from './CheckoutFooter';
import { EditingFooter } from './EditingFooter';

/** The keyboard can count as shown after its field is gone, and no tap could close it then. */
const isTyping = () => Keyboard.isVisible() && Boolean(TextInput.State.currentlyFocusedInput());

/** The amount to pay and the way to checkout, or while editing the tools for the selection. */
export function CartFooter({ cart }: { cart: Cart }) {
  const { tab, editing, selectedItems } = cart;
  const giftPrice = useAppSelector((state) =>
    tab === 'psr' ? 0 : getGiftPrice(state.cart, cart.cartSummary),
  );
  if (tab === 'unavailable' && !editing) return null;

  const { products, counts } = listOf(cart.content, tab);
  const counted = editing ? products.filter(({ towar_id }) => includesId(selectedItems, towar_id)) : products;
  const sums = {
    summary: addMoney(calculateSummary(counted, counts), giftPrice),
    currency: products[0]?.currency,
  };

  return (
    // A typed count is taken once its field is left, so the first tap only closes the keyboard, as on the list.
    <View
      style={styles.footer}
      onStartShouldSetResponderCapture={isTyping}
      onResponderRelease={Keyboard.dismiss}
    >
      {editing ? (
        <EditingFooter cart={cart} selected={counted} {...sums} />
      ) : (
        <CheckoutFooter cart={cart} {...sums} />
      )}
    </View>
  );
}

const { shadow, checkout } = css.cartV2.footer;
const styles = StyleSheet.create({ footer: { ...checkout.wrapper, ...shadow, gap: em(0.75) } });
