/*
 * Ties the checkout routes to their screens, each imported when its load is called. Only the
 * payment status route sets bar options, and its button is built at the moment those options are
 * asked for.
 */
import { generateButton } from '@/navigation/setup/buttons';
import type { ScreenTable } from './types';

export const checkoutScreens = {
  delivery_points: {
    // This flag drops the safe area alone; the shadow has its own flag, and withoutExtras would
    // remove both.
    load: async () =>
      (await import('@/screens/checkout/delivery-points/DeliveryPointsScreen')).DeliveryPointsScreen,
    extraOptions: { withoutSafeArea: true },
  },
  vat_modal: {
    load: async () => (await import('@/screens/checkout/invoice/VatModal')).VatModal,
    extraOptions: { noShadow: true },
  },
  gift_wrap: {
    load: async () => (await import('@/screens/checkout/gift-wrap/GiftWrapScreen')).GiftWrapScreen,
  },
  internal_payment: {
    load: async () => (await import('@/screens/checkout/card-form/PaymentScreen')).PaymentScreen,
  },
  payment_status: {
    load: async () =>
      (await import('@/screens/checkout/payment-status/PaymentStatusScreen')).PaymentStatusScreen,
    // The helper takes a bare name here, where the filters route passes an object with an id and a
    // text.
    options: () => ({ topBar: { leftButtons: [generateButton('close')] } }),
  },
  order: { load: async () => (await import('@/screens/checkout/order/OrderScreen')).OrderScreen },
} satisfies ScreenTable;
