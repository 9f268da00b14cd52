/*
 * Declares development routes, several of which share one declaration under two names. Sharing is
 * by reference: an edit to a shared constant reaches each route that uses it. The satisfies clause
 * still checks the shared component against the props of every route it serves.
 */
import { cartScreens } from './cart';
import { loadDevView } from './loadDevView';
import type { ScreenTable } from './types';

/**
 * Hides both bars and lets the content run behind them; a new object is made on each call.
 */
const withoutBars = () => ({
  topBar: { visible: false, drawBehind: true },
  bottomTabs: { visible: false, drawBehind: true },
});

/**
 * Serves both test1 and test2.
 */
const testList = { load: loadDevView('TestListScreen') };
const draft = { load: loadDevView('DraftScreen') };
const carousels = {
  load: loadDevView('CarouselDemoScreen'),
};
/**
 * Serves full_webview and prima_aprilis, so options meant for one of them need a declaration of
 * their own.
 */
const fullWebView = {
  load: loadDevView('FFScreen'),
  options: withoutBars,
};

export const devScreens = {
  test1: testList,
  test2: testList,
  draft,
  wip: draft,
  slider: carousels,
  slider2: carousels,
  full_webview: fullWebView,
  prima_aprilis: fullWebView,
  cart_stack: cartScreens.cart,
  lp: {
    load: loadDevView('LandingLayoutTestScreen'),
    // Unlike withoutBars, this leaves the bottom tabs alone and does not set drawBehind.
    options: () => ({ topBar: { visible: false } }),
  },
  one: { load: loadDevView('PaletteScreen') },
  test_icons: { load: loadDevView('IconGalleryScreen') },
  tabs: { load: loadDevView('TabsDemoScreen') },
  zoom: { load: loadDevView('ZoomDemoScreen') },
  lang: { load: loadDevView('LangTestScreen') },
  logs: { load: loadDevView('DevLogsScreen') },
  simple_slider: {
    load: loadDevView('SimpleHorizontalSlider'),
  },
  push_test: { load: loadDevView('LinkTesterScreen') },
  url_tests: { load: loadDevView('UrlTestsScreen') },
  timer: { load: loadDevView('TimerTestScreen') },
  utils_app: { load: loadDevView('UtilsAppScreen') },
} satisfies ScreenTable;
