/*
 * Feeds the Przelewy24 example panel with the PLN merchant entry, the sandbox flag and a
 * stand-alone Apple Pay handler. Success, cancel and error callbacks do nothing, so an outcome
 * leaves no trace through them.
 */
import { noop } from 'es-toolkit';
import { useEffect } from 'react';
import { settings } from '@/config/settings';
import { P24Payment } from '@/payments/przelewy24/P24Payment';
import { entryOf, payments } from '@/payments/table/payments';
import { setGlobalMe } from '@/utils/log/debug';
import { awaitSomeTime } from '@/utils/time/durations';
import { P24ExamplePanel } from './P24ExamplePanel';

/** As long as a slow server would take to register the payment. */
const REGISTRATION_MS = 6000;

/**
 * The panel gets its token only after 6000 ms, which leaves time to watch the pending state.
 */
async function onApplePayToken() {
  await awaitSomeTime(REGISTRATION_MS);
  return settings.demos.p24Token;
}

export function P24TestScreen() {
  const { currencies, config, is_test } = payments.przelewy24;

  // The empty list keeps this to mounting.
  useEffect(() => {
    setGlobalMe({ onApplePayToken }, 'p24_ex');
    setGlobalMe(P24Payment, 'p24_lib');
  }, []);

  return (
    <P24ExamplePanel
      merchantId={Number(currencies.PLN.merchantId)}
      crc={currencies.PLN.crc}
      sslPinning={config.sslPinningEnabled}
      isSandbox={is_test}
      appleMerchantId={entryOf('applepay').config?.appleMerchantId}
      onApplePayToken={onApplePayToken}
      onSuccess={noop}
      onCancel={noop}
      onError={noop}
    />
  );
}
