/*
 * Builds the Tpay part of the payment table from two settings objects, one for production and one
 * for the sandbox. Live entries point to the first, and each test entry copies a live one but
 * points to the second.
 */
import { config } from '@/config/config';
import { settings } from '@/config/settings';
import { marks } from './marks';
import { applePayEntry, blikEntry, cardsEntry, googlePayEntry, payPoEntry, SHOP_NAME } from './shared';
import type { PaymentEntry, TpaySettings } from './types';

const tpaySettings = (environment: 'production' | 'sandbox'): TpaySettings => ({
  ...settings.tpay[environment],
  environment,
  merchantNamePl: SHOP_NAME,
  merchantNameEn: SHOP_NAME,
  merchantCityPl: 'Warszawa',
  merchantCityEn: 'Warsaw',
  applePayMerchantId: settings.applePayMerchantId,
  // The remote configuration may replace these two.
  get notificationUrl() {
    // Read on each access, so a later configuration is seen. Spreading the settings into another
    // object would fix the value at that moment, so entries hold the object itself.
    return config.app.tpay_notification_url;
  },
  get notificationEmail() {
    return config.app.tpay_notification_email;
  },
});

/**
 * One object serves all the live entries, so changing it through one entry would change it for the
 * others.
 */
const production = tpaySettings('production');
const sandbox = tpaySettings('sandbox');

const live = {
  tpay_all: { ord: 2, db_code_id: null, name: 'tpay', img: marks.tpay, config: production },
  tpay_applepay: { ...applePayEntry, config: production },
  tpay_blik: { ...blikEntry, ord: 3, config: production },
  tpay_cards: { ...cardsEntry, ord: 4, show_info: 'cards', config: production },
  tpay_googlepay: { ...googlePayEntry, config: production },
  tpay_transfer: { ord: 5, db_code_id: null, name: 'tpay_transfer', img: marks.tpay, config: production },
  tpay_paypo: { ...payPoEntry, ord: 6, config: production },
  tpay_raty: {
    ord: 7,
    db_code_id: null,
    name: 'raty_pekao',
    img: settings.tpay.instalmentsLogoUrl || marks.instalments,
    config: production,
  },
} satisfies Record<string, PaymentEntry>;

/**
 * Replaces the settings whole and marks the entry for developers; position, code and picture stay
 * those of the live entry.
 */
const forTests = (entry: PaymentEntry) => ({ ...entry, dev_only: true, config: sandbox });

export const tpayEntries = {
  ...live,
  test_tpay_all: forTests(live.tpay_all),
  test_tpay_applepay: forTests(live.tpay_applepay),
  test_tpay_blik: forTests(live.tpay_blik),
  test_tpay_cards: forTests(live.tpay_cards),
  test_tpay_googlepay: forTests(live.tpay_googlepay),
  test_tpay_transfer: forTests(live.tpay_transfer),
  test_tpay_paypo: forTests(live.tpay_paypo),
  test_tpay_raty: forTests(live.tpay_raty),
};
