import type { Variant } from '@sandbox/catalogue/product';
import { accounts } from '@sandbox/core/accounts';
import { type Text, text } from '@sandbox/core/call';
import type { Device } from '@sandbox/core/device';
import { placedOrders } from '@sandbox/orders/store';

export type Code = { code: string; label: Text; discount: number };

const WELCOME: Code = {
  code: 'WELCOME10',
  label: text('Welcome gift: 10% off your first order', 'Na powitanie: 10% na pierwsze zamówienie'),
  discount: 10,
};

const BIRTHDAY: Code = {
  code: 'BIRTHDAY15',
  label: text('Birthday gift', 'Prezent urodzinowy'),
  discount: 15,
};

/** Anyone may type it. */
const NEWSLETTER: Code = { code: 'OSTREL20', label: text('Newsletter', 'Newsletter'), discount: 20 };

/** An account's own codes, each good for one order. An order whose payment failed gives its code back. */
export function ownCodes(device: Device): Code[] {
  const account = accounts(device).current;
  if (!account) return [];
  const own = account.sample === 'member' ? BIRTHDAY : WELCOME;
  const isSpent = placedOrders(device).some(
    ({ accountId, code, payment }) => accountId === account.id && code === own.code && payment !== 'failed',
  );
  return isSpent ? [] : [own];
}

export const findCode = (device: Device, typed: string) =>
  [...ownCodes(device), NEWSLETTER].find(({ code }) => code === typed.trim().toUpperCase());

/** The percentage that a code takes off a product. Reduced and pre-owned products get nothing. */
export const discountOn = ({ product }: Variant, code?: Code) =>
  !code || product.isPreOwned || product.price < product.model.price ? 0 : code.discount;
