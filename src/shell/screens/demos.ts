/*
 * Declares routes for demos and tests, whose components all come from the one devViews module by
 * way of loadDevView. The first table is spread into the complete one in allScreens.ts. The second
 * stays out of it and is not checked against ScreenTable, so its route name is not verified here.
 */
import { getDefaultCartButtons, getNotificationsButtons } from '@/navigation/setup/buttons';
import { loadDevView } from './loadDevView';
import type { ScreenTable } from './types';

export const demoScreens = {
  demo: {
    load: loadDevView('DemoScreen'),
    // Both helpers return lists, which are joined into one with the cart buttons first.
    options: () => ({ topBar: { rightButtons: [...getDefaultCartButtons(), ...getNotificationsButtons()] } }),
    extraOptions: { noShadow: true },
  },
  empty: { load: loadDevView('NavDebugScreen') },
  lightbox: { load: loadDevView('LightboxDemoScreen') },
  test_modal: {
    load: loadDevView('GestureModalTestScreen'),
  },
  test_all_screens: {
    load: loadDevView('AllScreensTestScreen'),
  },
  p24: { load: loadDevView('P24TestScreen') },
  tpay_test: { load: loadDevView('TpayExample') },
  adyen_test: { load: loadDevView('AdyenDemoApp') },
} satisfies ScreenTable;

/** Registered on developers' devices alone. */
export const devOnlyScreens = {
  test_payments: { load: loadDevView('PaymentsTestScreen') },
};
