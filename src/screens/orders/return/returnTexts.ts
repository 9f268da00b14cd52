/*
 * Picks the paragraphs shown with a return and works out what an order is worth.
 */
import { snakeCase } from 'es-toolkit';
import type { OrderRecord } from '@/api/records/order';
import { hasTranslation, translateLines } from '@/i18n/translate';
import { addMoney, multiplyMoney } from '@/utils/numbers/money';
import { autoUrl } from '@/utils/text/markup';

/** The paragraphs for the return's carrier, or else for the order's delivery method, or else the general ones. */
export function instructions({ delivery_method_id }: OrderRecord, done: boolean, serviceName?: string) {
  const base = done ? 'order.return.info_success' : 'order.return.info';
  // Lowercased first, because snakeCase also splits at inner capitals: 'InPost Locker' gives
  // inpost_locker, not in_post_locker. Without a carrier the key ends in, for example,
  // delivery_method_id_11.
  const specific = `${base}_${snakeCase(serviceName?.toLowerCase() || `delivery_method_id_${delivery_method_id}`)}`;
  return translateLines(hasTranslation(specific) ? specific : base).map((paragraph) =>
    autoUrl(paragraph, { external: true, pureText: true }),
  );
}

/**
 * A zero or empty amount counts as missing, and a line without a count adds nothing.
 */
export const getOrderAmount = ({ amount, summary, items = [] }: OrderRecord) =>
  amount || summary || addMoney(...items.map(({ price, count = 0 }) => multiplyMoney(price, count)));
