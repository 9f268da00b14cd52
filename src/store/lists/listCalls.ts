import { apiInstance } from '@/api/client/apiInstance';
import { _maybeAddIsPsr } from '@/api/requests/preOwned';
import { action } from '@/store/action';
import { CART, FAVS, PSR } from '@/store/actionTypes';
import { failureText, standardCatch } from '@/store/call/failure';
import { flushCache } from '@/store/call/flushCache';
import { mapEndpoint, type Operation } from '@/store/call/mapEndpoint';
import { prepareRequest } from '@/store/call/request';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/thunk';
import { watchShopper } from '@/store/user/shopperTurn';
import type { Id } from '@/utils/data/ids';
import { isArray, isRecord } from '@/utils/data/typeTests';
import { findLastAdded, type ListEntry } from './lastAdded';
import type { List, ListChange, ListErrorCallback, ListName, PassOn } from './types';

type ListRequest = { operation: Operation; id?: Id; params?: object; keys?: string[] };

type ListAnswer = { items: ListEntry[]; [key: string]: unknown };

const TYPES = { cart: CART, favs: FAVS };
const PSR_TYPES = { cart: PSR.CART, favs: PSR.FAVS };

const typesOf = ({ name, is_psr }: List) => (is_psr ? PSR_TYPES : TYPES)[name];
const entriesOf = ({ name, is_psr }: List, state: RootState) => (is_psr ? state.psr : state)[name].items;

/** By list, the server's answer to the latest change that was stored. */
const lastChange: Record<string, ListAnswer> = {};

/** By the stamps of the list's last change. Without one, or with equal ones, neither counts as older. */
const isOlder = (answer: ListAnswer, other?: ListAnswer) =>
  Number(answer.tm) > 0 && Number(answer.tm) < Number(other?.tm);

const isListAnswer = (answer: unknown): answer is ListAnswer => isRecord(answer) && isArray(answer.items);

async function callList(
  list: List,
  { operation, id, params, keys = [] }: ListRequest,
  getState: () => RootState,
) {
  const endpoint = mapEndpoint(operation);
  const isRead = endpoint.endsWith(':get');
  const removesOne = endpoint.endsWith(':delete') && id !== undefined;
  const sendsFilters = list.name === 'favs' && !isRead && !removesOne;
  const given = {
    ...params,
    ...((list.is_psr || _maybeAddIsPsr({ towar_id: id, tgId: id }).is_psr) && { is_psr: true }),
    ...(sendsFilters && { filters: getState().favs.filters }),
  };
  const request = prepareRequest({ endpoint, id, params: given }, getState);

  const allKeys = ['items', 'tm', ...(list.name === 'favs' ? ['count'] : []), ...keys];
  // The request transformer recognises pre-owned products; the server then answers with the pre-owned list.
  const is_psr = list.is_psr || ('is_psr' in request.params && Boolean(request.params.is_psr));
  const answered = { ...list, is_psr };
  const { UPDATE } = typesOf(answered);

  const isSameShopper = watchShopper();
  const knownChange = lastChange[UPDATE];
  const answer = await apiInstance.call(request.key, request.params, allKeys);
  if (!isListAnswer(answer)) throw 'api.error.unexpected_response';

  // The server may have read the list, or changed it, before a change that it has answered since.
  const latest = lastChange[UPDATE];
  const isOutdated = latest !== knownChange && (isRead || isOlder(answer, latest));
  const isLate = isOutdated || !isSameShopper();
  if (!isRead) {
    if (!isLate) lastChange[UPDATE] = answer;
    // Nor may the next read share the answer of one that is on its way.
    flushCache(mapEndpoint(`get_${list.name}`));
  }
  return { answer, answered, isLate };
}

/** Changes one product of the list. A failure is a toast, or with `passOn` a rejection. */
export function singleCall<Name extends ListName, Flag extends PassOn>(
  list: List<Name>,
  request: ListRequest,
  passOn?: Flag,
  play_haptic = true,
) {
  const change: AppThunk<unknown> = async (dispatch, getState) => {
    try {
      const { answer, answered, isLate } = await callList(list, request, getState);
      if (isLate) return answer;
      const { LAST_ADDED, UPDATE } = typesOf(answered);
      const towar_id = findLastAdded(entriesOf(answered, getState()), answer.items);
      if (towar_id) dispatch(action(LAST_ADDED, { towar_id }));
      if (towar_id === null) dispatch(action(LAST_ADDED, { towar_id, dont_play_haptic: !play_haptic }));
      dispatch({ type: UPDATE, payload: answer });
      return answer;
    } catch (failure) {
      return standardCatch(failure, Boolean(passOn), {
        endpoint: mapEndpoint(request.operation),
        id: request.id,
      });
    }
  };
  return change as ListChange<Name, Flag>;
}

/** Loads or changes the whole list. Resolves to its products when they were asked for, else to the answer. */
export function batchCall<Result>(
  list: List,
  request: ListRequest,
  onError: ListErrorCallback = standardCatch,
): AppThunk<Result | undefined> {
  return async (dispatch, getState) => {
    try {
      const { answer, answered, isLate } = await callList(list, request, getState);
      if (!isLate)
        dispatch({ type: typesOf(answered).UPDATE, payload: { ...answer, _from_batch_action: true } });
      return (request.keys?.includes('products') ? answer.products : answer) as Result;
    } catch (failure) {
      onError(failureText(failure));
      return undefined;
    }
  };
}
