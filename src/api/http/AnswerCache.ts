import { cloneDeep } from 'es-toolkit';
import { asArray } from '@/utils/data/conversions';
import type { MemoOptions, RequestConfig, RequestRecord } from './types';

type Entry = { ts: number; record: RequestRecord };

/** Some twenty product pages' worth. Beyond it, the answer that was used longest ago makes room. */
export const KEPT_ANSWERS = 100;

export function isExcluded(path: string, { excludes = [] }: MemoOptions) {
  return typeof excludes === 'string' || excludes instanceof RegExp
    ? new RegExp(excludes).test(path)
    : excludes.includes(path);
}

function matches({ url: path, method = 'get' }: RequestConfig, name: string) {
  const pathAndMethod = `${path}:${method}`;
  if (/[.*+]/.test(name)) return name === '*' || new RegExp(name).test(pathAndMethod);
  return (name.includes(':') ? pathAndMethod : path).replace(/\/\d+/, '') === name;
}

export const isFlushedBy = (pattern: string | readonly string[], request: RequestConfig) =>
  asArray(pattern).some((name) => matches(request, name));

/** Stores and hands out copies, so that no caller can change what the next one gets. */
export class AnswerCache {
  private readonly entries = new Map<string, Entry>();
  /** Counts flushes: an answer asked for before one may already be out of date. */
  generation = 0;

  get(key: string, maxAge: number) {
    const entry = this.entries.get(key);
    if (!entry || entry.ts < Date.now() - maxAge) return undefined;
    this.keep(key, entry);
    return cloneDeep(entry.record);
  }

  set(key: string, record: RequestRecord) {
    this.keep(key, { ts: Date.now(), record: cloneDeep(record) });
  }

  delete(key: string) {
    this.entries.delete(key);
  }

  /** Takes "*", endpoint names ("product"), names with a method ("product:get") or patterns ("cart.*"). */
  flush(pattern: string | readonly string[]) {
    this.generation++;
    for (const [key, entry] of this.entries) {
      if (isFlushedBy(pattern, entry.record.config)) this.entries.delete(key);
    }
  }

  private keep(key: string, entry: Entry) {
    this.entries.delete(key);
    this.entries.set(key, entry);
    const [oldest] = this.entries.keys();
    if (oldest && this.entries.size > KEPT_ANSWERS) this.entries.delete(oldest);
  }
}
