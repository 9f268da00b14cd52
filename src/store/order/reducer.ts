/*
 * Folds order actions into one slice, which holds the loaded history beside the lists used at
 * checkout. `withPage` and `withOrder` build the history: both read the held list through
 * `listItems`, and neither changes the old state. Logging out or changing the app language brings
 * back the initial state.
 */
import { uniqBy } from 'es-toolkit';
import type { OrderRecord } from '@/api/records/order';
import type { Payloads, StoreAction } from '@/store/action';
import { ORDER, PREFERENCES, USER, USER_ADDRESS } from '@/store/actionTypes';
import { listItems, markEmpty } from '@/utils/data/emptyList';
import { sameId } from '@/utils/data/ids';
import { isNumeric } from '@/utils/data/typeTests';
import { initialOrder, type OrderState } from './state';

function withPage(state: OrderState, { orders, count, sort_order }: Payloads[typeof ORDER.LIST]): OrderState {
  // A page past the end is empty too; only the count tells that the history itself is.
  const isEmptyHistory = orders.length === 0 && !count;
  // Pages add up only while the sort order stays the same. With orders 1 and 2 held, a page of 2
  // and 3 gives 1, 2, 3 under the same sort, but just 2, 3 under another.
  const kept = state.orders_sort === sort_order && !isEmptyHistory ? listItems(state.orders) : [];
  // The first of two equal ids wins, so an order already held keeps its held record.
  const all = uniqBy([...kept, ...orders], ({ id }) => String(id));
  return { ...state, orders: markEmpty(all), orders_count: count ?? null, orders_sort: sort_order };
}

function withOrder(state: OrderState, order: OrderRecord): OrderState {
  if (!isNumeric(order.id)) return state;
  const held = listItems(state.orders);
  // A known order is replaced where it stands, and a new one goes to the front; `orders_count`
  // stays as it was.
  const known = held.find(({ id }) => sameId(id, order.id));
  return {
    ...state,
    orders: known ? held.map((other) => (other === known ? order : other)) : [order, ...held],
  };
}

export function orderReducer(state = initialOrder, { type, payload }: StoreAction): OrderState {
  switch (type) {
    case ORDER.LIST:
      return withPage(state, payload);
    case ORDER.GET:
      return withOrder(state, payload);
    case ORDER.RESET:
      return { ...state, orders: [], orders_count: null, orders_sort: 0 };
    case ORDER.CREATE:
      return { ...state, orders: [] };
    case ORDER.DELIVERY_TYPES:
      return { ...state, delivery_types: payload };
    case ORDER.PAYMENT_METHODS:
      return { ...state, payment_methods: payload };
    case USER_ADDRESS.DEFAULT:
      return { ...state, payment_methods: {} };
    case ORDER.PROMO_CODES:
      return { ...state, promo_codes: payload };
    case ORDER.SHOPS:
      return { ...state, shops: payload };
    case ORDER.RETURN_REASONS:
      return { ...state, return_reasons: payload.reasons };
    case ORDER.FOUNDATIONS:
      return { ...state, foundations: payload.foundations };
    case USER.LOGOUT:
    case PREFERENCES.APP_LANG:
      return initialOrder;
    default:
      return state;
  }
}
