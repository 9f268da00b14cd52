/*
 * Plays Tpay's native module, which exchanges JSON texts with the app, and lets a walk act as the
 * shopper on its payment sheet. `configure` and `startPayment` both go through `read`, which
 * reports required fields that are missing. `startPayment` leaves its promise open in `sheet`, and
 * `createTransaction`, `pay` or `close` settles it later through `answer`. Those three throw when
 * no sheet is open.
 */
import { get } from 'es-toolkit/compat';
import type { Host } from '../host/types';

/** What the native side reads without a default (`model/*.kt` and `JsonUtil.kt`; iOS asks for less). */
const REQUIRED = {
  configuration: {
    'merchant.authorization.clientId': 'string',
    'merchant.authorization.clientSecret': 'string',
    'merchant.environment': 'string',
    'merchant.certificatePinningConfiguration.pinnedDomain': 'string',
    'merchant.certificatePinningConfiguration.publicKeyHash': 'string',
    'merchantDetails.merchantDisplayName': 'object',
    'merchantDetails.merchantHeadquarters': 'object',
    'merchantDetails.regulations': 'object',
    'languages.preferredLanguage': 'string',
    'languages.supportedLanguages': 'object',
    'paymentMethods.methods': 'object',
  },
  transaction: {
    amount: 'number',
    description: 'string',
    hiddenDescription: 'string',
    'payerContext.payer.name': 'string',
    'payerContext.payer.email': 'string',
  },
};

type Sheet = { transaction: object; answer: (type: string, text?: string) => void };

/** After `TpayModule.kt` and `TpaySDK.swift`. Both take and give JSON texts, and neither ever rejects. */
export function tpay({ platform, network, clock, settings, fault }: Host) {
  const isIOS = platform === 'ios';
  // The detail goes under `message` on iOS and `value` on Android. When there is no text,
  // `JSON.stringify` leaves the key out.
  const result = (type: string, text?: string) =>
    JSON.stringify({ type, [isIOS ? 'message' : 'value']: text });
  let acceptsConfiguration = true;
  let isConfigured = false;
  let sheet: Sheet | undefined;

  function read(kind: keyof typeof REQUIRED, json: string): object {
    const given = JSON.parse(json);
    // The second test refuses values of the right type that are empty: an amount of 0, an empty
    // text, or null, whose `typeof` is also `object`. An array passes as `object`.
    for (const [path, type] of Object.entries(REQUIRED[kind]))
      if (typeof get(given, path) !== type || !get(given, path)) fault(`Tpay's ${kind} lacks ${path}`);
    return given;
  }

  function openSheet() {
    if (!sheet) throw new Error("Tpay's sheet is not open");
    return sheet;
  }

  const TpayRNModule = {
    async configure(json: string) {
      const clientId = get(read('configuration', json), 'merchant.authorization.clientId');
      if (clientId !== settings.EXPO_PUBLIC_TPAY_CLIENT_ID) fault(`Tpay was given the client id ${clientId}`);
      // `||=` never turns the flag back, so a configuration refused after an accepted one leaves
      // the channels available.
      isConfigured ||= acceptsConfiguration;
      if (acceptsConfiguration) return result('configurationSuccess');
      return result(isIOS ? 'configurationFailure' : 'validationError', 'Invalid');
    },
    async getAvailablePaymentChannels() {
      if (!isConfigured)
        fault('Tpay was asked for its channels before it was configured, which throws natively');
      const { channels } = await clock.later(0, () => network.tellSandbox('/tpay/channels', {}));
      return JSON.stringify({ type: 'success', channels });
    },
    startPayment: (json: string) =>
      new Promise((resolve) => {
        // A promise settles once. After `createTransaction` has answered, the sheet stays open and
        // `pay` can still tell the sandbox, but its own answer changes nothing for the app.
        sheet = { transaction: read('transaction', json), answer: (...told) => resolve(result(...told)) };
      }),
  };

  return {
    modules: { TpayRNModule },
    refuseConfiguration() {
      acceptsConfiguration = false;
    },
    isOpen: () => Boolean(sheet),
    /** The shopper has picked a bank. This settles `startPayment`, so the app hears nothing of what follows. */
    createTransaction: () => openSheet().answer('paymentCreated', 'TR-1'),
    async pay() {
      // The sandbox is told first and awaited, so the payment has been reported there by the time
      // the app hears that it is complete.
      await network.tellSandbox('/tpay/transactions', { ...openSheet().transaction, decision: 'approve' });
      openSheet().answer('paymentCompleted', 'TR-1');
      sheet = undefined;
    },
    close() {
      openSheet().answer('moduleClosed');
      sheet = undefined;
    },
  };
}
