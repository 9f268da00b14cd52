/*
 * Renders the cart's lines for one tab, with a checkbox before each line while the cart is being
 * edited. The rows keep no selection of their own: ticks read `cart.selectedItems` and change it
 * through `cart.switchSelected`, and `CartItem` receives the same cart callbacks for its own
 * actions.
 */
import { StyleSheet, View } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { CartItem } from '@/components/order/cart-row/CartItem';
import { type CartTab, listOf } from '@/screens/cart/cart/cartRules';
import type { Cart } from '@/screens/cart/cart/useCart';
import { css } from '@/styles/css';
import { centered } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { includesId } from '@/utils/data/ids';

const look = css.cartV2.scene.item;

/**
 * The tick draws what `checked` says and reports the press; it changes once the owner passes a new
 * value. The product's title serves as its label, since the box itself has no text.
 */
function Tick({ label, checked, onPress }: { label?: string; checked: boolean; onPress: () => void }) {
  return (
    <TouchableNice
      role="checkbox"
      aria-label={label}
      aria-checked={checked}
      hitSlop={em(1)}
      style={[styles.tick, { backgroundColor: checked ? palette.gr1 : palette.gr2 }]}
      onPress={onPress}
    >
      {checked && <Icon name="check" size={em(1.25)} color={palette.white} />}
    </TouchableNice>
  );
}

export function ItemsList({ cart, tab }: { cart: Cart; tab: CartTab }) {
  // Lines and counts come from one call, so both belong to the same tab.
  const { products, counts } = listOf(cart.content, tab);
  // `towar_id` is the key, so it has to be unique within a tab. `includesId` does the lookup
  // because the selection holds strings, while a product's id need not be one. Rows of the "psr"
  // tab count as available too: only "unavailable" turns that off.
  return products.map((product) => (
    <View key={product.towar_id} style={look.wrapper}>
      {cart.editing && (
        <Tick
          label={product.title}
          checked={includesId(cart.selectedItems, product.towar_id)}
          onPress={() => cart.switchSelected(product.towar_id)}
        />
      )}
      <CartItem
        data={product}
        available={tab !== 'unavailable'}
        cartCounts={counts}
        editing={cart.editing}
        withoutBuyAction={cart.hasDuties}
        switchEditing={cart.switchEditing}
        switchSelected={cart.switchSelected}
        navigateToOrder={cart.navigateToOrder}
        updateWaiting={cart.updateWaiting}
        updateSnackbar={cart.updateSnackbar}
        refresh={cart.refreshCart}
      />
    </View>
  ));
}

/**
 * `marginBottom` stands last so that neither of the spread styles can replace it.
 */
const styles = StyleSheet.create({ tick: { ...look.editingButton, ...centered, marginBottom: em(1) } });
