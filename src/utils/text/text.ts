import { capitalize } from 'es-toolkit';
import { isArray, isString } from '@/utils/data/typeTests';

export const is = (text: string, other: unknown) => text === other;

/** Converts a text, or the texts of a list at any depth. Other values pass unchanged. */
export function stringConvert<T>(
  value: T,
  operation: (text: string) => string,
  self?: (element: unknown) => unknown,
): T extends string ? string : T;
export function stringConvert(
  value: unknown,
  operation: (text: string) => string,
  self = (element: unknown): unknown => stringConvert(element, operation),
): unknown {
  if (isString(value)) return operation(value);
  return isArray(value) ? value.map((element) => self(element)) : value;
}

export const upper = <T>(value: T) => stringConvert(value, (text) => text.toUpperCase());
export const lower = <T>(value: T) => stringConvert(value, (text) => text.toLowerCase());
export const capital = <T>(value: T) => stringConvert(value, capitalize);

/** Cuts to the length, ellipsis included, and drops a space or punctuation mark left before it. */
export function stringMaxLen(value: unknown, maxLength: number, ellipsis = '...'): string {
  const text = String(value);
  if (text.length <= maxLength) return text;
  const kept = text.slice(0, Math.max(0, maxLength - ellipsis.length));
  return kept.replace(/[^\p{L}\d_]$/u, '') + ellipsis;
}
