import { mapValues } from 'es-toolkit';
import type { ProductFilters } from '@/api/records/filters';
import type { LinkParams } from '@/links/grammar/read';
import { NavigationService } from '@/navigation/NavigationService';
import type { QueuedNavResult } from '@/navigation/types';
import { asArray } from '@/utils/conversions';
import { nextID } from '@/utils/tokens';
import { textOf } from './outsideParams';
import {
  getRouteAndParamsFromShortPageName,
  getRouteFromShortPageName,
  navToPsrScreen,
  openPaymentStatus,
  openStoryLink,
} from './shortPages';

type Opener = (params: LinkParams, type: string) => QueuedNavResult;

const CLUB_LANDING_SLUG = 'ostrel-club-info';
const LIST_FILTERS = [
  'designers',
  'designers_slug',
  'categories',
  'categories_slug',
  'sizes',
  'colors',
  'seasons',
  'discounts',
];

const open = (route: string, params?: LinkParams) => NavigationService.navigateByNameWhenReady(route, params);

/** A link writes a list of one as a plain text, and a text with a comma as a list. */
function toFilters(params: LinkParams): ProductFilters {
  const filters: LinkParams = mapValues(params, (value, name) => {
    if (value === null) return undefined;
    if (LIST_FILTERS.includes(name)) return asArray(value);
    return Array.isArray(value) && (name === 'q' || name === 'title') ? value.join(',') : value;
  });
  return filters;
}

const withSlug =
  (openSlug: (slug: string) => QueuedNavResult): Opener =>
  (params) => {
    const slug = textOf(params.slug);
    return slug ? openSlug(slug) : false;
  };

const openProduct: Opener = ({ id, product_id, towar_id, is_lv, is_sh }) => {
  const groupId = textOf(id) ?? textOf(product_id);
  const product = { id: groupId, product_id: groupId, towar_id: textOf(towar_id), is_lv, is_sh };
  return product.id || product.towar_id ? NavigationService.productShow(product) : false;
};

const openShortPage: Opener = (params, type) => open(...getRouteAndParamsFromShortPageName(type, params));
const openShop: Opener = (params, type) =>
  open('shop', { ...params, isSale: type === 'sale', isNew: type === 'new' });
const openSameName: Opener = (params, type) => open(getRouteFromShortPageName(type), params);

/** What each type of an "ostrel://open/" link opens. */
const OPENERS: Record<string, Opener> = {
  products: (params) => NavigationService.productList(toFilters(params), true),
  product: openProduct,
  product_lv: openProduct,
  product_sh: openProduct,
  designer({ designer_id, id, category_id }) {
    const designerId = textOf(designer_id) ?? textOf(id);
    return designerId ? NavigationService.designerShow(designerId, textOf(category_id)) : false;
  },
  site: withSlug((slug) => open('website_modal', { slug })),
  restore_pass: () => open('restore_pass/user'),
  reset_pass: (params) => open('reset_pass', params),
  country: () => open('region'),
  streetwear: openShortPage,
  order: openShortPage,
  landing: withSlug((slug) => open('lp_old', { slug })),
  landing_new: withSlug((slug) => (slug === CLUB_LANDING_SLUG ? open('oc_lp') : open('landing', { slug }))),
  custom_url: withSlug((slug) => NavigationService.productList({ custom_url_slug: slug }, true)),
  payment_status: openPaymentStatus,
  shop: openShop,
  sale: openShop,
  new: openShop,
  // The fresh id keeps two such links from counting as a repeat.
  designers: (params) =>
    open(params.is_sale ? 'sale_designers_list' : 'designers', { ...params, navId: nextID() }),
  cart: openSameName,
  favs: openSameName,
  faq: openSameName,
  user: openSameName,
  notifications: openSameName,
  wku: openSameName,
  home: () =>
    NavigationService.executeWhenReady(() => {
      NavigationService.home();
      return true;
    }),
  story: openStoryLink,
  psr: navToPsrScreen,
};

/** Absent for a type without a screen, such as the blog, which then shows as a web page. */
export function openLinkType(type: string, params: LinkParams): QueuedNavResult {
  return Object.hasOwn(OPENERS, type) ? OPENERS[type]?.(params, type) : undefined;
}
