import { delay } from 'es-toolkit';
import { alert } from '@/components/modals/alertShortcuts';
import type { QuickPayButtonProps } from '@/components/product/quick-pay/QuickPaySlot';
import { productToggleActions } from '@/components/product/toggles/productToggleActions';
import { NavigationService } from '@/navigation/NavigationService';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { IN_PROGRESS } from '@/payments/attempt';
import { successStatusOf } from '@/payments/orderRecords';
import type { Payment } from '@/payments/Payment';
import { getStore } from '@/store/store';
import { placeQuickOrder, type QuickOrder } from './quickOrder';

type Result = Pick<PaymentStatusParams, 'msg' | 'status'>;

const STATUS_DELAY = 250;

/** Shared by all buttons: a second press, on whichever of them, must not make a second order. */
let isPurchasing = false;

/** A cancelled payment has no result. */
const pay = (method: Payment, { checkout, isPayable }: QuickOrder) =>
  new Promise<Result | undefined>((resolve) => {
    if (!isPayable) return resolve({ status: 'failed' });
    if (Number(checkout.amount) === 0) return resolve({ status: 'in_progress', msg: IN_PROGRESS });
    method.initCheckout(
      checkout,
      (msg) => resolve({ status: successStatusOf(msg), msg }),
      () => resolve(undefined),
      (msg) => resolve({ status: 'failed', msg }),
    );
  });

async function buy({ prod }: QuickPayButtonProps, method: Payment) {
  const placed = await getStore().dispatch(placeQuickOrder(prod, method));
  if (!placed) return;
  const payment_method_id = method.getPaymentId();
  const result = await pay(method, placed);
  if (!result) return;
  await delay(STATUS_DELAY);
  NavigationService.navigate('payment_status', {
    ...result,
    order: placed.checkout.order_data,
    checkout_data: placed.checkout,
    payment_method_id,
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
    isPurchasing = false;
    end();
    alert(String(error));
  }
}
