/*
 * Runs the request transformer over a table of endpoint calls and compares each request with the
 * expected one. A row holds a key of name, method and optional id, then the caller's parameters
 * and the request. Every row also checks that the parameters come out of the call unchanged.
 */
import { OstrelRequestTransformer } from './OstrelRequestTransformer';

/**
 * What the favourites filters shrink to when the caller gives none: the absent fields are dropped
 * and the page falls back to 1.
 */
const FILTERS = { page: 1 };

// In the first row, limit 30 and offset 60 give page (30 + 60) / 30 = 3. In the second, the price
// from 0 and the empty `seasons` disappear, while the single colour 7 becomes a list.
test.each<[string, object, object]>([
  ['product:get', { limit: 30, offset: 60, title: 'Coats' }, { perPage: 30, page: 3 }],
  [
    'product:get',
    {
      q: { xx: 'R&amp;B' },
      sizes: [12, 14],
      colors: 7,
      price: { from: 0, to: 500 },
      is_sale: true,
      seasons: [],
    },
    { page: 1, string: 'R&B', size: '12;14', color: [7], priceTo: 500, isSale: 1 },
  ],
  [
    'productResultsCount:get',
    { custom_url: 'x', categories: ['378'], price: { to: Infinity } },
    { custom_url: 'x' },
  ],
  ['season:get', { custom_url: 'x', categories: [378, 1043] }, { custom_url: 'x', category: [378, 1043] }],
  ['size:get', { filters: { categories: [5] } }, { categoryId: 5, category: [5] }],
  ['designer:get', { is_sale: true }, { is_sale: 1, countryId: 'DE' }],
  ['usState:get', { isCanadian: false }, { isCanadian: 0 }],
  ['sendFeedback:post', { ok: true, note: null }, { ok: true, note: null }],
  ['cart:post', { towar_id: 5 }, { products: [{ towar_id: 5, count: 1 }] }],
  [
    'cart:post',
    { towar_id: [{ towar_id: 'Sh.5', count: 2 }] },
    { products: [{ towar_id: 'Sh.5', count: 2 }], is_psr: 1 },
  ],
  ['cart:delete', { towar_ids: ['Sh.5'] }, { towar_ids: ['Sh.5'], is_psr: 1 }],
  [
    'favProduct:post',
    { towar_id: { id: 'SH1', img: 'a', size: { name: 'M' } } },
    { products: [{ tgId: 'SH1', size: 'M' }], filters: FILTERS, is_psr: 1 },
  ],
  [
    'favProduct:post',
    {
      towar_id: { products: [{ id: 1, size: { name: 'S' } }], group: 'NULL' },
      filters: { categories: [1, 2] },
    },
    { products: [{ tgId: 1, size: 'S' }], filters: { categories: '1;2', page: 1 } },
  ],
  ['favProduct:put:1', { towar_id: { id: 2, size: { name: 'L' } } }, { size: 'L', colorTowarId: 2 }],
  ['favProduct:delete:1', { towar_id: 2 }, { towar_id: 2, filters: FILTERS }],
  ['favProductIfChangedNew:get', { tm: 5, per_page: 9 }, { tm: 5, page: 1 }],
  [
    'userData:post',
    { email: 'a@b.example', pass: 'p', agreements: { agreement_rules: true } },
    { email_address: 'a@b.example', password: 'p', password_again: 'p', rules_confirm: 1 },
  ],
  [
    'order:post',
    {
      code: null,
      prepaid_card_buy: [],
      gift: { gift_note: '', address: { friendly_name: 'Mum', city: 'Łódź' } },
    },
    {
      gift: { gift_note: '', address: { city: 'Łódź' } },
      use_ostrel_club: 0,
      mobile_data: {
        payment_type: 'unknown_payment_id',
        app_type: 'android',
        app_version: expect.stringMatching(/^[\d.]+ \(\d+\)/),
      },
    },
  ],
  ['landingPage:get', { slug: 'b' }, { slug: 'test-slug-b' }],
])('%s (%#)', (key, params, request) => {
  // "favProduct:put:1" gives the id "1" and so picks a "one_" row of the table; a key with two
  // parts leaves the id undefined.
  const [name = '', method, id] = key.split(':');
  // JSON writes Infinity as null, but it does so before and after the call, so the comparison
  // still holds.
  const before = JSON.stringify(params);
  const getState = () => ({ user: { country_id: 'DE' } });
  // The strict comparison tells a key holding undefined from a missing key, so it also proves that
  // empty fields were removed.
  expect(OstrelRequestTransformer.transform(name, params, method, id, getState)).toStrictEqual(request);
  expect(JSON.stringify(params)).toBe(before);
});
