import { config } from '@/config/config';
import { fromMinor, toMinor } from '@/utils/numbers/money';

const AMOUNT = /^\d+([.,]\d{0,2})?$/;

/** Zero for an empty text, and NaN for one that is no amount of money. */
export function parseAmount(typed: string) {
  const text = typed.replace(/\s/g, '');
  if (text === '') return 0;
  return AMOUNT.test(text) ? Number(text.replace(',', '.')) : Number.NaN;
}

export function isAllowedAmount(amount: number) {
  const { min, max } = config.app.psr.price;
  return (
    Number.isFinite(amount) &&
    (typeof min !== 'number' || amount >= min) &&
    (typeof max !== 'number' || amount <= max)
  );
}

/** What the seller receives: the asking amount without VAT, less the programme's fee. */
export function payoutOf(amount: number) {
  if (!Number.isFinite(amount)) return 0;
  const { vat, fee } = config.app.psr.price;
  const net = amount / ((100 + vat) / 100);
  return fromMinor(toMinor(net - (net * fee) / 100));
}

/** The attributes of a form's currency selector. */
export function currencyChoice(value: string | undefined) {
  const { currencies } = config.app.psr.price;
  return {
    value,
    values: currencies.map((id) => ({ id, name: id })),
    flex: currencies.length > 1 ? 1.5 : 1,
  };
}
