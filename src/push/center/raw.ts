/*
 * Reads what raw push records have in common: the provider's mark and the custom keys.
 */
import { recordOf, textOf } from '@/utils/data/conversions';
import { isSafeKey } from '@/utils/data/records';
import type { AnyRecord } from '@/utils/data/typeTests';
import type { RawNotification } from './types';

/**
 * The mark may sit on the event itself or on the notification inside it.
 */
export const providerOf = (raw: RawNotification) => raw.__provider ?? recordOf(raw.notification).__provider;

/** A push's custom keys, with names and texts trimmed. */
export function customKeys(data: unknown, isKept = (name: string) => name !== 'actionSelected'): AnyRecord {
  // { ' deep_link ': ' cart ' } becomes { deep_link: 'cart' }. Values without a text form stay as
  // they are.
  const entries = Object.entries(recordOf(data))
    .filter(([name]) => isKept(name) && isSafeKey(name.trim()))
    .map(([name, value]) => [name.trim() || name, textOf(value)?.trim() ?? value]);
  return Object.fromEntries(entries);
}
