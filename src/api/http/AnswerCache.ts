import { cloneDeep } from 'es-toolkit';
import { asArray } from '@/utils/conversions';
import type { MemoOptions, RequestRecord } from './types';

type Entry = { ts: number; record: RequestRecord; path: string; pathAndMethod: string };

export function isExcluded(path: string, { excludes = [] }: MemoOptions) {
  return typeof excludes === 'string' || excludes instanceof RegExp
    ? new RegExp(excludes).test(path)
    : excludes.includes(path);
}

function matches({ path, pathAndMethod }: Entry, name: string) {
  if (/[.*+]/.test(name)) return name === '*' || new RegExp(name).test(pathAndMethod);
  return (name.includes(':') ? pathAndMethod : path).replace(/\/\d+/, '') === name;
}

/** Stores and hands out copies, so that no caller can change what the next one gets. */
export class AnswerCache {
  private readonly entries = new Map<string, Entry>();
  /** Counts flushes: an answer asked for before one may already be out of date. */
  generation = 0;

  get(key: string, maxAge: number) {
    const entry = this.entries.get(key);
    return entry && Date.now() - maxAge <= entry.ts ? cloneDeep(entry.record) : undefined;
  }

  set(key: string, record: RequestRecord) {
    const { url, method = 'get' } = record.config;
    this.entries.set(key, {
      ts: Date.now(),
      record: cloneDeep(record),
      path: url,
      pathAndMethod: `${url}:${method}`,
    });
  }

  delete(key: string) {
    this.entries.delete(key);
  }

  /** Takes "*", endpoint names ("product"), names with a method ("product:get") or patterns ("cart.*"). */
  flush(pattern: string | readonly string[]) {
    this.generation++;
    const names = asArray(pattern);
    for (const [key, entry] of this.entries) {
      if (names.some((name) => matches(entry, name))) this.entries.delete(key);
    }
  }
}
