/*
 * Maps the editable demo configuration and the fixed environment onto the SDK's checkout
 * configuration. Most of it is plain data for the payment methods. Three callbacks answer the SDK
 * while a checkout runs: one removes a stored card through DemoApiClient, and two serve the
 * address lookup from fixed samples.
 */
import { once } from 'es-toolkit';
import { settings } from '@/config/settings';
import type { Configuration } from '@/platform/adyenKit/types';
import { DemoApiClient } from './DemoApiClient';
import { type DemoConfiguration, ENVIRONMENT } from './environment';

const TRIAL_MS = 7 * 24 * 60 * 60 * 1000;

/**
 * The column order must match the destructuring below: house number, street, state, city, postal
 * code. The ids count from one, item1 to item3.
 */
const sampleAddresses = [
  ['12', 'Alder Street', 'OR', 'Portland', '97205'],
  ['480', 'Harbor Lane', 'MA', 'Boston', '02110-3301'],
  ['7', 'Juniper Road', 'TX', 'Austin', '78701'],
].map(([houseNumberOrName, street, stateOrProvince, city, postalCode], index) => ({
  id: `item${index + 1}`,
  address: { houseNumberOrName, street, stateOrProvince, country: 'US', city, postalCode },
}));

/**
 * Built on the first call and reused, so the trial end is the same in each configuration made
 * while the app runs. Regular billing starts at the very instant the trial ends, seven days after
 * that first call.
 */
const recurringPaymentRequest = once(() => {
  const trialEnd = new Date(Date.now() + TRIAL_MS).toISOString();
  return {
    description: 'Monthly styling service',
    regularBilling: {
      amount: 1000,
      label: 'Every month',
      intervalCount: 1,
      intervalUnit: 'month',
      startDate: trialEnd,
    },
    trialBilling: {
      amount: 10,
      label: 'First week',
      intervalCount: 7,
      intervalUnit: 'day',
      endDate: trialEnd,
    },
    managementURL: `https://${settings.devDomain}/subscription`,
    tokenNotificationURL: `https://${settings.devDomain}/subscription/token`,
    billingAgreement: 'Billed every month after the first week, until cancelled.',
  } as const;
});

export const checkoutConfiguration = (demo: DemoConfiguration): Configuration => ({
  clientKey: ENVIRONMENT.clientKey,
  environment: ENVIRONMENT.environment,
  returnUrl: ENVIRONMENT.returnUrl,
  locale: demo.shopperLocale,
  amount: { value: demo.amount, currency: demo.currency },
  countryCode: demo.countryCode,
  analytics: { enabled: true, verboseLogs: true },
  dropin: {
    showRemovePaymentMethodButton: true,
    // Exactly one of confirm and refuse is called. tryRemoveStoredCard turns its failures into
    // false, so a network error ends in refuse too.
    async onDisableStoredPaymentMethod({ id }, confirm, refuse) {
      if (await DemoApiClient.tryRemoveStoredCard(id, demo)) confirm();
      else refuse();
    },
  },
  card: {
    addressVisibility: 'lookup',
    // The typed text does not filter anything: each update offers the same three addresses.
    onUpdateAddress: (_typed, lookup) => lookup.update(sampleAddresses),
    onConfirmAddress: (address, lookup) => lookup.confirm(address),
  },
  applepay: {
    merchantID: ENVIRONMENT.applepayMerchantID,
    merchantName: demo.merchantName,
    requiredBillingContactFields: ['phoneticName', 'postalAddress'],
    requiredShippingContactFields: ['name', 'phone', 'email', 'postalAddress'],
    recurringPaymentRequest: recurringPaymentRequest(),
    allowOnboarding: ENVIRONMENT.allowApplepayOnboarding,
  },
  googlepay: {
    billingAddressRequired: true,
    billingAddressParameters: { format: 'FULL', phoneNumberRequired: true },
    shippingAddressRequired: true,
    shippingAddressParameters: { phoneNumberRequired: true },
    emailRequired: true,
  },
});
