import type { EndpointKey, RuntimeKey } from '@/api/endpoints/table';
import type { Id } from '@/utils/data/ids';
import { encodePathSegment } from '@/utils/web/url';

const METHOD = /^(get|post|put|patch|delete)$/i;

/** What would take a request to another path than its key spells out. */
const ESCAPES_PATH = /[?#\\\s]|(^|\/)(\.|%2e){1,2}(\/|$)/i;

/** For a key that is put together at run time, or that only the mock back end knows. */
export const runtimeKey = (key: string) => key as RuntimeKey;

/** The key for one item. The id becomes exactly one path segment; "", "." and ".." throw. */
export function withId<Key extends `${string}:${string}`>(
  key: Key,
  id: Id,
  postfix?: string,
): `${Key}:${string}` {
  return `${key}:${encodePathSegment(id)}${postfix ? `/${postfix}` : ''}`;
}

/** "product:patch:77/price" is PATCH on "product/77/price". */
export function parseEndpointKey(key: EndpointKey) {
  const [name = '', ...parts] = key.split(':');
  // The key of a failure report has no method, but keeps the id of the call that failed.
  const [method = '', id] = parts[0] && !METHOD.test(parts[0]) ? ['', ...parts] : parts;
  const path = id ? `${name}/${id}` : name;
  if (ESCAPES_PATH.test(path)) throw new RangeError(`"${path}" cannot be a request path`);
  return { name, method: method || 'get', path };
}
