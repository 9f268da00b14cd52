import type { Device } from '@sandbox/core/device';

/** What one unit of each currency costs in złoty. */
const RATES = { PLN: 1, EUR: 4.25, GBP: 5, USD: 4, CHF: 4.5 };

export type Currency = keyof typeof RATES;
export type Country = {
  id: string;
  currency: Currency;
  isEu: boolean;
  hasDelivery: boolean;
  /** Resale and gift cards exist there alone. */
  isHome: boolean;
};

const EU = 'AT BE BG CY CZ DE DK EE ES FI FR GR HR HU IE IT LT LU LV MT NL PL PT RO SE SI SK'.split(' ');
const REST_OF_EUROPE = 'CH GB IS MC NO RS UA'.split(' ');
const OVERSEAS = 'AE AR AU BR CA CN HK IL IN JP KR MX NZ QA SA SG TR US ZA'.split(' ');
/** Shoppers there may browse, and order to an address elsewhere. */
const WITHOUT_DELIVERY = ['AR', 'ZA'];
const OWN_CURRENCY: Record<string, Currency> = { PL: 'PLN', GB: 'GBP', CH: 'CHF' };

const country = (id: string): Country => ({
  id,
  currency: OWN_CURRENCY[id] ?? (OVERSEAS.includes(id) ? 'USD' : 'EUR'),
  isEu: EU.includes(id),
  hasDelivery: !WITHOUT_DELIVERY.includes(id),
  isHome: id === 'PL',
});

export const COUNTRIES = [...EU, ...REST_OF_EUROPE, ...OVERSEAS].map(country);

export const findCountry = (id: string) => COUNTRIES.find((known) => known.id === id);

/** Poland until the app has named its country. */
export const countryOf = (device: Device) => country(device.countryId ?? 'PL');

/** The shop lists whole amounts in every currency. */
export const localPrice = (pln: number, currency: Currency) => Math.round(pln / RATES[currency]);
