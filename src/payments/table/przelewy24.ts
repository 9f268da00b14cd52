/*
 * Builds the Przelewy24 part of the payment table. The general entry also serves as the base for
 * PayPo and BLIK, while the card and Apple Pay entries start from the shared ones and add their
 * own settings.
 */
import { mapValues } from 'es-toolkit';
import { settings } from '@/config/settings';
import { backOnShop } from '@/payments/pay-page/finalAddresses';
import { marks } from './marks';
import { applePayEntry, blikEntry, cardsEntry, payPoEntry, SHOP_NAME } from './shared';
import type { PaymentEntry } from './types';

const { merchants, cardMerchantId, cardApiKey, cardApiUrl } = settings.przelewy24;

const transaction = { timeLimit: 15, p24UrlStatus: `${settings.baseUrl}/p24/payment_status_return` };

/**
 * Each currency keeps its merchant and gains `cardsOnly`: false for PLN, true for any other.
 */
const przelewy24 = {
  ord: 4,
  db_code_id: null,
  name: 'przelewy24',
  img: marks.transfer,
  is_test: false,
  currencies: mapValues(merchants, (merchant, currency) => ({ ...merchant, cardsOnly: currency !== 'PLN' })),
  config: { ...transaction, sslPinningEnabled: false },
} satisfies PaymentEntry;

/**
 * The spread order matters. In `p24_paypo` the shared PayPo fields replace the base's null code,
 * name and picture, and then position 2 replaces the base's 4.
 */
export const przelewy24Entries = {
  applepay_p24: {
    ...applePayEntry,
    play_haptic: true,
    is_test: false,
    merchant_label: SHOP_NAME,
    payment_label: SHOP_NAME,
    config: { appleMerchantId: settings.applePayMerchantId },
  },
  przelewy24,
  przelewy24_cards: {
    ...cardsEntry,
    ord: 5,
    db_code_id: null,
    dev_only: true,
    disabled: true,
    show_info: 'cards',
    currencies: { PLN: { ...merchants.PLN, cardsOnly: true } },
    config: przelewy24.config,
  },
  p24_cards: {
    ...cardsEntry,
    ord: 6,
    show_info: 'cards',
    form: 'pay_card',
    route: 'payment',
    scr_route: 'internal_payment',
    final_url_pattern: backOnShop(cardApiUrl),
    config: { ...transaction, merchantId: cardMerchantId, apiKey: cardApiKey, apiUrl: cardApiUrl },
  },
  p24_paypo: { ...przelewy24, ...payPoEntry, ord: 2 },
  p24_blik: { ...przelewy24, ...blikEntry, ord: 1 },
} satisfies Record<string, PaymentEntry>;
