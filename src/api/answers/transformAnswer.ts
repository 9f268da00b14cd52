import { ANSWER_TABLE } from '@/api/endpoints/table';
import { withWarnings } from './envelope';
import { replaceUrls } from './replaceUrls';

const KEEPS_ADDRESSES = ['translation:get', 'paymentMethod:get:id'];

/** The row of an answer key: "cart/55_delete" and "cart_delete_one" are both "cart:delete:id". */
export function rowOf(key: string) {
  const [, name, id, method = 'get', one] =
    /^([^/]+?)(\/.+?)?(?:_(get|post|put|patch|delete)(_one)?)?$/.exec(key) ?? [];
  return `${name}:${method}${id || one ? ':id' : ''}`;
}

/** Turns an answer into the app's records. The key is its path, "_" and its method; a path alone is a GET. */
export function transformAnswer(key: string, given: unknown) {
  const row = rowOf(key);
  return withWarnings(given, (answer) => {
    const result = ANSWER_TABLE.get(row)?.read(answer) ?? answer;
    return KEEPS_ADDRESSES.includes(row) ? result : replaceUrls(result, { to_ostrel: true });
  });
}
