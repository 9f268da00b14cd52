/*
 * Checks which settings are refused and with what message, and how the native answer is read once
 * the SDK's own call has failed.
 */
import { payments } from '@/payments/table/payments';
import { tpay } from '@/platform/tpay/tpay';
import type { TpayKinds } from '@/platform/tpay/types';
import { configureSdk, getTpayConfiguration, runtimeOptionsFor } from './configuration';

/**
 * The cases change single keys of these settings, so the table's entry must itself be complete and
 * hold a certificate hash, or another message would come first.
 */
const settings = payments.tpay_all.config;
const cards: TpayKinds = { methods: ['card'], wallets: [], installments: [] };

// The empty country fails on its blank country code, as the regulations address is still built. In
// the second case the keys are named in the order of the required list, not in that of the
// changes.
test.each([
  [{}, '', 'Missing Tpay runtime options (regulationsUrl/applePayCountryCode)'],
  [
    { googlePayMerchantId: '', clientSecret: '' },
    'PL',
    'Missing Tpay config keys: clientSecret, googlePayMerchantId',
  ],
  [{ certificatePinningHash: '' }, 'PL', 'Missing certificatePinningHash for card payments'],
])('the settings %j for "%s" are refused', (changes, country, message) => {
  expect(() => getTpayConfiguration({ ...settings, ...changes }, cards, runtimeOptionsFor(country))).toThrow(
    message,
  );
});

test.each([
  ['{"type":"configurationSuccess"}', undefined],
  ['{"type":"validationError"}', 'Configuration failed: validationError'],
  ['<html>', 'Unable to parse configure result'],
  [undefined, 'No configure response'],
])('when the SDK throws, its native answer %s is read', async (answer, message) => {
  jest.spyOn(tpay, 'configure').mockRejectedValue(new Error('Unknown result type'));
  jest.spyOn(tpay, 'configureNatively').mockResolvedValue(answer);
  // toEqual ignores undefined properties, so a success without a message still matches.
  expect(await configureSdk(getTpayConfiguration(settings, cards, runtimeOptionsFor('pl')))).toEqual({
    type: message ? 'methodCallError' : 'configurationSuccess',
    message,
  });
});
