/*
 * Opens common places in the shop from short arguments. The product, designer, gift card and cart
 * shortcuts shape their parameters and go through navigateWhenReady, which waits for the tabs,
 * while navToShop switches the tab directly.
 */
import type { ProductFilters } from '@/api/records/filters';
import { constants } from '@/config/constants';
import { type Id, sameId } from '@/utils/data/ids';
import { Logger } from '@/utils/log/logger';
import type { ProductReference } from './params/product';
import type { RouteParams } from './params/routeParams';
import { navigateWhenReady } from './service/navigate';
import { navToTab } from './service/tabs';

/** The product as it is, or a copy on its first size in stock when its own size has sold out. */
export function getAvailableSizeProdFromProd<Product extends ProductReference>(product: Product): Product {
  const sizes = Array.isArray(product.sizes) ? product.sizes : [];
  // With towar_id 11 at stock 0, size 12 at 0 and size 13 at 4, the copy gets towar_id 13. If no
  // size matches the product's id, or none is in stock, the same object comes back.
  const chosen = sizes.find((size) => sameId(size?.id, product.towar_id));
  // A missing stock becomes NaN, which is not below 1, so the chosen size is kept.
  const inStock = chosen && Number(chosen.stock) < 1 && sizes.find((size) => Number(size?.stock) > 0);
  return inStock ? { ...product, towar_id: inStock.id } : product;
}

/** May be given straight to `onPress`: the event then stands for no filters. */
function productList(
  filters: ProductFilters | { nativeEvent: unknown } = {},
  force_reload = false,
  extra: object = {},
) {
  const isEvent = 'nativeEvent' in filters;
  if (isEvent) Logger.warn('Filters are Event instead of object');
  return navigateWhenReady('product_list', { filters: isEvent ? {} : filters, force_reload, ...extra });
}

function productShow(product: ProductReference, componentId?: string) {
  const { towar_id } = product;
  // A gift card is known by its id, either the configured one or one ending in ".wku". It opens
  // without the product.
  const isGiftCard = sameId(towar_id, constants.SPECIAL_TOWAR_IDS.WKU) || String(towar_id).endsWith('.wku');
  return isGiftCard
    ? navigateWhenReady('wku', undefined, { componentId })
    : navigateWhenReady('product_show', { prod: getAvailableSizeProdFromProd(product) }, { componentId });
}

function designerShow(designerId: Id, categoryId?: Id, extra: ProductFilters = {}) {
  // Ids are turned into numbers for the filters, so "7" becomes 7. A category of 0 is kept, since
  // just undefined means none.
  const categories = categoryId === undefined ? [] : [Number(categoryId)];
  // The extra filters are spread last and can replace the designer or the categories. The list is
  // asked to reload.
  return productList({ designers: [Number(designerId)], categories, ...extra }, true);
}

export const shortcuts = {
  productList,
  productShow,
  designerShow,
  navToCart: (params: RouteParams<'cart'> = {}) => navigateWhenReady('cart', params),
  navToShop: () => navToTab('tab.shop', true),
};
