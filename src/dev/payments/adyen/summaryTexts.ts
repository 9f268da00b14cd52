import { attempt } from 'es-toolkit';
import type { DemoConfiguration } from './environment';

const MINOR_UNITS: Record<string, number> = { BHD: 1000, KWD: 1000, JPY: 1, IDR: 1 };

/** From a capital letter's code to that of its regional-indicator symbol. */
const FLAG_OFFSET = 127_397;

type Amount = Pick<DemoConfiguration, 'amount' | 'currency' | 'shopperLocale'>;

export function amountText({ amount, currency, shopperLocale }: Amount) {
  if (!amount) return 'Amount not defined';
  const units = amount / (MINOR_UNITS[currency] ?? 100);
  // The currency and the locale are typed by hand, and the formatter throws on a malformed one.
  const [, text] = attempt(() => units.toLocaleString(shopperLocale, { style: 'currency', currency }));
  return text ?? `${units} ${currency}`;
}

export function countryText(countryCode: string) {
  if (!countryCode) return 'Country not defined';
  const symbols = [...countryCode.toUpperCase()].map((letter) => letter.charCodeAt(0) + FLAG_OFFSET);
  return `Country: ${String.fromCodePoint(...symbols)}`;
}
