import { defineArea } from '@sandbox/core/area';
import type { Device } from '@sandbox/core/device';
import { addOrder, markPaid, placedOrders, requireOrder, wireCreatedOrder } from '@sandbox/orders/store';
import { methodRecord, offerChanges, offeredMethods } from '@sandbox/payments/methods';
import type { WirePaymentMethods } from '@/api/wire/checkout';
import type { Id } from '@/utils/ids';

export const payments = defineArea({
  routes: {
    'availablePaymentMethods:get': offeredMethods,
    'paymentMethod:get:id': methodRecord,
  },

  scenarios: {
    paymentMethods: (device: Device, changes: Partial<WirePaymentMethods>) =>
      void Object.assign(offerChanges(device), changes),

    unpaidOrder: (device: Device, method: string, due: number = 1200, currency: string = 'PLN') =>
      wireCreatedOrder(addOrder(device, { method, due, currency })),

    orderPaid: (device: Device, id: Id) => markPaid(requireOrder(device, id)),

    orderPayments: (device: Device) =>
      placedOrders(device).map(({ id, method, due, payment }) => ({ id, method, due, payment })),
  },
});
