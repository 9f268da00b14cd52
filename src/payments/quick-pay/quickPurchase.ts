/*
 * Carries a quick purchase from the press to the payment status screen. `startPurchase` either
 * opens the size sheet or takes the shared flag, shows the loader and lets `buy` order, pay and
 * navigate. Errors from any of these steps come back to it, and it clears the flag and the loader
 * before showing an alert.
 */
import { alert } from '@/components/modals/alertShortcuts';
import type { QuickPayButtonProps } from '@/components/product/quick-pay/QuickPaySlot';
import { productToggleActions } from '@/components/product/toggles/productToggleActions';
import { getTranslatedOrNot } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { payOrder } from '@/payments/ordering/payOrder';
import type { Payment } from '@/payments/Payment';
import { getStore } from '@/store/store';
import { awaitSomeTime } from '@/utils/time/durations';
import { placeQuickOrder } from './quickOrder';

const STATUS_DELAY = 250;

/** Shared by all buttons: a second press, on whichever of them, must not start a second purchase. */
let isPurchasing = false;

async function buy({ prod }: QuickPayButtonProps, method: Payment) {
  const checkout_data = await getStore().dispatch(placeQuickOrder(prod, method));
  if (!checkout_data) return;
  const report = await payOrder(method, checkout_data);
  // A cancelled payment ends without a status screen; the caller still hides the loader.
  if (report.status === 'canceled') return;
  await awaitSomeTime(STATUS_DELAY);
  NavigationService.navigate('payment_status', {
    ...report,
    order: checkout_data.order_data,
    checkout_data,
    payment_method_id: method.getId(),
  });
}

/** Buys at once or, where there are sizes to choose from, opens their sheet, which has a button of its own. */
export async function startPurchase(props: QuickPayButtonProps, method: Payment) {
  const { prod, showLoader, hideLoader, modalRef } = props;
  if (isPurchasing) return;

  function end() {
    modalRef?.close();
    hideLoader();
  }

  try {
    // This branch returns before the flag is taken, otherwise the sheet's own button could not
    // start the purchase. The sheet receives `end` as its `hideLoader`, so finishing there also
    // closes the modal given here.
    if ('sizes' in prod && prod.sizes && prod.sizes.length > 1) {
      const quickPayProps = { showLoader, hideLoader: end, fromSizeSelector: true };
      const sheet = { cart: getStore().getState().cart.items, quickPayProps };
      await productToggleActions.switchToCart({ prod, dontRemove: true, ext_params: { props: sheet } });
      return;
    }
    isPurchasing = true;
    showLoader();
    await buy(props, method);
    isPurchasing = false;
    end();
  } catch (error) {
    // Without this reset, one failed purchase would block every quick button until the app
    // restarts.
    isPurchasing = false;
    end();
    alert(getTranslatedOrNot(String(error)));
  }
}
