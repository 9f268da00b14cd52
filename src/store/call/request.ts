import { runtimeKey, withId } from '@/api/client/endpointKey';
import { OstrelRequestTransformer } from '@/api/requests/OstrelRequestTransformer';
import type { RootState } from '@/store/rootReducer';
import type { Id } from '@/utils/data/ids';

export type Request = { endpoint: string; id?: Id; postfix?: string; params?: object };

/** The final key and the parameters as the server expects them. Throws on an id that is no path segment. */
export function prepareRequest({ endpoint, id, postfix, params = {} }: Request, getState: () => RootState) {
  const [name = endpoint, method = 'get'] = endpoint.split(':');
  const plainKey = postfix ? `${endpoint}/${postfix}` : endpoint;
  const key = runtimeKey(id === undefined ? plainKey : withId(`${name}:${method}`, id, postfix));
  const transformed: object = OstrelRequestTransformer.transform(name, params, method, id, getState) ?? {};
  return { key, params: transformed };
}
