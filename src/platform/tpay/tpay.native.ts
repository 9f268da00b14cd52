/*
 * Adapts the app's plain configuration and transactions to the Tpay SDK. The SDK is loaded at
 * first need, and the configuration is rebuilt from its classes and enums. Both ways of
 * configuring set one shared flag, and the request for channels looks at that flag, so a
 * configuration must succeed first.
 */
import { NativeModules } from 'react-native';
import type { Localized, Tpay, TpayConfiguration } from './types';

const CONFIGURED = 'configurationSuccess';

/**
 * Importing this module does not load the SDK; repeated calls get the same loaded module.
 */
const loadSdk = () => import('react-native-tpay');

async function toSdkConfiguration({
  merchant,
  merchantDetails,
  languages,
  paymentMethods,
}: TpayConfiguration) {
  const sdk = await loadSdk();
  const { authorization, applePay, googlePay } = merchant;
  // Lists a text once for each language. A language added to TpayLanguage needs a line here as
  // well, as the compiler would not miss it.
  const localized = ({ pl, en }: Localized) => [
    new sdk.LocalizedString(sdk.Language.pl, pl),
    new sdk.LocalizedString(sdk.Language.en, en),
  ];
  // The SDK's constructors take their arguments by position. The three localized texts have the
  // same type, so swapping two would still compile.
  return new sdk.TpayConfiguration(
    new sdk.Merchant(
      new sdk.MerchantAuthorization(authorization.clientId, authorization.clientSecret),
      sdk.TpayEnvironment[merchant.environment],
      new sdk.CertificatePinningConfiguration(merchant.publicKeyHash),
      merchant.blikAliasToRegister ?? '',
      new sdk.WalletConfiguration(
        new sdk.GooglePayConfiguration(googlePay.merchantId),
        new sdk.ApplePayConfiguration(applePay.merchantIdentifier, applePay.countryCode),
      ),
    ),
    new sdk.MerchantDetails(
      localized(merchantDetails.displayName),
      localized(merchantDetails.headquarters),
      localized(merchantDetails.regulations),
    ),
    new sdk.Languages(
      sdk.Language[languages.preferred],
      languages.supported.map((language) => sdk.Language[language]),
    ),
    new sdk.PaymentMethods(
      paymentMethods.methods.map((kind) => sdk.PaymentMethod[kind]),
      paymentMethods.wallets.map((kind) => sdk.DigitalWallet[kind]),
      paymentMethods.installments.map((kind) => sdk.InstallmentPayment[kind]),
    ),
  );
}

/** Asked for its channels before a configuration has succeeded, Android's SDK throws natively and ends the app. */
let isConfigured = false;

export const tpay: Tpay = {
  // Looks for the native module itself, without loading the SDK.
  isLinked: () => Boolean(NativeModules.TpayRNModule),
  async configure(configuration) {
    const result = await (await loadSdk()).configure(await toSdkConfiguration(configuration));
    // A success is never taken back: a later configuration that fails leaves the flag set.
    isConfigured ||= result.type === CONFIGURED;
    return result;
  },
  async configureNatively(configuration) {
    const json = JSON.stringify(await toSdkConfiguration(configuration));
    const answer: string | undefined = await NativeModules.TpayRNModule.configure(json);
    // The answer is text, so the quoted word is searched for instead of parsing it.
    // '{"type":"validationError"}' does not hold it, and a missing answer counts as no success.
    isConfigured ||= Boolean(answer?.includes(`"${CONFIGURED}"`));
    return answer;
  },
  // Before a success this answers with a message and no channels, and does not throw.
  getAvailablePaymentChannels: async () =>
    isConfigured ? (await loadSdk()).getAvailablePaymentChannels() : { message: 'Tpay is not configured' },
  // Android's SDK would read a missing hidden description as the word "null".
  startPayment: async (transaction) =>
    (await loadSdk()).startPayment({
      ...transaction,
      hiddenDescription: transaction.hiddenDescription ?? '',
    }),
};
