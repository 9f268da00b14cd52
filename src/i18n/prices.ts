import { device } from '@/platform/device/device';
import type { Amount } from '@/utils/numbers/money';
import { getLang } from './language';
import { localesFor } from './serviceLangs';

export type CurrencySign = {
  sign: string;
  /** The sign stands before the amount. */
  reversed: boolean;
  /** The sign is just the currency's code. */
  non_standard: boolean;
};

export type FormattedPrice = { price: string; sign: string; non_standard: boolean; toString(): string };

type Currency = string | null | undefined;

const SIGNS = new Map(Object.entries({ PLN: 'zł', USD: '$', EUR: '€', GBP: '£' }));
const COUNTRY_CURRENCIES: Record<string, string> = { PL: 'PLN', US: 'USD', GB: 'GBP' };

// Making a formatter costs far more than using one, and a product list writes hundreds of prices.
const formatters = new Map<string, Intl.NumberFormat>();

/** With grouping and two fraction digits, unless the options say otherwise. What is no number is written as 0. */
export function numberFormat(value: unknown, lang = getLang(), options?: Intl.NumberFormatOptions): string {
  const key = `${lang} ${JSON.stringify(options)}`;
  const formatter =
    formatters.get(key) ??
    new Intl.NumberFormat(localesFor(lang), {
      minimumFractionDigits: Math.min(2, options?.maximumFractionDigits ?? 2),
      maximumFractionDigits: Math.max(2, options?.minimumFractionDigits ?? 2),
      useGrouping: true,
      ...options,
    });
  formatters.set(key, formatter);
  return formatter.format(Number(value) || 0);
}

export const guesUserCurrency = () => COUNTRY_CURRENCIES[device.getCountry()] ?? 'EUR';

export function getSignForCurrency(currency?: Currency): CurrencySign {
  const code = currency || guesUserCurrency();
  return {
    sign: SIGNS.get(code) ?? code,
    reversed: code === 'USD' || code === 'GBP',
    non_standard: !SIGNS.has(code),
  };
}

export function getPricePrefixOrSuffix(currency?: Currency): { prefix?: string; suffix?: string } {
  const { sign, reversed } = getSignForCurrency(currency);
  return reversed ? { prefix: sign } : { suffix: sign };
}

/** The price in the current language. `noFraction` drops only trailing zeros: 12, but 12.5. */
export function getFormattedPrice(
  value: Amount,
  currency?: Currency,
  asObject?: false,
  noFraction?: boolean,
): string;
export function getFormattedPrice(
  value: Amount,
  currency: Currency,
  asObject: true,
  noFraction?: boolean,
): FormattedPrice;
export function getFormattedPrice(value: Amount, currency?: Currency, asObject = false, noFraction = false) {
  const { sign, reversed, non_standard } = getSignForCurrency(currency);
  const price = numberFormat(value, getLang(), noFraction ? { minimumFractionDigits: 0 } : undefined);
  const text = reversed ? `${sign} ${price}` : `${price} ${sign}`;
  return asObject ? { price, sign, non_standard, toString: () => text } : text;
}
