import { isPreOwnedId } from '@/api/requests/preOwned';
import { ANSWER_TABLE } from './answerTable';
import { withWarnings } from './read';
import { replaceUrls } from './replaceUrls';

const TAKES_ANY_ID = ['orderStatusHistory', 'orderStatus', 'order', 'product'];
const KEEPS_ADDRESSES = ['translation_get', 'paymentMethod_get_one'];

/** Folds the id out of a key: "cart/55_delete" becomes "cart_delete_one". */
export function normaliseKey(key: string) {
  const [, name = '', id = '', suffix = '', method = ''] =
    /^([^/]+)\/([^/]+?)(\/.*?)?(_[a-z]+)?$/.exec(key) ?? [];
  if (method === '_get' && TAKES_ANY_ID.includes(name)) return `${name}_get_one`;
  return /^\d+$/.test(id) || isPreOwnedId(id) ? `${name}${suffix}${method}_one` : key;
}

/** Turns an answer into the app's records. The key is its path, "_" and its method. */
export function transformAnswer(givenKey: string, given: unknown) {
  const key = normaliseKey(givenKey);
  return withWarnings(given, (answer) => {
    const result = ANSWER_TABLE.get(key)?.(answer) ?? answer;
    return KEEPS_ADDRESSES.includes(key) ? result : replaceUrls(result, { to_ostrel: true });
  });
}
