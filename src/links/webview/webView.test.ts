/*
 * Runs the navigator and the helper together on started navigation, with a mock in place of the
 * screen. visit opens a page, attaches the mock and returns the handlers found in the route's
 * props, and a test plays the web view by calling them in the order a real load would. The
 * navigator is one shared instance that outlives each test, so its records and listeners are
 * renewed before every one.
 */
import { frontScreen, openRoutes, startNavigation } from '@test/navigation';
import { getFullUrl } from '@/config/fullUrl';
import { linkOpeners } from '@/links/linkOpeners';
import type { RouteProps } from '@/navigation/params/routeParams';
import { linksPort } from '@/navigation/ports';
import { OstrelWebViewHelper } from './OstrelWebViewHelper';
import { WebViewNavigator } from './WebViewNavigator';

const NAMES = ['article', 'payment'];
const ARTICLE = getFullUrl('/pl/blog/coats');
const FOREIGN = 'https://evil.example/pl/blog/coats';

/**
 * Every page has target 1, so a failure and a later load count as coming from the same view.
 */
const page = (url: string) => ({ url, title: '', loading: false, canGoBack: false, target: 1 });

/** Opens a page, and plays the screen that shows it. */
function visit(name: string, ...args: Parameters<OstrelWebViewHelper['openUrl']>) {
  const helper = new OstrelWebViewHelper(name);
  helper.openUrl(...args);
  const screen = {
    getUrl: () => args[0],
    close: jest.fn(),
    reload: jest.fn(),
    load: jest.fn(),
    setParams: jest.fn(),
    onLoadError: jest.fn(),
    onNavigationStateChange: jest.fn(),
    // With no web view, an abort skips stopLoading and only the announcements remain to be
    // checked.
    webViewRef: () => null,
  };
  // Attached after openUrl on purpose: with a reference already in the record, navigate would call
  // load and open no route.
  WebViewNavigator.setScreenRef(name, screen);
  const { props: webView = {} }: Partial<RouteProps<'webview_modal'>> = frontScreen().props;
  // A function, since each change of a button puts a new parameters object in the record and an
  // early read would go stale.
  return { screen, webView, buttons: () => helper.getScreenOption('navigation_params') };
}

beforeEach(async () => {
  linksPort.provide(linkOpeners);
  await startNavigation();
  for (const name of NAMES) {
    // A fresh record drops the mock screen of the test before, which would otherwise take the
    // load.
    WebViewNavigator.createScreen(name);
    WebViewNavigator.removeEventListeners(name);
  }
});

test('a foreign address opens nothing, and a shop page with a screen leaves the web view', () => {
  new OstrelWebViewHelper('article').openUrl(FOREIGN);
  expect(openRoutes()).toEqual([['home']]);

  const { webView } = visit('article', ARTICLE);
  const aborted = jest.fn();
  WebViewNavigator.addEventListener('navigate_aborted', aborted, 'article');
  const product = getFullUrl('/pl/p/coat-1000001');
  expect(webView.onShouldStartLoadWithRequest?.({ url: FOREIGN })).toBe(false);
  // The app has a screen for this product, so the load start opens it and the abort is reported
  // with false, while the foreign request before it gives true.
  webView.onLoadStart?.(page(product));

  expect(aborted.mock.calls).toEqual([
    [FOREIGN, true],
    [product, false],
  ]);
  expect(openRoutes()).toEqual([['home'], ['webview_modal', 'product_show']]);
});

test('a page of another name opens above the one that is open', () => {
  visit('article', ARTICLE);
  // The article's screen is attached by now, so canOpenTwice is true and the same route opens a
  // second time.
  visit('payment', getFullUrl('/pay/1'));
  expect(openRoutes()).toEqual([['home'], ['webview_modal'], ['webview_modal']]);
  expect(frontScreen().props).toMatchObject({ routeName: 'payment' });
});

test.each([
  ['/pay/done', 'success'],
  ['/pay/done/refused', 'error'],
])('finishing at %s reports %s, and no close', (path, outcome) => {
  const heard: string[] = [];
  const hear = (what: string) => () => void heard.push(what);
  const { webView, screen, buttons } = visit(
    'payment',
    getFullUrl('/pay/1'),
    [/done/, /refused/],
    hear('success'),
    hear('close'),
    hear('error'),
  );
  // The address /pay/done/refused matches both patterns, and the failure pattern decides the
  // outcome.
  webView.onLoad?.(page(getFullUrl(path)));
  // Pressing the finish button closes the screen, yet the close callback must stay silent, because
  // the outcome has already been reported.
  buttons().rightButtonProps?.onPress?.();

  expect(heard).toEqual([outcome]);
  expect(screen.close).toHaveBeenCalledTimes(1);
});

test('the error page of a failed load is no success, and the next load can be one', () => {
  const done = page(getFullUrl('/pay/done'));
  const { webView, screen, buttons } = visit('payment', done.url, /done/);
  // Records a failure for target 1, so the load that follows from the same target must not put up
  // the finish button.
  webView.onHttpError?.({ ...done, description: 'Bad gateway' });
  webView.onLoad?.(done);
  expect(screen.onLoadError).toHaveBeenCalledTimes(1);
  expect(buttons().rightButtonProps).toBeNull();

  // The load start clears the failure, and the same address can now succeed.
  webView.onLoadStart?.(done);
  webView.onLoad?.(done);
  expect(buttons().rightButtonProps).toMatchObject({ title: 'actions.finish' });
});

test('only a trusted page can ask for another one, and only for a trusted one', () => {
  const { webView, screen } = visit('article', ARTICLE);
  const boutiques = getFullUrl('/pl/butiki');
  const ask = (from: string, url: string) =>
    webView.onMessage?.({ url: from, data: JSON.stringify({ type: 'event', msg: { info: { url } } }) });
  ask(FOREIGN, boutiques);
  ask(ARTICLE, FOREIGN);
  ask(ARTICLE, boutiques);
  // Of the three requests, the first fails by its sender and the second by its destination. The
  // third goes to load because the screen is already open.
  expect(screen.load.mock.calls).toEqual([[boutiques]]);
});

test('the close button and the removal of the screen count as one close', () => {
  const onClose = jest.fn();
  visit('article', ARTICLE, undefined, undefined, onClose).buttons().leftButtonProps?.onPress?.();
  // Plays the removal of the screen, which follows a press of the close button.
  WebViewNavigator.fireEvent('close', 'article');
  expect(onClose).toHaveBeenCalledTimes(1);
});
