import type { WirePaymentMethod } from '@/api/wire/checkout';
import { os } from '@/platform/os/os';
import { DEBUG } from '@/utils/log/debug';
import type { Amount } from '@/utils/numbers/money';
import type { PaymentEntry } from './table/types';

const CURRENCY_CODE_LENGTH = 3;

export const currenciesOf = ({ currencies }: PaymentEntry) => (Array.isArray(currencies) ? currencies : []);

/** Whether the table offers a method in this build, on this device and for a country or a currency. */
export function entryAllows(entry: PaymentEntry, code?: string) {
  if (entry.disabled || (entry.dev_only && !DEBUG)) return false;
  if (entry.platform && entry.platform !== os.name) return false;
  if (!code) return true;
  if (entry.excludes?.includes(code)) return false;
  const only = code.length === CURRENCY_CODE_LENGTH ? currenciesOf(entry) : (entry.countries ?? []);
  return only.length === 0 || only.includes(code);
}

/** Whether the server offers a method for a total, if there is one. It is compared whatever its currency. */
export function recordAllows(record: Partial<WirePaymentMethod> = {}, total?: Amount) {
  const [min, max, amount] = [Number(record.min_pln), Number(record.max_pln), Number(total)];
  return !record.disabled && !(amount > 0 && (min > amount || (max > 0 && max < amount)));
}
