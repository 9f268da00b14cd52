import type { OrderRecord, PromoCode } from '@/api/records/order';
import type { WireDeliveryType, WireFoundation, WirePaymentMethods, WireShop } from '@/api/wire/checkout';
import type { WireReturnReason } from '@/api/wire/order';
import type { LoadedList } from '@/utils/data/emptyList';
import type { Id } from '@/utils/data/ids';

export type OrderState = {
  delivery_types: WireDeliveryType[];
  /** Those of the current address; empty until they are loaded. */
  payment_methods: Partial<WirePaymentMethods>;
  promo_codes: PromoCode[];
  /** An empty list until the history is loaded. */
  orders: LoadedList<OrderRecord>;
  /** How many orders the server has. */
  orders_count: number | null;
  orders_sort: Id;
  shops: WireShop[];
  return_reasons: WireReturnReason[];
  foundations: WireFoundation[];
};

export const initialOrder: OrderState = {
  delivery_types: [],
  payment_methods: {},
  promo_codes: [],
  orders: [],
  orders_count: null,
  orders_sort: 0,
  shops: [],
  return_reasons: [],
  foundations: [],
};
