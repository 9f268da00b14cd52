/*
 * Adjusts a request before it is sent and its record once answered, both by changing the object
 * passed in. The endpoint cut from the URL on the way out later forms, with the method, the key
 * that selects the transform.
 */
import { oldResponse } from '@/api/answers/oldResponse';
import { transformAnswer } from '@/api/answers/transformAnswer';
import type { RequestConfig, RequestRecord } from '@/api/http/types';
import { isObject } from '@/utils/data/typeTests';
import { Logger } from '@/utils/log/logger';
import { API_ERRORS } from './errors';

export function _beforeRequestSend(request: RequestConfig) {
  const { url, baseURL = '' } = request;
  // The base URL followed by "/query/product/77" becomes "product/77".
  request.endpoint = (url.startsWith(baseURL) ? url.slice(baseURL.length) : url).replace(
    /^\/?(query\/)?/,
    '',
  );
}

/** Turns an accepted answer into the app's records. */
export function _onResponseSuccess(record: Pick<RequestRecord, 'config' | 'data' | 'error'>) {
  const { data, config } = record;
  // A transform would give an empty answer default fields, and lose an error and its directive.
  if (!isObject(data) || Object.keys(data).length === 0 || data.error) return;

  const path = config.endpoint ?? config.url;
  const key = `${path}_${config.method ?? 'get'}`;
  // An answer in the old form is converted first; if that fails, the transform is skipped and the
  // failure is reported below.
  const current = data.is_old ? oldResponse(path, data) : { ok: true, answer: data };
  const { ok, answer } = current.ok ? transformAnswer(key, current.answer) : current;
  record.data = answer;
  if (ok) return;
  Logger.error(`Unreadable answer of ${key}`, answer.warning);
  record.error ||= API_ERRORS.unexpectedResponse;
}
