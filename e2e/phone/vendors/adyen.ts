/*
 * Plays Adyen's native modules for a simulated phone: it checks the configuration the app passes,
 * remembers the open sheet and lets a walk answer for the shopper through events. `isAvailable`
 * and `open` both run `check`; `open` then fills the shared `sheet`, `handle` adds an action to
 * it, and `submit` and `returnFromBank` read it back into what they emit. So a sheet must be open
 * before `submit` carries a type, and an action handled before the return carries a redirect
 * result.
 */
import { ignoring } from '../host/modules';
import type { Host } from '../host/types';

const EVENTS = ['didSubmitCallback', 'didProvideCallback', 'didCompleteCallback', 'didFailCallback'];

type Configuration = {
  clientKey?: string;
  countryCode?: string;
  amount?: { value: number; currency: string };
  applepay?: { merchantID?: string; merchantName?: string };
};
type Action = { paymentData: string };
type Sheet = { module: string; type?: string; amount: Configuration['amount']; action?: Action };

/** After the modules and configuration parsers of the SDK's `android/` and `ios/`. */
export function adyen({ platform, settings, emit, fault }: Host) {
  const isIOS = platform === 'ios';
  // One variable serves every component, so opening a second replaces the first, and `hide` on
  // whichever module empties it.
  let sheet: Sheet | undefined;

  function check(module: string, { clientKey, amount, countryCode, applepay }: Configuration) {
    if (clientKey !== settings.EXPO_PUBLIC_ADYEN_CLIENT_KEY)
      fault(`${module} was given the key ${clientKey}`);
    // `Number.isInteger` refuses a missing amount as well as a fraction: 1999 passes and 19.99
    // does not.
    if (!Number.isInteger(amount?.value) || !amount?.currency || !countryCode)
      fault(`${module} needs a country and an amount in minor units`);
    if (module === 'AdyenApplePay' && !(applepay?.merchantID && applepay.merchantName))
      fault(`${module} needs the merchant's id and name`);
  }

  const base = {
    ...ignoring('addListener removeListeners'),
    supportedEvents: EVENTS,
    hide() {
      sheet = undefined;
    },
  };

  const component = (module: string) => ({
    ...base,
    async isAvailable(_method: object, configuration: Configuration) {
      check(module, configuration);
      return true;
    },
    open({ paymentMethods }: { paymentMethods: { type: string }[] }, configuration: Configuration) {
      check(module, configuration);
      const wallet = { AdyenApplePay: /^applepay$/, AdyenGooglePay: /^(paywithgoogle|googlepay)$/ }[module];
      // Drop-in and instant have no pattern in `wallet`, so the test gives undefined and `?? true`
      // takes the first method listed. For AdyenApplePay, a list of `scheme` and `applepay` gives
      // `applepay`.
      const method = paymentMethods.find(({ type }) => wallet?.test(type) ?? true);
      if (!method) fault(`${module} was not given its payment method`);
      sheet = { module, type: method?.type, amount: configuration.amount };
    },
    handle(action: Action) {
      if (sheet) sheet.action = action;
      else fault(`${module} was given an action after it had closed`);
    },
  });

  const otherWallet = { ...base, isAvailable: async () => false };

  return {
    modules: {
      AdyenApplePay: isIOS ? component('AdyenApplePay') : otherWallet,
      AdyenGooglePay: isIOS ? otherWallet : component('AdyenGooglePay'),
      AdyenDropIn: component('AdyenDropIn'),
      AdyenInstant: component('AdyenInstant'),
      AdyenAction: base,
      AdyenComponentBus: { ...base, ...ignoring('unsubscribe') },
      AdyenCSE: {},
      SessionHelper: base,
    },
    sheet: () => sheet,
    /** The sandbox reads `decision` where Adyen would decrypt a card or a wallet's token. */
    submit: (decision: 'approve' | 'decline') =>
      emit('didSubmitCallback', { paymentData: { paymentMethod: { type: sheet?.type, decision } } }),
    /** The shopper has seen the voucher by which they will pay elsewhere. */
    closeVoucher: () => emit('didCompleteCallback', { resultCode: 'PresentToShopper' }),
    returnFromBank: () =>
      emit('didProvideCallback', { details: { redirectResult: sheet?.action?.paymentData } }),
  };
}
