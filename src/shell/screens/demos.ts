import { getDefaultCartButtons, getNotificationsButtons } from '@/navigation/setup/buttons';
import type { ScreenTable } from './types';

export const demoScreens = {
  demo: {
    load: async () => (await import('@/dev/catalogue/DemoScreen')).DemoScreen,
    options: () => ({ topBar: { rightButtons: [...getDefaultCartButtons(), ...getNotificationsButtons()] } }),
    extraOptions: { noShadow: true },
  },
  empty: { load: async () => (await import('@/dev/screens/NavDebugScreen')).NavDebugScreen },
  lightbox: { load: async () => (await import('@/dev/screens/LightboxDemoScreen')).LightboxDemoScreen },
  test_modal: {
    load: async () => (await import('@/dev/screens/GestureModalTestScreen')).GestureModalTestScreen,
  },
  test_all_screens: {
    load: async () => (await import('@/dev/screen-tester/AllScreensTestScreen')).AllScreensTestScreen,
  },
  p24: { load: async () => (await import('@/dev/payments/przelewy24/P24TestScreen')).P24TestScreen },
  tpay_test: { load: async () => (await import('@/dev/payments/tpay/TpayExample')).TpayExample },
  adyen_test: { load: async () => (await import('@/dev/payments/adyen/AdyenDemoApp')).AdyenDemoApp },
} satisfies ScreenTable;

/** Registered on developers' devices alone. */
export const devOnlyScreens = {
  test_payments: { load: async () => (await import('@/dev/payments/PaymentsTestScreen')).PaymentsTestScreen },
};
