/*
 * Joins the providers' entries and the ones defined here into a single table, and looks entries up
 * by key. The table's literal keys give the `PaymentKey` type, while `entryOf` takes any string,
 * for keys known only at run time. Keys must differ across the joined parts, because a later entry
 * silently replaces an earlier one of the same key.
 */
import { CONSTANTS } from '@/config/constants';
import { settings } from '@/config/settings';
import { finalPage, shopPage } from '@/payments/pay-page/finalAddresses';
import { imageAssets } from '@/styles/imageAssets';
import { adyenEntries } from './adyen';
import { marks } from './marks';
import { przelewy24Entries } from './przelewy24';
import { applePayEntry, cardsEntry, SHOP_NAME } from './shared';
import { tpayEntries } from './tpay';
import type { PaymentEntry } from './types';

/**
 * Both PayPal entries share this code and position; the native one is disabled.
 */
const payPalEntry = { ord: 2, db_code_id: 999, name: 'paypal', img: marks.paypal };

/** Every payment method that the app knows, by key. */
export const payments = {
  applepay_old: {
    ...applePayEntry,
    dev_only: true,
    play_haptic: true,
    pre_config: {
      merchantIdentifier: settings.applePayMerchantId,
      supportedNetworks: ['mastercard', 'visa'],
      countryCode: 'PL',
      currencyCode: 'PLN',
    },
    merchant_label: SHOP_NAME,
    payment_label: SHOP_NAME,
    route: 'payment',
    final_url_pattern: [shopPage('p24/payment_app_success'), shopPage('p24/payment_app_failed')],
  },
  cards: {
    ...cardsEntry,
    ord: 5,
    show_info: 'cards',
    route: 'payment',
    final_url_pattern: finalPage('saferpay/final'),
  },
  paypal_native: {
    ...payPalEntry,
    disabled: true,
    config: { ...settings.paypal, acceptCreditCards: false, currency: 'PLN' },
  },
  paypal: {
    ...payPalEntry,
    close_on_match: true,
    route: 'payment',
    final_url_pattern: finalPage('paypal/payment_complete'),
  },
  ...przelewy24Entries,
  ...tpayEntries,
  cod: {
    ord: 99,
    db_code_id: CONSTANTS.PAYMENT_COD.ID,
    name: 'cash_on_delivery',
    img: marks.cash,
    hidden: true,
  },
  prepaid_card: {
    ord: 99,
    db_code_id: CONSTANTS.PAYMENT_WKU.ID,
    name: 'order.gift_card.title',
    img: imageAssets.gift.src,
    hidden: true,
    currencies: ['PLN'],
  },
  ...adyenEntries,
  test: { ord: 0, dev_only: true, play_haptic: true, img: imageAssets.icon.src, config: {} },
  test_android: {
    ord: -1,
    name: 'android_only',
    platform: 'android',
    dev_only: true,
    img: imageAssets.dot.src,
    img_transparent: true,
    config: {},
  },
} satisfies Record<string, PaymentEntry>;

/**
 * The union is exact because the table uses `satisfies`; annotated as a record of strings, it
 * would widen to `string`.
 */
export type PaymentKey = keyof typeof payments;

/**
 * A map finds only the table's own keys, whereas indexing the object with a string such as
 * "constructor" would return an inherited member.
 */
const entries = new Map<string, PaymentEntry>(Object.entries(payments));

/**
 * An unknown key gives an empty entry, so callers can read its fields without a check and find
 * them undefined.
 */
export const entryOf = (key: string): PaymentEntry => entries.get(key) ?? {};
