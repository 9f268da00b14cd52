/*
 * Builds the tab of lines that can be bought. Notices worked out from the cart's content and the
 * store's promo codes go above the rows as `topContent`, while gift wrapping and the infographics
 * follow the rows as children. `CommonCart` supplies the rows and the scrolling, so this code
 * decides just what surrounds them.
 */
import { StyleSheet } from 'react-native';
import {
  CommonNotification,
  type CommonNotificationProps,
} from '@/components/brand/notices/CommonNotification';
import { GiftView } from '@/components/order/gift-wrap/GiftView';
import { hasPromocodeForNewUser } from '@/screens/cart/cart/cartRules';
import type { Cart } from '@/screens/cart/cart/useCart';
import { useAppSelector } from '@/store/hooks';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { CommonCart } from './CommonCart';
import { Infographics } from './Infographics';

function Notice({
  name,
  ...props
}: CommonNotificationProps & { name: 'soldout' | 'premiere' | 'sale_desc' }) {
  // The caller's props are spread last, so they win over the defaults: the "sale_desc" notice
  // passes `type="info"` and is not drawn as an error.
  return (
    <CommonNotification
      closeForSession
      type="error"
      title={`cart.notification.${name}.title`}
      subtitle={`cart.notification.${name}.subtitle`}
      bg={palette.white}
      style={styles.spaced}
      {...props}
    />
  );
}

/** What can be bought now, between the cart's notices and the shop's services. */
export function AvailableCart({ cart }: { cart: Cart }) {
  const { availableCart, unavailableCart } = cart.content;
  const isNewUser = useAppSelector(({ order }) => hasPromocodeForNewUser(order.promo_codes));
  // Undefined when nothing is available. It then hides both blocks below the rows, and otherwise
  // lends its currency to the gift wrapping.
  const [first] = availableCart;

  // The sold-out notice depends on the unavailable lines although it stands over the available
  // ones. A single available line with a `premiere_date` is enough for the premiere notice.
  const notices = (
    <>
      {unavailableCart.length > 0 && <Notice name="soldout" />}
      {availableCart.some(({ premiere_date }) => premiere_date) && <Notice name="premiere" />}
      {isNewUser && (
        <Notice
          name="sale_desc"
          type="info"
          linkName="cart.notification.sale_desc.link_name"
          linkUrl="website_modal"
          linkParams={{ slug: 'rules_promo' }}
        />
      )}
    </>
  );

  return (
    <CommonCart cart={cart} tab="available" topContent={notices}>
      {first && (
        <GiftView
          editing={cart.editing}
          cartSummary={cart.cartSummary}
          currency={first.currency}
          style={styles.spaced}
        />
      )}
      {first && <Infographics />}
    </CommonCart>
  );
}

const styles = StyleSheet.create({ spaced: { marginBottom: em(1) } });
