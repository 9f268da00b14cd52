import { cartScreens } from './cart';
import type { ScreenTable } from './types';

const withoutBars = () => ({
  topBar: { visible: false, drawBehind: true },
  bottomTabs: { visible: false, drawBehind: true },
});

const testList = { load: async () => (await import('@/dev/screens/TestListScreen')).TestListScreen };
const draft = { load: async () => (await import('@/dev/screens/DraftScreen')).DraftScreen };
const carousels = {
  load: async () => (await import('@/dev/carousel/CarouselDemoScreen')).CarouselDemoScreen,
};
const fullWebView = {
  load: async () => (await import('@/dev/screens/FFScreen')).FFScreen,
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
    load: async () => (await import('@/dev/landing-test/LandingLayoutTestScreen')).LandingLayoutTestScreen,
    options: () => ({ topBar: { visible: false } }),
  },
  one: { load: async () => (await import('@/dev/screens/PaletteGrid')).PaletteScreen },
  test_icons: { load: async () => (await import('@/dev/screens/IconGalleryScreen')).IconGalleryScreen },
  tabs: { load: async () => (await import('@/dev/screens/smallScreens')).TabsDemoScreen },
  zoom: { load: async () => (await import('@/dev/screens/smallScreens')).ZoomDemoScreen },
  lang: { load: async () => (await import('@/dev/screens/smallScreens')).LangTestScreen },
  logs: { load: async () => (await import('@/dev/screens/smallScreens')).DevLogsScreen },
  simple_slider: {
    load: async () => (await import('@/dev/screens/SimpleHorizontalSlider')).SimpleHorizontalSlider,
  },
  push_test: { load: async () => (await import('@/dev/screens/LinkTesterScreen')).LinkTesterScreen },
  url_tests: { load: async () => (await import('@/dev/url-tests/UrlTestsScreen')).UrlTestsScreen },
  timer: { load: async () => (await import('@/dev/timer/TimerTestScreen')).TimerTestScreen },
  utils_app: { load: async () => (await import('@/dev/launcher/UtilsAppScreen')).UtilsAppScreen },
} satisfies ScreenTable;
