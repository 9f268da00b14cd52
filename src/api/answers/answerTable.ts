/*
 * Maps the key of an API answer to the function that rebuilds that answer for the app. The rows
 * list keys together when they share a reader, and the exported map gives every key its own entry.
 * A row takes the whole answer as a record and returns a new object; the reading of its parts is
 * left to the sibling modules. Some rows throw when a part they depend on is missing, so callers
 * must be ready for that.
 */
import { legacyHomepage } from '@/api/ports';
import { playHaptic } from '@/platform/haptics/playHaptic';
import { asArray } from '@/utils/conversions';
import type { AnyRecord } from '@/utils/typeTests';
import { loginAnswer, notificationRecords, registrationAnswer } from './account';
import { cartAnswer, favsAnswer } from './cart';
import {
  countryRecords,
  discountNames,
  mainConfig,
  namedDesigners,
  resultsSummary,
  sizeGroups,
  suggestions,
} from './catalogue';
import { marketingCart, marketingProduct } from './marketing';
import { siteOf } from './oldResponse';
import { hotelOffer, orderRecords, orderStatuses, promoCodes, singleOrder } from './orders';
import { pageAnswer, storyAnswer } from './page';
import { apiProducts, fullProduct, productGroups } from './products';
import { number, record, text } from './read';
import { psrFormValues, psrItem } from './resale';

/**
 * Takes the answer as an untyped record, so the row itself has to check or convert what it reads.
 */
type Row = (answer: AnyRecord) => object;

/** The answer with one field rebuilt. */
const rebuilding =
  (field: string, read: (value: unknown) => unknown): Row =>
  (answer) => ({ ...answer, [field]: read(answer[field]) });

/**
 * Refuses an answer whose list is absent, instead of letting it pass for an empty list. Only
 * undefined is refused here: null goes on to the reader that is called with the result.
 */
function present(value: unknown) {
  if (value === undefined) throw new TypeError('A list is missing');
  return value;
}

/**
 * Picks the entries of a list that arrived as a record with numbers for names, and leaves its
 * other fields out: { 1: b, 0: a, tm: 5 } gives [a, b], since JavaScript puts whole-number names
 * first and in ascending order.
 */
const numberedValues = (answer: AnyRecord) =>
  Object.entries(answer).flatMap(([name, value]) => (/^\d+$/.test(name) ? [value] : []));

/**
 * The place of `...answer` decides which field wins. Where it comes first, the rebuilt field
 * replaces the one in the answer; where it comes last, as for site_get and psrBalance_get, a field
 * of the same name in the answer replaces the built one. Rows without it pass on only the fields
 * they name. A key must stand in one row only, because the map would keep just the last.
 */
const ROWS: [keys: string[], row: Row][] = [
  [['authHello_post'], (answer) => ({ token: text(answer.auth_token) })],
  [['appMainConfig_get'], mainConfig],
  [['country_get'], (answer) => ({ countries: countryRecords(present(answer.countries)) })],

  [['product', 'product_get'], rebuilding('products', apiProducts)],
  [
    ['product_get_one'],
    (answer) => ({ ...answer, product: fullProduct(answer.product, answer.similar_products) }),
  ],
  [['shopTheLook_get'], rebuilding('stl', productGroups)],
  [['designer', 'designer_get'], rebuilding('designers', namedDesigners)],
  [['productResultsSummary_get'], resultsSummary],
  [['searchSuggestion_get'], (answer) => ({ suggestions: suggestions(answer) })],
  [['size', 'size_get'], rebuilding('sizes', sizeGroups)],
  [['discount', 'discount_get'], rebuilding('discounts', discountNames)],

  [
    ['cart_post', 'cart_get', 'cartIfChanged_get', 'cart_delete', 'cart_delete_one', 'cart_put_one'],
    cartAnswer,
  ],
  [
    [
      'favProduct_get',
      'favProductNew_get',
      'favProductIfChanged_get',
      'favProductIfChangedNew_get',
      'favProduct_put_one',
      'favProduct_delete',
      'favProduct_delete_one',
    ],
    favsAnswer,
  ],
  [
    ['favProduct_post'],
    (answer) => {
      // Read before the haptic plays, so an answer that makes the reader throw gives no signal of
      // success.
      const favs = favsAnswer(answer);
      playHaptic.success();
      return favs;
    },
  ],
  [
    ['favGroup_get', 'favGroup_post', 'favGroup_put_one', 'favGroup_delete_one'],
    (answer) => ({ ...answer, lists: answer.favoritesGroup }),
  ],

  [['authLogin_post'], loginAnswer],
  [['userData_post'], registrationAnswer],
  [
    ['notification_get', 'notificationReadAll_post'],
    (answer) => ({ notifications: notificationRecords(present(answer.notifications)) }),
  ],

  [
    ['order_get'],
    (answer) => ({ count: number(answer.count), orders: orderRecords(present(answer.orders)) }),
  ],
  [['order_get_one'], (answer) => ({ order: singleOrder(answer.order) })],
  [
    ['orderStatus_get_one', 'orderStatusHistory_get_one'],
    (answer) => ({ ...answer, statuses: orderStatuses(answer.order_status) }),
  ],
  [['hotelPromoCode_get'], hotelOffer],
  [['promoCode', 'promoCode_get'], rebuilding('codes', promoCodes)],

  [['homepageV2_get'], pageAnswer('V2', 'homepage')],
  [['homepageV3_get'], pageAnswer('V3', 'homepage')],
  [['landingPageV2_get'], pageAnswer('V2', 'landing_page')],
  [['landingPageV3_get'], pageAnswer('V3', 'landing_page')],
  [['homepageStory_get'], storyAnswer],
  [['landingPage_get'], (answer) => record(answer.landing_page)],
  [
    ['extraBanner_get'],
    (answer) => ({ homepage: legacyHomepage.get().geFromOldAPI(numberedValues(answer)), raw: answer }),
  ],
  [['site_get'], (answer) => ({ site: siteOf(answer), ...answer })],

  [['exponeaCart_get'], marketingCart],
  [['exponeaCartItem_get_one'], marketingProduct],

  [['psrBalance_get'], ({ amount, currency, ...answer }) => ({ balance: { amount, currency }, ...answer })],
  [['psrFormValues_get'], rebuilding('values', psrFormValues)],
  [['psrItems_get'], rebuilding('items', (items) => asArray(items ?? []).map(psrItem))],
  [['psrProduct_get_one'], (answer) => ({ product: psrItem(answer) })],
];

/** By answer key. An answer without a row passes unchanged. */
export const ANSWER_TABLE = new Map(ROWS.flatMap(([keys, row]) => keys.map((key) => [key, row] as const)));
