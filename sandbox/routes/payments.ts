/*
 * Serves the payment calls of the sandbox and stands in for the payment providers behind them. The
 * routes pass each call to a handler of the payments modules, while web mounts the pages of four
 * providers on one app. The scenarios work on the orders and the offer of a single device, so a
 * test can place an unpaid order, settle or cancel it, and read back what was paid.
 */
import { defineArea } from '@sandbox/core/area';
import type { Device } from '@sandbox/core/device';
import { addOrder, markPaid, placedOrders, requireOrder, wireCreatedOrder } from '@sandbox/orders/store';
import { answerAdyen } from '@sandbox/payments/adyen';
import { adyenTestApi } from '@sandbox/payments/adyenTestApi';
import { methodRecord, offerChanges, offeredMethods } from '@sandbox/payments/methods';
import { payPages } from '@sandbox/payments/payPages';
import { przelewy24, registerApplePayment } from '@sandbox/payments/przelewy24';
import { tpay } from '@sandbox/payments/tpay';
import type { WirePaymentMethods } from '@/api/wire/checkout';
import type { Id } from '@/utils/data/ids';

export const payments = defineArea({
  routes: {
    'availablePaymentMethods:get': offeredMethods,
    'paymentMethod:get:id': methodRecord,
    'applepayPaymentRequest:post': registerApplePayment,
    'adyen:post:id': (call) => answerAdyen(call.id, call),
  },

  web(app) {
    for (const provider of [payPages, przelewy24, tpay, adyenTestApi]) provider(app);
  },

  scenarios: {
    // The fields are merged into the object that offerChanges returns, so a field that changes
    // does not name keeps its value there.
    paymentMethods: (device: Device, changes: Partial<WirePaymentMethods>) =>
      void Object.assign(offerChanges(device), changes),

    unpaidOrder: (device: Device, method: string, due: number = 1200, currency: string = 'PLN') =>
      wireCreatedOrder(addOrder(device, { method, due, currency })),

    orderPaid: (device: Device, id: Id) => markPaid(requireOrder(device, id)),

    orderCancelled(device: Device, id: Id) {
      requireOrder(device, id).stage = 'cancelled';
    },

    orderPayments: (device: Device) =>
      placedOrders(device).map(({ id, method, due, payment }) => ({ id, method, due, payment })),
  },
});
