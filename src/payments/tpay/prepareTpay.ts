import { withTimeout } from 'es-toolkit';
import { Logger } from '@/utils/log/logger';
import { runtimeOptionsFor } from './configuration';
import { PaymentTpayAll } from './methods';
import { PaymentTpayBase } from './PaymentTpayBase';

const PATIENCE_MS = 5000;

/**
 * Fetches the channels, which the SDK tells only once it is configured. Never rejects. Late channels bring their
 * methods along when they come, as no other provider's should wait for them.
 */
export async function prepareTpay(country: string) {
  const all = new PaymentTpayAll('tpay_all');
  if (!all.isConfigured()) return;
  await all.configureTpay(all.getTpayPaymentMethods(), runtimeOptionsFor(country)).catch(Logger.warn);
  await withTimeout(async () => PaymentTpayBase.prefetchTpayChannels(), PATIENCE_MS).catch(Logger.warn);
}
