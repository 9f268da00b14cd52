import { getModalRef } from '@/components/modals/host/modalRef';
import { getArrival } from '@/links/arrival';
import { nav_store } from '@/navigation/navStore';
import type { RouteName } from '@/navigation/routes';
import { openInstancesOf } from '@/navigation/service/componentMap';
import { appState } from '@/platform/appState/appState';
import { isPaymentUnderWay } from '@/runtime/paymentsUnderWay';

const CHECKOUT_ROUTES: RouteName[] = [
  'cart',
  'order_unlogged',
  'order',
  'internal_payment',
  'payment_status',
  'webview_modal',
];

/** The forms that open on a tab's stack, not as a modal. */
const FORM_ROUTES: RouteName[] = [
  'login',
  'register',
  'restore_pass',
  'reset_pass',
  'change_password',
  'feedback',
  'order_refund',
  'gift_wrap',
  'wku',
  'wku_check_balance',
  'streetwear_club_lottery',
];

/** A restart would lose what the shopper has typed, chosen or tapped, so the update then waits for the next start. */
export const holdsRestart = () =>
  // Out of sight, an iPhone has no window to measure for the new layout, and Android may have none to restart.
  appState.current() === 'background' ||
  isPaymentUnderWay() ||
  getArrival() !== undefined ||
  nav_store.hasModals() ||
  Boolean(getModalRef()?.isOpen()) ||
  [...CHECKOUT_ROUTES, ...FORM_ROUTES].some((route) => openInstancesOf(route).length > 0) ||
  // Quick pay's sheet is the system's, over the product page, and a return from it looks for updates.
  nav_store.getCurrentScreenName() === 'product_show';
