import { isRecord } from '@/utils/data/typeTests';
import { badRequest } from './errors';

const EMAIL = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

const invalid = (name: string) => badRequest(`Missing or invalid parameter "${name}"`);

function asText(value: unknown, name: string) {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : invalid(name);
}

/** Reads a query or a body. A field of the wrong kind, or a missing one without a fallback, is a 400. */
export class Input {
  constructor(readonly raw: Record<string, unknown>) {}

  has(name: string) {
    return (this.raw[name] ?? '') !== '';
  }

  text(name: string, fallback?: string): string {
    return this.has(name) ? asText(this.raw[name], name) : (fallback ?? invalid(name));
  }

  email(name: string) {
    const address = this.text(name).trim().toLowerCase();
    return EMAIL.test(address) ? address : invalid(name);
  }

  number(name: string, fallback?: number): number {
    if (!this.has(name)) return fallback ?? invalid(name);
    const value = Number(this.text(name));
    return Number.isFinite(value) ? value : invalid(name);
  }

  /** A whole number from 1 up. */
  count(name: string, fallback?: number) {
    const value = this.number(name, fallback);
    return Number.isInteger(value) && value > 0 ? value : invalid(name);
  }

  flag(name: string) {
    return ['1', 'true'].includes(String(this.raw[name]));
  }

  /** A list, a single value or values joined by ";"; empty when absent. */
  texts(name: string) {
    const values = this.has(name) ? [this.raw[name]].flat() : [];
    return values.flatMap((value) => asText(value, name).split(';')).filter(Boolean);
  }

  /** Empty when absent. */
  record(name: string) {
    const value = this.has(name) ? this.raw[name] : {};
    return isRecord(value) ? new Input(value) : invalid(name);
  }

  /** A list of at least one record. */
  records(name: string) {
    const values = this.raw[name];
    if (!Array.isArray(values) || values.length === 0) return invalid(name);
    return values.map((value) => (isRecord(value) ? new Input(value) : invalid(name)));
  }

  /** The part of a list that `page` and `perPage` ask for. */
  page<T>(list: readonly T[], defaultSize: number) {
    const size = this.count('perPage', defaultSize);
    const start = (this.count('page', 1) - 1) * size;
    return list.slice(start, start + size);
  }
}
