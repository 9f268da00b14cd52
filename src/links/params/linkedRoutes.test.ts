/*
 * Checks that parameters from outside reach a screen only in the form its route declares. Random
 * records are written into links, shop addresses and push data, and spies on the navigation calls
 * collect what would be opened instead of opening it. Each collected pair is then passed through
 * LINKED_ROUTES once more, which must change nothing.
 */
import { startNavigation } from '@test/navigation';
import fc from 'fast-check';
import { getFullUrl } from '@/config/fullUrl';
import { constructDeepLink } from '@/links/grammar/write';
import { linkOpeners } from '@/links/linkOpeners';
import { openDeepLink } from '@/links/open/openDeepLink';
import { openDeepLinkFromPush } from '@/links/push/openDeepLinkFromPush';
import { NavigationService, NS } from '@/navigation/NavigationService';
import { linksPort } from '@/navigation/ports';
import { isIn, new_screens } from '@/navigation/routes';
import { type AnyRecord, isObject } from '@/utils/data/typeTests';
import { stringifyQuery } from '@/utils/web/url';
import { LINKED_ROUTES } from './linkedRoutes';

/** Names under which screens take records, functions and promises of the app's own. */
const FORGED = [
  ...['stories', 'products', 'images', 'product', 'data', 'gift', 'items', 'order_data', 'msg', 'content'],
  ...['onClose', 'props', 'ExtraHeader', 'regulationsAccepted', 'withoutConfirm', 'constructor'],
];
const DECLARED = [
  ...['id', 'slug', 'title', 'q', 'pl', 'url', 'hash', 'order_id', 'towar_id', 'count', 'category', 'price'],
  ...['params', 'counts', 'filters', 'prod', 'order', 'fetch_params', 'with_items', 'page', 'signup', 'text'],
];
const TYPES = [
  ...[
    'products',
    'product',
    'designer',
    'designers',
    'site',
    'streetwear',
    'order',
    'landing',
    'landing_new',
  ],
  ...['custom_url', 'payment_status', 'sale', 'story', 'psr', 'reset_pass', 'cart', 'favs', 'user', 'wku'],
];
const PAGES = ['/pl/sklep/kobiety', '/us/p/bag-1', '/pl/projektant/verel', '/pl/designers', '/cart'];

const leaf = fc.constantFrom(
  '7',
  'women',
  '<URL@terms:Claim/>',
  '&lt;URL@terms:Claim/&gt;',
  getFullUrl('/pl/blog'),
);
/**
 * Declared names are drawn three times as often as forged ones, so that many records get far
 * enough for a forged name nested inside them to matter.
 */
const name = fc.oneof(fc.constantFrom(...FORGED), { weight: 3, arbitrary: fc.constantFrom(...DECLARED) });
const recordOf = (value: fc.Arbitrary<unknown>) =>
  fc.dictionary(name, value, { maxKeys: 6, noNullPrototype: true });
/**
 * The depth falls by one with each level, so the recursion ends at a plain text.
 */
const nested = (depth: number): fc.Arbitrary<unknown> =>
  depth === 0
    ? leaf
    : fc.oneof(leaf, recordOf(nested(depth - 1)), fc.array(nested(depth - 1), { maxLength: 2 }));

function linksWith(params: AnyRecord) {
  const query = stringifyQuery(params);
  // An empty type leaves "/id:7" once the head is cut off, so the segments can be appended to any
  // head below.
  const segments = constructDeepLink('', params).replace('ostrel://open/', '');
  const heads = [
    ...new_screens.flatMap((route) => [`navigate/${route}`, `open/${route.replace('psr_', 'psr/page:')}`]),
    ...TYPES.map((type) => `open/${type}`),
  ];
  return [
    ...heads.flatMap((head) => [`ostrel://${head}/x:1?${query}`, `ostrel://url/ostrel://${head}${segments}`]),
    ...PAGES.map((page) => getFullUrl(`${page}?${query}`)),
  ];
}

/**
 * Gives keys as well as values at every depth: a prod record with an id of "7" yields prod, id and
 * 7.
 */
const wordsOf = (value: unknown): unknown[] =>
  isObject(value) ? Object.entries(value).flatMap(([key, member]) => [key, ...wordsOf(member)]) : [value];

test('whatever a link, a shop address or a push holds, a screen gets only what its route declares', async () => {
  linksPort.provide(linkOpeners);
  await startNavigation();
  const received = new Map<string, [route: string, params: unknown]>();
  // Answers true as an opened route would, and keeps equal pairs only once.
  function receive(route: string, params: unknown) {
    received.set(route + JSON.stringify(params), [route, params]);
    return true;
  }
  jest.spyOn(NS, 'navigateByNameWhenReady').mockImplementation(receive);
  // Recorded in the shape that LINKED_ROUTES.product_show takes, because productShow gets the bare
  // prod.
  jest
    .spyOn(NavigationService, 'productShow')
    .mockImplementation((prod) => receive('product_show', { prod }));
  jest
    .spyOn(NavigationService, 'designerShow')
    .mockImplementation((designer, category) =>
      receive('designers', { id: String(designer), slug: category?.toString() }),
    );
  jest.spyOn(NavigationService, 'home').mockReturnValue(true);

  for (const params of fc.sample(recordOf(nested(3)), { numRuns: 60, seed: 1 })) {
    for (const link of linksWith(params)) openDeepLink(link);
    for (const payload of ['sale:378', 'product_id:5'])
      openDeepLinkFromPush({ data: { ...params, payload } });
  }

  for (const [route, params] of received.values()) {
    // A route outside new_screens gives false here and so fails the comparison.
    const declared = isIn(new_screens, route) && LINKED_ROUTES[route](params);
    expect([route, params]).toEqual([route, declared]);
    // Catches a forged name used as a key at any depth, and markup in plain or escaped form.
    const forged = wordsOf(params).filter((word) => isIn(FORGED, word) || /<|&lt;/.test(String(word)));
    expect([route, forged]).toEqual([route, []]);
  }
  // The loop above also passes when nothing was received, so these four routes prove that links
  // got through.
  const opened = [...received.values()].map(([route]) => route);
  expect(opened).toEqual(expect.arrayContaining(['story', 'order', 'product_list', 'product_show']));
});
