import { CarouselDemoScreen } from './carousel/CarouselDemoScreen';
import { DemoScreen } from './catalogue/DemoScreen';
import { LandingLayoutTestScreen } from './landing-test/LandingLayoutTestScreen';
import { UtilsAppScreen } from './launcher/UtilsAppScreen';
import { DevElement } from './panel/DevElement';
import { AdyenDemoApp } from './payments/adyen/AdyenDemoApp';
import { PaymentsTestScreen } from './payments/PaymentsTestScreen';
import { P24TestScreen } from './payments/przelewy24/P24TestScreen';
import { TpayExample } from './payments/tpay/TpayExample';
import { AllScreensTestScreen } from './screen-tester/AllScreensTestScreen';
import { DraftScreen } from './screens/DraftScreen';
import { FFScreen } from './screens/FFScreen';
import { GestureModalTestScreen } from './screens/GestureModalTestScreen';
import { IconGalleryScreen } from './screens/IconGalleryScreen';
import { LightboxDemoScreen } from './screens/LightboxDemoScreen';
import { LinkTesterScreen } from './screens/LinkTesterScreen';
import { NavDebugScreen } from './screens/NavDebugScreen';
import { PaletteScreen } from './screens/PaletteGrid';
import { SimpleHorizontalSlider } from './screens/SimpleHorizontalSlider';
import { DevLogsScreen, LangTestScreen, TabsDemoScreen, ZoomDemoScreen } from './screens/smallScreens';
import { TestListScreen } from './screens/TestListScreen';
import { TimerTestScreen } from './timer/TimerTestScreen';
import { UrlTestsScreen } from './url-tests/UrlTestsScreen';

/** Loaded as one: the bundler would move whatever separate loads share into the start-up code. */
export const devViews = {
  AdyenDemoApp,
  AllScreensTestScreen,
  CarouselDemoScreen,
  DemoScreen,
  DevElement,
  DevLogsScreen,
  DraftScreen,
  FFScreen,
  GestureModalTestScreen,
  IconGalleryScreen,
  LandingLayoutTestScreen,
  LangTestScreen,
  LightboxDemoScreen,
  LinkTesterScreen,
  NavDebugScreen,
  P24TestScreen,
  PaletteScreen,
  PaymentsTestScreen,
  SimpleHorizontalSlider,
  TabsDemoScreen,
  TestListScreen,
  TimerTestScreen,
  TpayExample,
  UrlTestsScreen,
  UtilsAppScreen,
  ZoomDemoScreen,
};
