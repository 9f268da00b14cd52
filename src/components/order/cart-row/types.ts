import type { StyleProp, ViewStyle } from 'react-native';
import type { CartLine, CartProduct } from '@/api/records/cart';
import type { CartHost } from '@/components/order/cart-lines/types';
import type { Id } from '@/utils/data/ids';

export type CartItemProps = CartHost & {
  data: CartProduct;
  /** The line can be bought now. */
  available: boolean;
  cartCounts: readonly CartLine[];
  editing?: boolean;
  navigateToOrder?: (ids: Id[]) => unknown;
  switchSelected?: (id: Id) => void;
  /** After the line has got another variant. */
  refresh?: (oldId: Id, newId: Id) => unknown;
  /** The row stands in an order, which hears of changes through the next two. */
  orderItem?: boolean;
  changeCount?: (item: CartProduct, count: number) => unknown;
  removeFromOrder?: (lines: CartLine[]) => unknown;
  /** In an order: no divider below. */
  lastItem?: boolean;
  /** No long press and no options button. */
  withoutActions?: boolean;
  withoutNotifications?: boolean;
  withoutBuyAction?: boolean;
  /** No notices, no count and no press. */
  asFavItem?: boolean;
  style?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
  flex?: number;
  /** The room above and below the picture. */
  extraHeight?: number;
};
