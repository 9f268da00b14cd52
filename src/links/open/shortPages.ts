/*
 * Chooses the screen and its parameters for link types whose target depends on what the link
 * carries, such as orders, streetwear pages, stories and resale pages. The choice either goes
 * straight to openRoute or is returned as a route with parameters for the caller to pass there.
 */
import { intersection } from 'es-toolkit';
import { constants } from '@/config/constants';
import { isDecimalText, type LinkParams } from '@/links/grammar/read';
import { asArray, recordOf, textOf } from '@/utils/data/conversions';
import { isRecord } from '@/utils/data/typeTests';
import { openRoute } from './openRoute';

const NO_ROUTE = '-';

const SHORT_PAGE_ROUTES = new Map([
  ['shop', 'product_categories'],
  ['sale', 'product_categories_sale'],
  ['new', 'product_categories_new'],
]);

/** Other names, such as a campaign's, do not change what a link opens. */
const SHORT_PAGE_PARAMS = ['id', 'return', 'signup', 'slug', 'with_items'];
const STORY_PARAMS = ['category', 'id', 'index', 'slug'];

export const getRouteFromShortPageName = (name: string) => SHORT_PAGE_ROUTES.get(name) ?? name;

/** Either a list of cart lines, or one record from variant id to count. */
function directItems(withItems: unknown) {
  // Both "[123>>2,456>>-1]" and a list of records reach one shape here. The first becomes a line
  // for 123 and one for 456, whose count of -1 is then dropped, as are zeros, fractions and lines
  // without an id. Unless the first record has a towar_id, the records after it are ignored.
  const records = asArray(withItems).filter(isRecord);
  const [first = {}] = records;
  const lines =
    'towar_id' in first ? records : Object.entries(first).map(([towar_id, count]) => ({ towar_id, count }));
  return lines
    .map(({ towar_id, count }) => ({ towar_id: textOf(towar_id), count: Number(count) }))
    .filter(({ towar_id, count }) => towar_id && Number.isInteger(count) && count > 0);
}

/** For the link types whose screen depends on which parameters they carry. */
export function getRouteAndParamsFromShortPageName(
  name: string,
  params: LinkParams,
): [route: string, params?: LinkParams] {
  // The known names are joined by commas in the order of SHORT_PAGE_PARAMS, whatever their order
  // in the link. An order with an id and a utm_source gives "order/id"; with both id and return it
  // gives "order/id,return", which matches no case.
  const key = `${name}/${intersection(SHORT_PAGE_PARAMS, Object.keys(params))}`;
  if (key === 'streetwear/signup') {
    return ['streetwear_club_lottery', { [isDecimalText(params.signup) ? 'id' : 'slug']: params.signup }];
  }
  if (key === 'streetwear/slug') return ['streetwear_club_designer', { slug: params.slug }];
  if (key === 'order/id') return ['order_details', { order_id: params.id }];
  if (key === 'order/return') return ['order_refund', { order_id: params.return }];
  if (key === 'payment_status/id') return ['payment_status', { order: params }];
  if (name.startsWith('streetwear')) return ['streetwear_club'];

  const counts = key.startsWith('order/with_items') ? directItems(params.with_items) : [];
  return counts.length
    ? ['order', { direct_cart_items: counts, params: { counts } }]
    : [NO_ROUTE, { ...params }];
}

function storyQuery(params: LinkParams): LinkParams {
  const isCategory = (name?: string) =>
    name !== undefined && Object.hasOwn(constants.SHOP_CATEGORY_IDS, name.toUpperCase());
  const [name = '', ...others] = Object.keys(params).filter(
    (given) => isCategory(given) || STORY_PARAMS.includes(given),
  );
  // Two known names, such as category and index, already form a full query. A single one may be a
  // shorthand: "men:3" becomes category "men" with index 3.
  if (others.length > 0) return params;
  if (isCategory(textOf(params.slug))) return { category: params.slug };
  return isCategory(name) ? { category: name, index: Number(params[name]) } : params;
}

export function openStoryLink(params: LinkParams) {
  const query = storyQuery(params);
  // An index that is missing, zero or not a number becomes 1 once a category is given.
  const first = query.category && !Number(query.index) ? { index: 1 } : {};
  return openRoute('story', { fetch_params: { ...query, ...first } });
}

export function navToPsrScreen({ page, slug, ...params }: LinkParams) {
  return openRoute(`psr_${textOf(page) ?? textOf(slug)}`, params);
}

/** A link names the order and hints at the outcome; everything else the screen asks the server. */
export function openPaymentStatus({ id, order, resultCode }: LinkParams) {
  const status = resultCode === 'authorised' ? 'success' : 'in_progress';
  return openRoute('payment_status', { order: { id: id || recordOf(order).id }, status });
}
