/*
 * Drives the navigation facade against the test navigator and compares the open routes, the front
 * screen's props and the page views sent. In the expected lists the first stack is the current tab
 * and each later one is a modal, lowest first. Every test starts anew from the home tab with fake
 * timers, so delayed steps happen only when a test advances the clock.
 */
import { frontScreen, openRoutes, setTabsRoot, startNavigation } from '@test/navigation';
import { pressBack, pressTab } from '@/platform/navigator/model/gestures';
import { navigator } from '@/platform/navigator/navigator';
import { actionIsBack, actionIsNav, actionIsNavInit } from './legacy';
import { NavigationService as nav } from './NavigationService';
import { shopperPort } from './ports';
import { new_screens } from './routes';
import type { NavOptions } from './types';

let services: Awaited<ReturnType<typeof startNavigation>>;

beforeEach(async () => {
  // The fake clock must be in place first, so that timers set during the start are under the
  // test's control too.
  jest.useFakeTimers();
  services = await startNavigation();
});

afterEach(() => jest.useRealTimers());

test('no two lists name the same route', () => {
  expect(new Set(new_screens).size).toBe(new_screens.length);
});

describe('navigate', () => {
  // "order" goes onto the open modal, or opens one if there is none. In cart, order, cart the
  // second "cart" returns to the one below, leaving ['cart']; with "story" between, "cart" is not
  // in the top modal and opens again. Choosing the "shop" tab anew closes the modal and drops
  // "orders", while `nested` pushes "shop" like a plain screen.
  test.each<[string[], NavOptions, string[][]]>([
    [['orders'], {}, [['home', 'orders']]],
    [['orders/anything'], {}, [['home', 'orders']]],
    [['orders'], { openInModal: true }, [['home'], ['orders']]],
    [['cart'], { notAsModal: true }, [['home', 'cart']]],
    [['order'], {}, [['home'], ['order']]],
    [['cart', 'order'], {}, [['home'], ['cart', 'order']]],
    [['cart', 'order', 'cart'], {}, [['home'], ['cart']]],
    [['cart', 'story', 'cart'], {}, [['home'], ['cart'], ['story'], ['cart']]],
    [['cart', 'order', 'cart'], { canOpenTwice: true }, [['home'], ['cart', 'order'], ['cart']]],
    [['shop', 'orders', 'cart', 'shop'], {}, [['shop']]],
    [['shop'], { nested: true }, [['home', 'shop']]],
  ])('%j with %j opens %j', (routes, options, expected) => {
    for (const route of routes) expect(nav.navigateByName(route, {}, options)).toBe(true);
    expect(openRoutes()).toEqual(expected);
  });

  // Every plain object inherits 'constructor', so a careless lookup by name would find it. 'demo'
  // is listed as a modal sheet and is refused all the same.
  test.each(['nowhere', 'nowhere/x', 'constructor', 'demo', 'demo/x', 'test_payments'])(
    'refuses %s',
    (route) => {
      expect(nav.navigateByName(route)).toBe(false);
      expect(openRoutes()).toEqual([['home']]);
    },
  );

  test('swallows a double tap, fresh callbacks and all, until the shopper goes back', () => {
    // Each call makes a new callback, so comparing parameters by identity would miss the repeat.
    // The swallowed call gives 0, distinct from the `false` of a refused route.
    const open = () => nav.navigate('feedback', { onSuccessButtonPress: () => {} });
    expect([open(), open()]).toEqual([true, 0]);
    pressBack();
    expect(open()).toBe(true);
  });

  test('turns parameters into props, none of which can pose as another route', () => {
    const ExtraHeader = () => null;
    // React keeps `key` for itself and never passes it on as a prop, so it travels as `paramsKey`.
    // The given `component_name` must lose to the route opened.
    nav.navigateByName('orders', [{ towar_id: 1, key: 'size', ExtraHeader, component_name: 'faq' }]);
    expect(frontScreen().props).toEqual({
      towarId: 1,
      paramsKey: 'size',
      ExtraHeader,
      componentName: 'orders',
    });
  });

  test('hands a tab its parameters once the switch has settled', async () => {
    nav.navigate('shop', { slug: 'men' });
    expect(frontScreen().props).not.toHaveProperty('slug');
    // The async form also lets promises run between timers, so work awaited after the switch is
    // done too.
    await jest.advanceTimersByTimeAsync(250);
    expect(frontScreen().props).toHaveProperty('slug', 'men');
  });

  // In PL, taking part decides between the two resale screens, whichever was asked for. In DE the
  // resale items lead to the landing page, as `wku` does even in PL.
  test.each([
    ['psr_participate', 'PL', true, 'psr_sell_item'],
    ['psr_sell_item', 'PL', false, 'psr_participate'],
    ['psr_items', 'PL', false, 'psr_items'],
    ['psr_items', 'DE', true, 'landing'],
    ['wku', 'PL', false, 'landing'],
  ])('%s in %s (participant: %s) leads to %s', (route, countryId, isResaleParticipant, expected) => {
    shopperPort.provide(() => ({ countryId, isResaleParticipant }));
    nav.navigateByName(route);
    expect(nav.getCurrentScreenName()).toBe(expected);
  });
});

test('calls made while loading run once, in order, when the tabs are set', async () => {
  // The "root." prefix makes the store report that it is not ready, so calls are queued.
  const setLoadingRoot = () =>
    navigator.setRoot({ root: { type: 'Stack', children: [{ name: 'root.loading', id: 'root.default' }] } });
  await setLoadingRoot();
  // A queued call has no result yet, hence undefined and not true.
  expect([nav.navToCart(), nav.navigateWhenReady('order_unlogged')]).toEqual([undefined, undefined]);
  // A second loading root must neither run the queue nor lose it.
  await setLoadingRoot();
  expect(openRoutes()).toEqual([['root.loading']]);

  await setTabsRoot();
  // The order shows here: "order_unlogged" joins the cart's modal because "cart" ran first.
  // Setting the tabs again finds the queue empty and reopens nothing.
  expect(openRoutes()).toEqual([['home'], ['cart', 'order_unlogged']]);
  await setTabsRoot();
  expect([openRoutes(), nav.hasModals()]).toEqual([[['home']], false]);
});

test('closing the lower of two modals leaves the upper one current', async () => {
  nav.navigate('cart');
  nav.navigate('faq');
  nav.closeModalsForRoute('cart');
  // "region" is no modal, so it lands on whichever stack is current: that must be "faq", not the
  // closed "cart".
  nav.navigate('region');
  expect(openRoutes()).toEqual([['home'], ['faq', 'region']]);

  // The three calls pop "region", close "faq" and then find nothing to leave, which gives false.
  const results = [await nav.backOrClose(), await nav.backOrClose(), await nav.backOrClose()];
  expect([results, openRoutes()]).toEqual([[true, true, false], [['home']]]);
});

test('a page view is sent for each change of page or product, and for a pressed tab', () => {
  nav.productShow({ id: 1, towar_id: 10 });
  // Another variant of product 1 is the same page, so no view is sent; nor does the second press
  // of the selected tab send one.
  nav.productShow({ id: 1, towar_id: 11 });
  nav.productShow({ id: 2, towar_id: 20 });
  pressTab(1);
  pressTab(1);
  expect(services.logFirebaseEvent.mock.calls.map(([, params]) => params)).toEqual([
    { page_name: 'product_show', page_object_id: 1 },
    { page_name: 'product_show', page_object_id: 2 },
    { page_name: 'tab.shop' },
  ]);
});

test('reloading the tabs returns each to its first screen, in the new language', () => {
  nav.navigate('orders');
  nav.setBadge('home', 12);
  nav.reloadAllTabs({ lang: 'pl' });
  // The badge outlives the reload, as text. The label is compared with a newly built Polish tab,
  // so the test does not depend on the wording.
  expect(frontScreen()).toMatchObject({
    name: 'home',
    props: { keyId: expect.any(Number), loading: true },
    options: {
      bottomTab: { badge: '12', text: nav.createTabStack('home', { lang: 'pl' }).options?.bottomTab?.text },
    },
  });
});

describe('shortcuts', () => {
  test('a sold-out size gives way to the first in stock', () => {
    // Sizes 0 and 1 have no stock, so asking for '0' gives size 2.
    const sizes = [0, 0, 2].map((stock, id) => ({ id, stock, name: `Size ${id}` }));
    nav.productShow({ towar_id: '0', sizes });
    expect(frontScreen().props).toMatchObject({ prod: { towar_id: 2 } });
  });

  test.each([1120873, '7.wku'])('the gift card %s never opens the product page', (towar_id) => {
    nav.productShow({ towar_id });
    expect(frontScreen().props).toEqual({ componentName: 'landing', slug: 'app-404' });
  });

  test('a designer is a filter, and a press event is none', () => {
    nav.designerShow('12', '378');
    expect(frontScreen().props).toMatchObject({
      filters: { designers: [12], categories: [378] },
      forceReload: true,
    });
    // A handler passed straight to a button gets the press event as its first argument, which must
    // not be taken for filters.
    nav.productList({ nativeEvent: {} });
    expect(frontScreen().props).toHaveProperty('filters', {});
  });
});

// The legacy action table is empty, so its entries read as undefined. A missing action becomes the
// text 'undefined', which does not equal them.
test.each([{ type: 'CART/UPDATE' }, 'SET_LOCKED', {}, undefined])('%j is no navigation action', (action) => {
  expect([actionIsNav, actionIsBack, actionIsNavInit].some((test) => test(action))).toBe(false);
});
