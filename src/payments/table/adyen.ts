/*
 * Builds the Adyen part of the payment table. Each live entry joins what its way of paying has in
 * common with the live settings, and each test entry is derived from its live twin. A change to a
 * live entry's name, picture or position therefore reaches the test entry too.
 */
import { config } from '@/config/config';
import { settings } from '@/config/settings';
import { APP_SCHEME } from '@/utils/web/origin';
import { marks } from './marks';
import { applePayEntry, blikEntry, cardsEntry, googlePayEntry, SHOP_NAME } from './shared';
import type { AdyenSettings, PaymentEntry } from './types';

const { adyen } = settings;

const liveSettings: AdyenSettings = {
  merchant_account: adyen.merchantAccount,
  payment_env: 'live',
  api: {
    // A developer may switch servers while the app runs.
    get url() {
      return `${config.api.url}/adyen`;
    },
    client_key: adyen.clientKey,
    key: adyen.apiKey,
  },
  return_url: `${APP_SCHEME}://open/adyen/returnUrl`,
  merchant_id: settings.applePayMerchantId,
  merchant_label: SHOP_NAME,
  payment_label: SHOP_NAME,
  is_test: false,
};

/**
 * `api` is replaced as a whole, so neither the live address nor the live keys remain in it. The
 * merchant account, return address and payment label are still the live ones.
 */
const testSettings: AdyenSettings = {
  ...liveSettings,
  payment_env: 'test',
  api: { url: adyen.testApiUrl, client_key: adyen.testClientKey, key: adyen.testApiKey },
  merchant_id: adyen.testApplePayMerchantId,
  merchant_label: `[TEST] ${SHOP_NAME}`,
  is_test: true,
};

const live = {
  adyen: { ord: 5, db_code_id: 1008, name: 'adyen', img: marks.adyen, config: liveSettings },
  applepay_adyen: { ...applePayEntry, play_haptic: true, config: liveSettings },
  googlepay_adyen: { ...googlePayEntry, img_transparent: true, config: liveSettings },
  blik_adyen: { ...blikEntry, ord: 1, config: liveSettings },
  cards_adyen: { ...cardsEntry, ord: 1, config: liveSettings },
} satisfies Record<string, PaymentEntry>;

/**
 * The overriding fields must follow the spread, or the live settings would win. The platform is
 * kept, so the Google Pay test entry is still for Android alone.
 */
const forTests = (entry: PaymentEntry) => ({ ...entry, dev_only: true, config: testSettings });

export const adyenEntries = {
  ...live,
  test_adyen: forTests(live.adyen),
  test_adyen_applepay: forTests(live.applepay_adyen),
  test_adyen_googlepay: forTests(live.googlepay_adyen),
  test_adyen_cards: forTests(live.cards_adyen),
  test_adyen_blik: forTests(live.blik_adyen),
};
