import type { AnswerKeys, EndpointKey, Selected } from '@/api/endpoints/table';
import type { HeaderValues, RequestRecord } from '@/api/http/types';

/** Completes with the selected answer data, or fails with a text. */
export type Call = <Key extends EndpointKey, const Keys extends AnswerKeys<Key> = undefined>(
  key: Key,
  params?: object,
  keys?: Keys,
  headers?: HeaderValues,
) => Promise<Selected<Key, Keys>>;

export type CallRequest = {
  key: EndpointKey;
  params: object;
  keys?: string | readonly string[];
  headers?: HeaderValues;
};

export type AnswerRecord = Pick<RequestRecord, 'status' | 'data' | 'error' | 'responseText'>;

/** A text is a refusal to send. */
export type Outcome = string | AnswerRecord;

/** True asks for the call to be repeated; nothing means that the directive was skipped. */
export type DirectiveOutcome = boolean | undefined;

export type ApiEvents = {
  /** Initialisation has ended, with or without a token. */
  init: [];
  token: [token: string | undefined];
  error: [failure: unknown];
  online: [online: true];
  offline: [online: false];
  do_logout: [];
  update_app: [];
  /** A request was answered with a status of 500 or more. */
  server_error: [endpoint: string];
  server_unavailable: [];
  invalid_country: [];
};
