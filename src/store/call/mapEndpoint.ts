import type { EndpointKey, KeyBeforeId } from '@/api/endpoints/table';

const ENDPOINTS = {
  sizes: 'size:get',
  colors: 'color:get',
  discounts: 'discount:get',
  seasons: 'season:get',
  sort_orders: 'sortOrder:get',
  products_results_info: 'productResultsSummary:get',

  // `store/lists/defineActions.ts` puts these names together from the list's.
  add_to_cart: 'cart:post',
  get_cart: 'cart:get',
  get_cart_if_changed: 'cartIfChanged:get',
  remove_from_cart: 'cart:delete',
  cart_set_product_count: 'cart:post',
  replace_cart_item: 'cart:put',
  empty_cart: 'cart:delete',
  add_to_favs: 'favProduct:post',
  get_favs: 'favProductNew:get',
  get_favs_if_changed: 'favProductIfChangedNew:get',
  remove_from_favs: 'favProduct:delete',
  replace_favs_item: 'favProduct:put',
  empty_favs: 'favProduct:delete',
} satisfies Record<string, EndpointKey | KeyBeforeId>;

export type Operation = keyof typeof ENDPOINTS;

const isOperation = (name: string): name is Operation => Object.hasOwn(ENDPOINTS, name);

/** The endpoint key of an operation or a source of filter values; any other name is a key already. */
export const mapEndpoint = (name: string) => (isOperation(name) ? ENDPOINTS[name] : name);
