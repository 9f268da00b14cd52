/*
 * Joins an order item's row to the actions that can be taken on it. One set of actions is built
 * from the props on each render; it serves both the count button of the row and the swipe buttons
 * that a parent fetches through the ref.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { createItemActions, getActions, type ItemHandlers } from './ItemActions';
import { OrderItemRow } from './OrderItemRow';
import type { ItemProduct, OrderItemRowProps } from './types';

export type OrderItemHandle = { getActions(): ReturnType<typeof getActions> };

export type OrderItemProps<Product extends ItemProduct = ItemProduct> = OrderItemRowProps<Product> &
  ItemHandlers & { ref?: Ref<OrderItemHandle> };

/** An item's row with its actions. A screen that wraps it in a swipeable row takes them from the handle. */
export function OrderItem<Product extends ItemProduct>({ ref, ...props }: OrderItemProps<Product>) {
  const { prod } = props;
  // Set by the actions and combined with the caller's own flag, so either of them covers the row.
  const [loading, setLoading] = useState(false);
  const actions = createItemActions({ ...props, actionPrefix: 'cart', setLoading });
  // Without a dependency list the handle is renewed after each render, so a parent that calls it
  // gets the current product and handlers.
  useImperativeHandle(ref, () => ({ getActions: () => getActions(actions, prod) }));

  return (
    <OrderItemRow
      {...props}
      loading={loading || props.loading}
      onChangeCountPress={() => prod && actions.count.onPress(prod)}
    />
  );
}
