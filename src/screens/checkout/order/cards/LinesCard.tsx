/*
 * Lists what is being ordered and, when the order has new products, the promo codes below. The
 * lines come from the order's state and from its further items, and the checkout's line actions
 * are handed to each row. A notice follows the card's title when the order reports the matching
 * promo code.
 */
import { View } from 'react-native';
import { CommonNotification } from '@/components/brand/notices/CommonNotification';
import { OrderCard } from '@/components/order/card/OrderCard';
import { CartItem } from '@/components/order/cart-row/CartItem';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { sameId } from '@/utils/data/ids';
import { CardHeading } from './CardHeading';
import { PromoCodes } from './PromoCodes';
import type { SectionProps } from './types';

const NewCustomerNotice = () => (
  <View style={css.custom.padh_em}>
    <CommonNotification
      closeForSession
      type="info"
      title="cart.notification.sale_desc.title"
      subtitle="cart.notification.sale_desc.subtitle"
      linkName="cart.notification.sale_desc.link_name"
      linkUrl="website_modal"
      linkParams={{ slug: 'rules_promo' }}
      bg={palette.white}
    />
  </View>
);

export function LinesCard({ order, checkout }: SectionProps) {
  const { order_cart, order_cart_counts, quote } = order.state;
  // A new array leaves the cart in the state untouched, and the last row is judged by the length
  // of both lists together.
  const lines = [...order_cart, ...order.getWkuItems()];

  // A line's match among the quote's discounted items is spread after the line, so its fields win.
  // With no quote or no match, undefined is spread, which adds nothing.
  return (
    <OrderCard
      label="order.labels.order_details"
      afterTitleContent={order.getPromocode10Perc() && <NewCustomerNotice />}
      content={
        <>
          <CardHeading title="order.labels.selected_prods" />
          {lines.map((line, index) => (
            <CartItem
              key={line.towar_id}
              data={{
                ...line,
                ...quote?.discounted_items.find(({ towar_id }) => sameId(towar_id, line.towar_id)),
              }}
              available
              orderItem
              withoutBuyAction
              lastItem={index === lines.length - 1}
              cartCounts={order_cart_counts}
              {...checkout.lines}
            />
          ))}
          {order.hasNewProducts() && <PromoCodes order={order} checkout={checkout} />}
        </>
      }
    />
  );
}
