import { Logger } from '@/utils/log/logger';
import { runtimeOptionsFor } from './configuration';
import { PaymentTpayAll } from './methods';
import { PaymentTpayBase } from './PaymentTpayBase';

/** Fetches the channels, which the SDK tells only once it is configured. Never rejects. */
export async function prepareTpay(country: string) {
  const all = new PaymentTpayAll('tpay_all');
  if (!all.isConfigured()) return;
  await all.configureTpay(all.getTpayPaymentMethods(), runtimeOptionsFor(country)).catch(Logger.warn);
  await PaymentTpayBase.prefetchTpayChannels();
}
