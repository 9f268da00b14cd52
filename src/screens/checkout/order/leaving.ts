/*
 * Takes the shopper out of the order, either back to the cart or on to the payment status.
 */
import { confirm } from '@/components/modals/alertShortcuts';
import { NavigationService } from '@/navigation/NavigationService';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { isDevMode } from '@/runtime/devMode';

export function backToCart(componentId: string) {
  const leave = () => void NavigationService.replaceRoot(componentId, 'cart');
  if (isDevMode()) confirm('The order is empty. Return to the cart?', leave);
  else leave();
}

/** In its modal the order gives way to the status, so that it cannot be placed again. */
export async function openStatus(componentId: string, params: PaymentStatusParams) {
  // The replaced root gets these fields under camelCase names, while the ordinary navigation calls
  // get the params as they came.
  const { order_data, checkout_data, payment_method_id, wku_ids, ...rest } = params;
  const props = {
    ...rest,
    orderData: order_data,
    checkoutData: checkout_data,
    paymentMethodId: payment_method_id,
    wkuIds: wku_ids,
  };
  const opened = NavigationService.hasModals()
    ? await NavigationService.replaceRoot(componentId, 'payment_status', props)
    : NavigationService.navigateFrom(componentId, 'payment_status', params);
  // Only an explicit false counts as not opened. The order is then left first, and the status is
  // opened from wherever that leads.
  if (opened !== false) return;
  void NavigationService.back();
  NavigationService.navigate('payment_status', params);
}
