/*
 * Lays out one tab of the cart as a scrolling screen: `topContent`, then the rows that `ItemsList`
 * picks for `tab`, then the children. Pulling the screen down reloads the whole cart through
 * `cart.refreshCart`, not just this tab.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { CartTab } from '@/screens/cart/cart/cartRules';
import type { Cart } from '@/screens/cart/cart/useCart';
import { palette } from '@/styles/palette';
import { paddings } from '@/styles/spacing';
import { em } from '@/styles/units';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { ItemsList } from './ItemsList';

type Props = {
  cart: Cart;
  tab: CartTab;
  topContent?: ReactNode;
  scrollEnabled?: boolean;
  children?: ReactNode;
};

/** One tab of the cart. Its children follow the rows. */
export function CommonCart({ cart, tab, topContent, scrollEnabled, children }: Props) {
  // `done` is called before the reload starts, so the pull indicator never waits for the server
  // and cannot be left spinning by a reload that fails.
  function refresh(done: () => void) {
    // The screen's own loader takes over.
    done();
    cart.refreshCart();
  }

  return (
    <ScreenViewScroll
      keyboardAware
      keyboardShouldPersistTaps="never"
      bg={palette.ultra_light2}
      onBg={palette.ultra_light2}
      style={styles.content}
      scrollEnabled={scrollEnabled}
      onRefresh={refresh}
    >
      {topContent}
      <ItemsList cart={cart} tab={tab} />
      {children}
    </ScreenViewScroll>
  );
}

const styles = StyleSheet.create({ content: paddings(em(1)) });
