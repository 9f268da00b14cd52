/*
 * Drives the link code from text to screen: links are written, read back and opened through the
 * app's different entries, then judged by the front screen, the open routes and the addresses
 * handed to the system. The tests share the clock, the list of opened addresses, the ports and
 * navigation, so these are set up before each one. The last test feeds in random links and checks
 * only what must hold for any link.
 */
import { frontScreen, openRoutes, startNavigation } from '@test/navigation';
import fc from 'fast-check';
import { getFullUrl } from '@/config/fullUrl';
import { ALLOWED_4_COMUNICATION_ORIGINS } from '@/config/origins';
import { linksPort, shopperPort } from '@/navigation/ports';
import { new_screens } from '@/navigation/routes';
import { lastCopied } from '@/platform/clipboard/clipboard';
import { openedUrls } from '@/platform/opener/simulated';
import { isAllowedOrigin } from '@/utils/web/origin';
import { prepareParamsFromDeepLink } from './grammar/read';
import { constructDeepLink } from './grammar/write';
import { linkOpeners } from './linkOpeners';
import { handleOpenURL } from './open/handleOpenURL';
import { openCustomLink } from './open/openCustomLink';
import { openDeepLink } from './open/openDeepLink';
import { openDeepLinkFromPush } from './push/openDeepLinkFromPush';
import { doUrlTests } from './selftest/urlTests';
import { getDeepLinkInfoFromRawUrl } from './web/linkFromAddress';

// A tab gets its props a moment after a link has opened it, which hardly any test here waits for.
jest.useFakeTimers();

beforeEach(async () => {
  // Each test starts long after the last, so that no link counts as a repeat.
  jest.setSystemTime(Date.now() + 60_000);
  openedUrls.length = 0;
  linksPort.provide(linkOpeners);
  shopperPort.provide(() => ({ countryId: 'PL', isResaleParticipant: true }));
  await startNavigation();
});

test('a written text reads back with its slashes and percent signs', () => {
  // The text holds a literal "%20" that must not come back as a space: it is written as "50%25
  // i%2Flub %2520", and one decoding restores it.
  const title = '50% i/lub %20';
  expect(prepareParamsFromDeepLink(constructDeepLink('products', { title }))).toEqual([
    'products',
    { title },
  ]);
});

test('a written link reads back, without its empty values', () => {
  // The prefix in "psr_products" turns into an is_psr of 1, which is spread after the given
  // parameters and so lands last. The empty q and the zero is_new are written as empty texts and
  // dropped.
  const link = constructDeepLink('psr_products', {
    designers: [12, 15],
    price: { from: 10, to: 990 },
    q: '',
    is_new: 0,
  });
  expect(link).toBe('ostrel://open/products/designers:12,15/price:[from>>10,to>>990]/is_psr:1');
  // A segment wins over a query parameter of the same name, so is_psr stays "1", while sort is
  // found only in the query and is added. Numbers come back as texts.
  expect(prepareParamsFromDeepLink(`${link}?sort=price&is_psr=0`)).toEqual([
    'products',
    { designers: ['12', '15'], price: { from: '10', to: '990' }, is_psr: '1', sort: 'price' },
  ]);
});

// In the second row the id in the query is a towar_id and replaces the number from the path. In
// the long row a ticked box carries its id in its name, so "proj[189]" with "on" gives designers
// 189, whereas "price[from]" takes its bound from the value.
test.each([
  ['/us/p/sample-backpack-1000001', 'product/id:1000001'],
  ['/us/p/sample-backpack-1000001?id=200002#top', 'product/towar_id:200002'],
  ['/pl/sh/sample-item-SH1000002', 'product_sh/is_sh:1/id:SH1000002'],
  ['/pl/kobiety/projektanci/sale', 'designers/slug:kobiety/is_sale:1'],
  ['/pl/kobiety/projektant/verel/buty-1', 'products/categories_slug:kobiety/designers_slug:verel'],
  ['/us/shop/new/men/bags-1', 'products/categories_slug:bags-1/is_new:1'],
  ['/pl/sale', 'products/is_sale:1'],
  ['/pl/sale-edit', 'landing_new/slug:sale-edit'],
  [
    '/pl/sklep/mezczyzni?params[0][name]=proj[189]&params[0][value]=on&params[1][name]=price[from]&params[1][value]=10&params[2][name]=cat[328]&params[2][value]=on&sort=price',
    'products/sort:price/price:[from>>10]/designers:189/categories:328',
  ],
  ['/build/sh/web/frontend_dev.php/myaccount/create-product', 'psr/page:sell_item'],
])('the shop path %s becomes %s', (path, link) => {
  expect(getDeepLinkInfoFromRawUrl(getFullUrl(path)).url).toBe(`ostrel://open/${link}`);
});

test('only the sample addresses that no pattern covers fail the self-test', async () => {
  const result = await doUrlTests();
  expect(result?.failures.filter(({ path }) => !/quick_order|newsletter|delete_account/.test(path))).toEqual(
    [],
  );
});

// Of the two cart lines, 456 has a count of -1 and is dropped. In the text rows a lone "%" stays,
// "%253C" is decoded once to "%3C", and a decoded "<" arrives as "‹". A comma splits no title and
// no ticked size, so "Coats,capes" and "37,5" each stay whole.
test.each([
  ['ostrel://open/product/1000001', 'product_show', { prod: { id: '1000001' } }],
  ['https://www.ostrel.example/us/shop/men', 'product_list', { filters: { categories_slug: ['men'] } }],
  ['ostrel://open/landing_new/ostrel-club-info', 'oc_lp', {}],
  ['ostrel://open/order/id:9', 'order_details', { orderId: '9' }],
  [
    'ostrel://open/order/with_items:[123>>2,456>>-1]',
    'order',
    { params: { counts: [{ towar_id: '123', count: 2 }] } },
  ],
  [
    'ostrel://open/order/with_items:[123%3E%3E2]',
    'order',
    { params: { counts: [{ towar_id: '123', count: 2 }] } },
  ],
  ['ostrel://open/order/id:9?utm_source=mail', 'order_details', { orderId: '9' }],
  ['ostrel://open/story/men:3', 'story', { fetchParams: { category: 'men', index: 3 } }],
  ['ostrel://open/story/women?utm_source=mail', 'story', { fetchParams: { category: 'women', index: 1 } }],
  [
    'ostrel://open/products/title:-50%%20na%20p%C5%82aszcze/q:a+b%2C%253Cc%3Cd',
    'product_list',
    { filters: { title: '-50% na płaszcze', q: 'a+b,%3Cc‹d' } },
  ],
  ['ostrel://navigate/cart/from_psr:1', 'cart', { fromPsr: true }],
  [
    'ostrel://open/products/title:Coats,capes/is_sale:1/sizes:4?q[pl]=wełna',
    'product_list',
    { filters: { title: 'Coats,capes', is_sale: 1, sizes: ['4'], q: { pl: 'wełna' } } },
  ],
  [
    getFullUrl(
      `/pl/sklep/kobiety?${['size[One size]', 'size[XS/S]', 'size[37,5]', 'discount[up to 30%]']
        .map((box, index) => `params[${index}][name]=${encodeURIComponent(box)}&params[${index}][value]=on`)
        .join('&')}`,
    ),
    'product_list',
    { filters: { sizes: ['One size', 'XS/S', '37,5'], discounts: ['up to 30%'] } },
  ],
  ['ostrel://url/ostrel://navigate/feedback', 'feedback', {}],
])('%s opens %s', (link, name, props) => {
  openDeepLink(link);
  expect(frontScreen()).toMatchObject({ name, props });
});

test.each(['shop', 'sale', 'new'])(
  'a %s link by id leaves the department that an earlier one named',
  async (type) => {
    for (const link of ['shop/women', `${type}/277`]) {
      openDeepLink(`ostrel://open/${link}`);
      // The tab takes its props from a timer, so the first link must settle before the second, or
      // there would be no slug left behind to test against.
      await jest.runOnlyPendingTimersAsync();
    }
    expect(frontScreen()).toMatchObject({ name: 'shop', props: { id: '277', slug: undefined } });
  },
);

test.each([
  'https://evil.example/us/p/bag-1',
  'https://www.ostrel.example@evil.example/us/p/bag-1',
  'ostrel://navigate/root.update',
  'ostrel://navigate/bg_loader',
  'ostrel://navigate/demo',
  'ostrel://navigate/private_shopping_success',
  'ostrel://open/psr/page:sell_item_success',
  'ostrel://navigate/story/x:1?stories[0][title]=Forged',
  'ostrel://navigate/webview_modal/a:b?url=https://evil.example',
  'ostrel://open/cart/bad-name:1/x:2',
  'ostrel://open/constructor',
])('%s opens nothing', (url) => {
  handleOpenURL({ url });
  expect(openRoutes()).toEqual([['home']]);
  expect(openedUrls).toEqual([]);
});

test.each(['open', 'navigate'])('a payment link (%s) supplies only the order and a hint', (form) => {
  // Both forms end in openPaymentStatus, which builds the order anew from its id and reads the
  // outcome from resultCode. The link's status of "success" therefore still gives "in_progress".
  openDeepLink(`ostrel://${form}/payment_status/id:77/status:success/order:[paid>>1]/msg:Paid`);
  expect(frontScreen().props).toMatchObject({ order: { id: '77' }, status: 'in_progress' });
  expect(JSON.stringify(frontScreen().props)).not.toMatch(/paid/i);
});

// The last column lists the addresses handed to the system. A foreign address is refused as RAWURL
// but goes outside as EXTERNALURL, and a shop page without a screen falls back to the web view.
test.each([
  ['RAWURL', 'https://evil.example/a', 'home', []],
  ['RAWURL', getFullUrl('/terms.pdf?v=2'), 'home', [getFullUrl('/terms.pdf?v=2')]],
  ['RAWURL', getFullUrl('/pl/blog/coats'), 'webview_modal', []],
  ['EXTERNALURL', getFullUrl('/pl/faq'), 'faq', []],
  ['EXTERNALURL', 'https://other.example/a', 'home', ['https://other.example/a']],
  ['INBROWSER', 'javascript:alert(1)', 'home', []],
])('the inline link %s %s shows %s', (kind, value, screen, outside) => {
  openCustomLink(kind, value);
  expect([frontScreen().name, openedUrls]).toEqual([screen, outside]);
});

test('a repeated inline link does not fall back to the web view', () => {
  // The web view takes over only on a result of false or undefined, so the second, ignored opening
  // must answer with something else.
  openCustomLink('RAWURL', getFullUrl('/pl/faq'));
  openCustomLink('RAWURL', getFullUrl('/pl/faq'));
  expect(openRoutes().flat()).toEqual(['home', 'faq']);
});

// The second number of a product_id is a towar_id, while after a designer_id the further numbers
// are categories. A key such as "price:to" adds a member to the price filter.
test.each([
  [
    { payload: 'designer_id:123:378,380', 'price:to': '900' },
    { filters: { designers: ['123'], categories: ['378', '380'], price: { to: '900' } } },
  ],
  [{ payload: 'product_id:555:777' }, { prod: { id: '555', towar_id: '777' } }],
  [{ payload: 'custom_url:@filters=abc' }, { filters: { custom_url_filter: 'abc' } }],
  [{ payload: 'custom_url:@raw_url=/pl/p/item-1000003' }, { prod: { id: '1000003' } }],
  [{ action: 'join_oc:join' }, { autoParticipate: true, regulationsAccepted: true }],
])('the push %j opens its screen', (data, props) => {
  openDeepLinkFromPush({ data });
  expect(frontScreen().props).toMatchObject(props);
});

test('a push opens its link and runs its action, whatever the action holds', () => {
  // The fields of an action are split at "::", so the single colon and the slash inside the copied
  // text have to survive.
  openDeepLinkFromPush({ data: { deep_link: 'ostrel://open/order/id:9', action: 'copy::PL-1/2-3:B::auto' } });
  expect([frontScreen().name, lastCopied()]).toEqual(['order_details', 'PL-1/2-3:B']);
});

test('no link throws, pollutes a prototype or shows a foreign origin in the app', () => {
  const heads = [
    'ostrel://open/',
    'ostrel://navigate/',
    'ostrel://url/',
    'ostrel://navigate/webview_modal/a:b?url=',
    'https://',
    getFullUrl('/'),
  ];
  const words = [
    ...new_screens,
    'products',
    'order',
    'psr',
    'url',
    '__proto__',
    'constructor',
    'https://evil.example',
    'www.ostrel.example',
    'pl',
  ];
  // Pieces are joined with nothing between them, so the separators come in as pieces themselves
  // and both well-formed and broken links arise.
  const piece = fc.oneof(
    fc.constantFrom(...words),
    fc.constantFrom(...'/:?=&@\\[],%#.', '>>'),
    fc.string({ maxLength: 3 }),
  );
  const links = fc
    .tuple(fc.constantFrom(...heads), fc.array(piece, { maxLength: 8 }))
    .map(([head, rest]) => head + rest.join(''));

  fc.assert(
    fc.property(links, (link) => {
      // Navigation is not restarted between runs, so each link meets the screens that earlier ones
      // opened. An exception from any of the three calls fails the property.
      openDeepLink(link);
      openCustomLink('RAWURL', link);
      openDeepLinkFromPush({ data: { payload: `custom_url:@raw_url=${link}`, [link]: link } });
      const props: { url?: unknown } = frontScreen().props;
      if ('url' in props) expect(isAllowedOrigin(props.url, ALLOWED_4_COMUNICATION_ORIGINS)).toBe(true);
      expect(Object.keys(Object.prototype)).toEqual([]);
    }),
    { numRuns: 1500, seed: 1 },
  );
});
