import { Emitter } from '@/utils/async/emitter';

type PaymentEvents = {
  /** A wallet method has heard whether the device can pay. */
  'native-check:done': [{ id: string; available: boolean }];
};

export const paymentsBus = new Emitter<PaymentEvents>();
