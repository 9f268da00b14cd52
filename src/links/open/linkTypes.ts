import type { LinkParams } from '@/links/grammar/read';
import { LINKED_ROUTES } from '@/links/params/linkedRoutes';
import { id as readId, whole } from '@/links/params/readers';
import { NavigationService } from '@/navigation/NavigationService';
import type { QueuedNavResult } from '@/navigation/types';
import { nextID } from '@/utils/secrets/tokens';
import { openRoute } from './openRoute';
import {
  getRouteAndParamsFromShortPageName,
  getRouteFromShortPageName,
  navToPsrScreen,
  openPaymentStatus,
  openStoryLink,
} from './shortPages';

type Opener = (params: LinkParams, type: string) => QueuedNavResult;

const CLUB_LANDING_SLUG = 'ostrel-club-info';

const openList = (filters: LinkParams) => openRoute('product_list', { filters, force_reload: true });

/**
 * The route's own reader goes over the ids before the call. It sees one id under both names, and a
 * product needs at least that or a towar_id; otherwise the link is refused with false.
 */
const openProduct: Opener = ({ id, product_id, towar_id, is_lv, is_sh }) => {
  const groupId = id || product_id;
  const { prod } =
    LINKED_ROUTES.product_show({ prod: { id: groupId, product_id: groupId, towar_id, is_lv, is_sh } }) ?? {};
  return prod?.id || prod?.towar_id ? NavigationService.productShow(prod) : false;
};

const openShortPage: Opener = (params, type) =>
  openRoute(...getRouteAndParamsFromShortPageName(type, params));
/**
 * One route serves three types, told apart by the two flags, so "sale" sets isSale to true and
 * isNew to false.
 */
const openShop: Opener = (params, type) =>
  openRoute('shop', { ...params, isSale: type === 'sale', isNew: type === 'new' });
const openSameName: Opener = (params, type) => openRoute(getRouteFromShortPageName(type), params);

/** What each type of an "ostrel://open/" link opens. */
const OPENERS: Record<string, Opener> = {
  products: openList,
  product: openProduct,
  product_lv: openProduct,
  product_sh: openProduct,
  designer({ designer_id, id, category_id }) {
    const designerId = whole(designer_id || id);
    return designerId ? NavigationService.designerShow(designerId, whole(category_id)) : false;
  },
  site: (params) => openRoute('website_modal', params),
  restore_pass: () => openRoute('restore_pass'),
  reset_pass: (params) => openRoute('reset_pass', params),
  country: () => openRoute('region'),
  streetwear: openShortPage,
  order: openShortPage,
  landing: (params) => openRoute('lp_old', params),
  landing_new: (params) => openRoute(params.slug === CLUB_LANDING_SLUG ? 'oc_lp' : 'landing', params),
  custom_url: ({ slug }) => readId(slug) !== undefined && openList({ custom_url_slug: slug }),
  payment_status: openPaymentStatus,
  shop: openShop,
  sale: openShop,
  new: openShop,
  // The fresh id keeps two such links from counting as a repeat.
  designers: (params) =>
    openRoute(params.is_sale ? 'sale_designers_list' : 'designers', { ...params, navId: nextID() }),
  cart: openSameName,
  favs: openSameName,
  faq: openSameName,
  user: openSameName,
  notifications: openSameName,
  wku: openSameName,
  home: () =>
    NavigationService.executeWhenReady(() => {
      // The result is true whatever home itself returns, so the link counts as opened.
      NavigationService.home();
      return true;
    }),
  story: openStoryLink,
  psr: navToPsrScreen,
};

/** Absent for a type without a screen, such as the blog, which then shows as a web page. */
export function openLinkType(type: string, params: LinkParams): QueuedNavResult {
  // Only own names count; without this check, a type of "constructor" would find the function that
  // plain objects inherit.
  return Object.hasOwn(OPENERS, type) ? OPENERS[type]?.(params, type) : undefined;
}
