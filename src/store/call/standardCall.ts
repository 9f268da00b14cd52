import { apiInstance } from '@/api/client/apiInstance';
import type { AnswerKeys, EndpointKey, KeyBeforeId, ParamsOf, Selected } from '@/api/endpoints/table';
import type { Payloads } from '@/store/action';
import { APP, MAIN, USER } from '@/store/actionTypes';
import type { AppThunk } from '@/store/thunk';
import { watchShopper } from '@/store/user/shopperTurn';
import type { Id } from '@/utils/data/ids';
import { isRecord } from '@/utils/data/typeTests';
import { Logger } from '@/utils/log/logger';
import { failureText, handleFailure, logFailure } from './failure';
import type { CallContext, OnError, Outcome } from './outcome';
import { reportEmptyAnswer } from './reportEmptyAnswer';
import { prepareRequest, type Request } from './request';

type StandardCallOptions = Request & {
  type: string;
  keys?: string | readonly string[];
  on_error?: OnError;
  /** As `on_error`. Given both, a callback there and a flag here win. */
  return_exception?: OnError;
  payload_transformer?(result: unknown): unknown;
  /** Keeps the answer's `_raw_response` as the payload's `_raw`. */
  with_raw?: boolean;
  headers?: Record<string, string>;
};

/** A call with an id names its row without it. */
type Callable<ItemId> = [ItemId] extends [undefined] ? EndpointKey : KeyBeforeId;

type RowOf<Endpoint extends string, ItemId> = Extract<
  [ItemId] extends [undefined] ? Endpoint : `${Endpoint}:id`,
  EndpointKey
>;

type PayloadOf<Type> = Type extends keyof Payloads ? Payloads[Type] : unknown;

/** The options, tied to the endpoint table's row. */
type Call<Endpoint extends string, ItemId, Keys, Type, Handler> = {
  endpoint: Endpoint;
  id?: ItemId;
  params?: NoInfer<ParamsOf<RowOf<Endpoint, ItemId>>>;
  keys?: Keys;
  /** One that begins with "--" is not dispatched. */
  type: Type;
  on_error?: Handler;
} & Pick<StandardCallOptions, 'postfix' | 'return_exception' | 'with_raw' | 'headers'>;

/** Answers that hold for whoever uses the device, and so are stored even after a login or logout meanwhile. */
const EVERYONES: string[] = [
  USER.LOGIN,
  USER.LOGOUT,
  USER.UPDATE_COUNTRY,
  APP.MAIN_CONFIG,
  MAIN.COUNTRIES,
  MAIN.COUNTRIES_FOR_DELIVERY,
  MAIN.US_STATES,
];
const isEveryones = (type: string) => EVERYONES.includes(type) || /^(PRODS|INFO)\//.test(type);

function payloadOf(result: unknown, { payload_transformer, with_raw }: StandardCallOptions) {
  const payload = payload_transformer ? payload_transformer(result) : result;
  if (payload === undefined) throw 'api.error.unexpected_response';
  if (!isRecord(result) || !isRecord(payload) || !('_raw_response' in result)) return payload;
  const { _raw_response, ...rest } = payload;
  return with_raw ? { ...rest, _raw: result._raw_response } : rest;
}

/** One request, then one action that carries its answer. See `OnError` for what becomes of a failure. */
export function standardCall<
  Endpoint extends Callable<ItemId>,
  Type extends string,
  Payload extends PayloadOf<Type>,
  Handler extends OnError,
  ItemId extends Id | undefined = undefined,
  const Keys extends AnswerKeys<RowOf<Endpoint, ItemId>> = undefined,
>(
  options: Call<Endpoint, ItemId, Keys, Type, Handler> & {
    payload_transformer(result: Selected<RowOf<Endpoint, ItemId>, Keys>): Payload;
  },
): AppThunk<Outcome<Payload, Handler>>;
export function standardCall<
  Endpoint extends Callable<ItemId>,
  Type extends string,
  Handler extends OnError,
  ItemId extends Id | undefined = undefined,
  const Keys extends AnswerKeys<RowOf<Endpoint, ItemId>> = undefined,
>(
  options: Call<Endpoint, ItemId, Keys, Type, Handler> &
    NoInfer<
      Selected<RowOf<Endpoint, ItemId>, Keys> extends PayloadOf<Type>
        ? unknown
        : 'the slice expects another payload'
    >,
): AppThunk<Outcome<Selected<RowOf<Endpoint, ItemId>, Keys>, Handler>>;
export function standardCall(options: StandardCallOptions): AppThunk<unknown> {
  const { endpoint, type, id, postfix, keys, params, headers, on_error, return_exception } = options;
  return async (dispatch, getState) => {
    if (!endpoint || !type) {
      Logger.error(type ? 'api.error.no_endpoint_given' : 'api.error.no_action_type_given');
      return undefined;
    }

    const isSameShopper = watchShopper();
    let context: CallContext = { endpoint, type, id, postfix, keys, params };
    try {
      // A missing id must not turn "remove this one" into "remove all": a blank one is refused.
      const request = prepareRequest('id' in options ? { ...options, id: id ?? '' } : options, getState);
      context = { ...context, endpoint: request.key, params: request.params };
      const payload = payloadOf(await apiInstance.call(request.key, request.params, keys, headers), options);
      if (!type.startsWith('--') && (isSameShopper() || isEveryones(type))) dispatch({ type, payload });
      return payload;
    } catch (failure) {
      const error = failureText(failure);
      logFailure('request_error_standardCallCatch', error, context);
      if (error === 'api.error.empty_data') await reportEmptyAnswer(context, params, error);
      return handleFailure(error, context, on_error, return_exception);
    }
  };
}
