import { apiInstance } from '@/api/client/apiInstance';

/** Drops cached answers by endpoint name, by name and method, or by pattern; "*" drops all. */
export function flushCache(names: string | readonly string[] = []) {
  for (const name of [names].flat()) apiInstance.flushCache(name);
}
