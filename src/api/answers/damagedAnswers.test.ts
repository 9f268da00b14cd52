/*
 * Checks that damaged API answers are either refused or stripped of what cannot be read. The main
 * test takes a sound answer from the sandbox for each listed call, spoils one place in it at a
 * time, and looks for the spoilt value in the transformed result. The tests after it feed in small
 * handmade answers, where the expected outcome is a refusal or a particular remainder.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { setUpSandbox } from '@test/sandbox';
import { mapValues } from 'es-toolkit';
import type { Endpoints } from '@/api/endpoints/table';
import type { Id } from '@/utils/data/ids';
import { type AnyRecord, isRecord } from '@/utils/data/typeTests';
import { transformAnswer } from './transformAnswer';

const sandbox = setUpSandbox();
const coat = sampleProduct('coat', 'M');
/**
 * Variant ids mapped to counts: one coat, sent by the calls that price or place an order.
 */
const cart = { [coat.variantId]: 1 };
const country = { country_id: 'PL', countryId: 'PL' };
const paging = { page: 1, perPage: 5 };

/**
 * Each row holds an endpoint key, its parameters and an id. Keys that end in `:id` need the third
 * entry, since it also becomes part of the key given to the transform. A new endpoint is covered
 * once it has a row here.
 */
const CALLS: [key: keyof Endpoints, params?: object, id?: Id][] = [
  ['country:get'],
  ['usState:get'],
  ['homepageV2:get', { category: 'women' }],
  ['homepageStory:get', { category: 'women' }],
  ['landingPageV2:get', { slug: 'inside-the-atelier' }],
  ['landingPageV2:get', { slug: 'prepaid-info' }],
  ['landingPage:get', { slug: 'private-sale' }],
  ['faq:get'],
  ['category:get', { newBanners: 1 }],
  ['designer:get'],
  ['editorialLink:get', { category: 378 }],
  ['size:get'],
  ['color:get'],
  ['season:get'],
  ['discount:get'],
  ['sortOrder:get'],
  ['productResultsSummary:get'],
  ['searchSuggestion:get', { string: 'co', q: 'co' }],
  ['product:get', { limit: 8 }],
  ['product:get:id', {}, coat.variantId],
  ['product:get:id', {}, sampleProduct('soldOut').variantId],
  ['productColorVariants:get:id', {}, coat.variantId],
  ['shopTheLook:get', { tgId: coat.groupId }],
  ['sizeTable:get', { towarId: coat.variantId }],
  ['cart:get'],
  ['favProductNew:get'],
  ['giftInfo:get', country],
  ['deliveryType:get', { ...country, orderSummary: 500 }],
  ['availablePaymentMethods:get', country],
  ['shop:get'],
  ['promoCode:get'],
  ['orderSummary:post', { ...country, cart }],
  ['order:post', { cart, delivery_type_id: 1, delivery_address_id: 501, payment_method_name: 'paypal' }],
  ['order:get', paging],
  ['orderStatusHistory:get:id', {}, 48_102],
  ['orderReturnReason:get'],
  ['userData:get'],
  ['userAddress:get'],
  ['notification:get'],
  ['partnerProgramWallet:get'],
  ['partnerProgramEvents:get', paging],
  ['partnerProgramOperations:get', paging],
  ['partnerProgramPoints:post', { ...country, cart }],
  ['partnerProgramFoundations:get'],
  ['benefits:get'],
  ['psrFormValues:get'],
  ['psrItems:get'],
  ['psrOrders:get'],
  ['privateShoppingDays:get'],
  ['streetwearClub:get'],
  ['streetwearClubProduct:get', { slug: 'atlas-runner' }],
  ['streetwearClubEnterMulti:get', { id: 7101 }],
  ['streetwearClubMulti:get', { slug: 'meridian' }],
];

/** Of no wire type: neither a text, a number, a record nor a list of any of them. */
const ODD = [[[[['odd']]]]];

/** Fields that the app only passes on. */
const UNREAD =
  /\.(buttonProps|titleProps|additional_data|action1|extras)\b|\.order\.(payment|total)$|\.label_\w+$/;

/**
 * Lists the path of a value and of everything inside it. List entries share one path without an
 * index: { a: [{ b: 1 }] } gives "", ".a", ".a[]" and ".a[].b".
 */
function placesIn(value: unknown, place = ''): string[] {
  if (Array.isArray(value)) return [place, ...value.flatMap((entry) => placesIn(entry, `${place}[]`))];
  if (!isRecord(value)) return [place];
  return [place, ...Object.entries(value).flatMap(([name, field]) => placesIn(field, `${place}.${name}`))];
}

/**
 * Copies the value with ODD at the target path. As list entries share a path, the field is spoilt
 * in all of them at once. Branches whose path does not begin the target are returned as they are;
 * a false match, such as ".id" for ".idName", does no harm, because only an equal path is
 * replaced.
 */
function spoilt(value: unknown, target: string, place = ''): unknown {
  if (place === target) return ODD;
  if (!target.startsWith(place)) return value;
  if (Array.isArray(value)) return value.map((entry) => spoilt(entry, target, `${place}[]`));
  return isRecord(value)
    ? mapValues(value, (field, name) => spoilt(field, target, `${place}.${name}`))
    : value;
}

test.each(CALLS.map(([key, params, id]) => ({ key, params, id })))(
  '$key lets no odd field through',
  async ({ key, params, id }) => {
    // Seeded before the call so that the cart, favourites and member answers have content: an
    // empty list would offer no inner fields to spoil.
    await sandbox.seed('country', 'PL');
    await sandbox.seed('loggedIn', 'member');
    await sandbox.seed('inCart', coat.variantId);
    await sandbox.seed('inFavourites', coat.variantId);
    const answer: unknown = await sandbox.call(key, params, { id });
    // Builds the transform's key from the endpoint's: "cart:get" gives "cart_get", and
    // "product:get:id" with id 12 gives "product/12_get".
    const [name, method = ''] = key.split(':');
    const read = (given: unknown) =>
      transformAnswer(`${[name, id].filter(Boolean).join('/')}_${method}`, given);
    // The quotes in the search text match the whole string "odd", however deeply it is nested, and
    // not a longer text that contains those letters.
    const letsThrough = (place: string) => JSON.stringify(read(spoilt(answer, place))).includes('"odd"');

    // The undamaged answer has to pass first. If it were refused, its fields would be missing from
    // the result and the search below would find nothing to report.
    expect(read(answer).ok).toBe(true);
    // The Set merges the equal paths of list entries. The empty path, which is the whole answer,
    // is left out, as are the fields matched by UNREAD.
    const places = [...new Set(placesIn(answer))].filter((place) => place && !UNREAD.test(place));
    // Comparing the filtered list with an empty one makes a failure print the paths that let the
    // odd value through.
    expect(places.filter(letsThrough)).toEqual([]);
  },
);

// Each row gives a title, an answer key and a damaged answer. These are cases where dropping the
// bad part would mislead, such as an order without its amount, so the whole answer has to fail.
test.each<[string, string, AnyRecord]>([
  ['a cart of unreadable lines', 'cart_get', { items: [7], tm: 1 }],
  ['a cart of unreadable products', 'cart_get', { items: [{ id: 1 }], products: 'odd', tm: 1 }],
  ['a cart of unreadable ids', 'cart_get', { items: [{ id: ['odd'] }], products: [], tm: 1 }],
  ['a blank amount to pay', 'order_post', { order: { id: 1, currency: 'PLN', total_with_prepaid: ' ' } }],
  ['an address book that is no list', 'userAddress_get', { addresses: 'odd' }],
  ['a summary without a total', 'orderSummary_post', { order_summary: { currency: 'PLN' } }],
  [
    'an order without an amount to pay',
    'order_post',
    { order: { id: 1, currency: 'PLN', total_with_prepaid: null } },
  ],
  ['a verdict that is no flag', 'orderStatus/1_get', { is_paid: 'odd' }],
  ['a latest order that is no record', 'lastMobileOrder_get', { order: 'odd' }],
])('%s is refused', (_, key, answer) => expect(transformAnswer(key, answer).ok).toBe(false));

// The field must be absent, not empty: cartAnswer gives an empty product list only when there are
// no lines either.
test('lines without their products are no empty cart', () => {
  const { answer } = transformAnswer('cart_get', { items: [{ id: 1 }], products: null, tm: 1 });
  expect(answer).not.toHaveProperty('products');
});

// Of three deliveries, the one priced "odd" and the null entry are dropped. toMatchObject also
// compares the length of arrays, so a leftover entry would fail the test.
test('a delivery without a readable price is not offered, and costs no other', () => {
  const delivery_types = [{ id: 1, price: '14.99' }, { id: 2, price: 'odd' }, null];
  expect(transformAnswer('deliveryType_get', { delivery_types }).answer.delivery_types).toMatchObject([
    { id: 1 },
  ]);
});
