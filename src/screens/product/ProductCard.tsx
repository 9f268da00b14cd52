/*
 * Wraps an order item as a bordered card for one product, with the children as its custom content;
 * being disabled, it does not react to a press.
 */
import type { ReactElement } from 'react';
import { OrderItem } from '@/components/order/item/OrderItem';
import type { ProductReference } from '@/navigation/params/product';
import { em } from '@/styles/units';

/** Says which product a screen is about. */
export function ProductCard({ prod, children }: { prod: ProductReference; children: ReactElement }) {
  return (
    <OrderItem
      exists
      bordered
      disabled
      onPress={false}
      prod={prod}
      customContent={children}
      contentContainerStyle={{ paddingHorizontal: em(1) }}
    />
  );
}
