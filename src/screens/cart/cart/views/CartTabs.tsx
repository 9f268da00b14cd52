/*
 * Chooses how the cart's lists are laid out, from the kinds of line that `kindsOf` finds.
 * `CartTabs` adds the outer tabs when there are pre-owned lines, and `NewCart` fills the first of
 * them, or the whole screen, with an inner switch, a single list or the empty state. The chosen
 * tabs live in `cart` as `mainIndex` and `index`, and both are changed through `cart.changeTab`.
 */
import { StyleSheet, View } from 'react-native';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { type TabRoute, TabView } from '@/components/brand/tab-view/TabView';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { NavigationService } from '@/navigation/NavigationService';
import { kindsOf } from '@/screens/cart/cart/cartRules';
import type { Cart } from '@/screens/cart/cart/useCart';
import { centered } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, vw } from '@/styles/units';
import { AvailableCart } from './AvailableCart';
import { CommonCart } from './CommonCart';

/**
 * The order matters: `mainIndex` 0 is the new cart and 1 the pre-owned one, and `CartTabs` lists
 * its scenes in the same order.
 */
const MAIN_ROUTES: TabRoute[] = [
  { key: 'cart_new', title: 'cart.tab_bar.cart_new' },
  { key: 'cart_pre_owned', title: 'cart.tab_bar.cart_pre_owned', textProps: { color: palette.success } },
];

/**
 * Position 1 must stay the unavailable tab, because `NewCart` puts the count badge there by
 * position and not by key.
 */
const ROUTES: TabRoute[] = [
  { key: 'cart_available', title: 'cart.tab_bar.available' },
  { key: 'cart_unavailable', title: 'cart.tab_bar.unavailable' },
];

function CountBadge({ count }: { count: number }) {
  return (
    <View style={styles.badge}>
      <OstrelTextTranslated p5 pad0 bold color={palette.white}>
        {count}
      </OstrelTextTranslated>
    </View>
  );
}

function NewCart({ cart }: { cart: Cart }) {
  const has = kindsOf(cart.content);
  const available = <AvailableCart key="available" cart={cart} />;
  const unavailable = <CommonCart key="unavailable" cart={cart} tab="unavailable" />;

  // The switch is needed only when both kinds are present. With 3 available and 2 unavailable
  // lines it appears with a badge of 2 on the second tab; with 3 and 0 the available list stands
  // alone.
  if (has.available && has.unavailable) {
    return (
      <TabView
        bold
        skin="switch_darker"
        bg={palette.ultra_light2}
        tabBarContainerStyle={styles.switch}
        routes={ROUTES}
        index={cart.index}
        setIndex={(index) => cart.changeTab({ index })}
        renderBadge={(place) => place === 1 && <CountBadge count={cart.content.unavailableCart.length} />}
        renderScene={() => [available, unavailable]}
      />
    );
  }
  if (has.available) return available;
  if (has.unavailable) return unavailable;
  // Also reached when the cart holds nothing but pre-owned lines: the outer tabs are then shown,
  // and the first of them has this empty state.
  return <WholeScreenInformator infoName="empty_cart" onButtonPress={NavigationService.navToShop} />;
}

/** The cart's lists, under as many tabs as its content needs. */
export function CartTabs({ cart }: { cart: Cart }) {
  // The key is there because the element may become one of the scenes in the array below.
  const newCart = <NewCart key="new" cart={cart} />;
  if (!kindsOf(cart.content).psr) return newCart;
  return (
    <TabView
      upper
      bold
      routes={MAIN_ROUTES}
      index={cart.mainIndex}
      setIndex={(mainIndex) => cart.changeTab({ mainIndex })}
      renderScene={() => [newCart, <CommonCart key="psr" cart={cart} tab="psr" />]}
    />
  );
}

/**
 * The badge's radius is half its height and its least width equals that height, so a short count
 * sits in a circle and a longer one widens it into a pill.
 */
const styles = StyleSheet.create({
  switch: { width: vw() - em(2), marginTop: em(1), marginHorizontal: em(1) },
  badge: {
    ...centered,
    minWidth: em(1.5),
    height: em(1.5),
    marginLeft: em(0.5),
    paddingHorizontal: em(0.3),
    borderRadius: em(0.75),
    backgroundColor: palette.sale,
  },
});
