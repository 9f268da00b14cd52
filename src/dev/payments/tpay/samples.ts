/*
 * Holds the sample payer, charge, alias, card and callback addresses that the Tpay examples share.
 * `screenless` is put together from the values above it when the module loads, so they must stay
 * declared before it.
 */
import { settings } from '@/config/settings';
import type { ScreenlessPayment } from '@/platform/tpay/operationTypes';

/**
 * Has no trailing slash, so the paths appended to it must begin with one.
 */
export const testHost = `https://${settings.devDomain}`;

export const payer = { name: 'Jan Testowy', email: 'test@ostrel.example', phone: null, address: null };

export const notifications = { url: `${testHost}/tpay/notification`, email: 'payments@ostrel.example' };

export const charge = {
  amount: 145.67,
  description: 'Test payment',
  hiddenDescription: 'Hidden description',
};

export const blikAlias = { isRegistered: true, value: 'test-alias', label: 'Test alias' };

export const screenless: ScreenlessPayment = {
  paymentDetails: { ...charge, language: 'pl' },
  payer,
  callbacks: {
    redirects: { successUrl: `${testHost}/tpay/success`, errorUrl: `${testHost}/tpay/error` },
    notifications,
  },
};

export const creditCard = {
  cardNumber: '4111111111111111',
  expiryDate: { month: '12', year: '35' },
  cvv: '123',
  config: { shouldSave: false, domain: settings.devDomain, rocText: null },
};
