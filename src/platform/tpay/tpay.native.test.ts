/*
 * Checks the gate in front of the channel request, with the SDK's real JavaScript running over a
 * mocked native module. The gate is module state that stays open once opened, so the refused
 * configurations must come before the successful one.
 */
import { NativeModules } from 'react-native';
import { tpay } from './tpay.native';
import type { TpayConfiguration } from './types';

// Metro bundles the package's source. Its compiled form cannot be loaded.
jest.mock('react-native-tpay', () => jest.requireActual('react-native-tpay/src/index'));

const words = { pl: 'Ostrel', en: 'Ostrel' };
const configuration: TpayConfiguration = {
  merchant: {
    authorization: { clientId: 'client', clientSecret: 'secret' },
    environment: 'sandbox',
    publicKeyHash: 'pin',
    googlePay: { merchantId: '1' },
    applePay: { merchantIdentifier: 'merchant.example', countryCode: 'PL' },
  },
  merchantDetails: { displayName: words, headquarters: words, regulations: words },
  languages: { preferred: 'pl', supported: ['pl'] },
  paymentMethods: { methods: ['blik'], wallets: [], installments: [] },
};

test('the native side is asked for channels only once a configuration has succeeded', async () => {
  // The native side answers in JSON text, which the SDK's JavaScript parses before the result is
  // returned.
  const native = {
    configure: jest.fn(),
    getAvailablePaymentChannels: jest.fn(async () => '{"type":"success","channels":[{"id":64}]}'),
  };
  NativeModules.TpayRNModule = native;

  // Both ways of configuring get this refusal, and neither may open the gate.
  native.configure.mockResolvedValue('{"type":"validationError","value":"No"}');
  await tpay.configure(configuration);
  await tpay.configureNatively(configuration);
  expect((await tpay.getAvailablePaymentChannels()).channels).toBeUndefined();
  // Missing channels alone would not prove the point, as a native call that failed could give the
  // same.
  expect(native.getAvailablePaymentChannels).not.toHaveBeenCalled();

  // After this answer the same request reaches the native side, and its one channel comes back as
  // an object.
  native.configure.mockResolvedValue('{"type":"configurationSuccess"}');
  await tpay.configure(configuration);
  expect((await tpay.getAvailablePaymentChannels()).channels).toEqual([{ id: 64 }]);
});
