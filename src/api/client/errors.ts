import { isObject } from '@/utils/data/typeTests';

export const API_ERRORS = {
  offline: 'api.error.offline',
  initToken: 'api.error.init_token',
  emptyData: 'api.error.empty_data',
  unexpectedResponse: 'api.error.unexpected_response',
  invalidResponse: 'api.error.invalid_response',
  unauthorizedUser: 'api.error.unauthorized_user',
  unknownError: 'api.error.unknown_error',
  unknownErrorOnCall: 'api.error.unknown_error_on_call',
  unknownDirective: 'api.error.unknown_directive',
  noEndpointGiven: 'api.error.no_endpoint_given',
  noActionTypeGiven: 'api.error.no_action_type_given',
  notFound: 'api.error.404',
  serverError: 'api.error.50x',
} as const;

/** The translation keys with which the API layer fails. A call may also fail with the server's own text. */
export type ApiErrorKey = (typeof API_ERRORS)[keyof typeof API_ERRORS];

export const isApiErrorText = (failure: unknown): failure is string =>
  typeof failure === 'string' && failure.startsWith('api.error.');

const UNANSWERED: readonly unknown[] = [
  API_ERRORS.emptyData,
  API_ERRORS.invalidResponse,
  API_ERRORS.unexpectedResponse,
  API_ERRORS.unknownErrorOnCall,
];

/** The request went out and no readable answer came back: the server has neither refused nor confirmed it. */
export const isUnanswered = (failure: unknown) => UNANSWERED.includes(failure);

const DIRECTIVE_FAILED = 'api.error.directive_failed for ';

export const directiveFailed = (key: string, directive: string) => `${DIRECTIVE_FAILED}${key} > ${directive}`;

export const isDirectiveFailure = (error: string) => error.startsWith(DIRECTIVE_FAILED);

/** Callers are promised a text, but the server also sends records of form errors. */
export function errorText(error: unknown): string {
  if (typeof error === 'string') return error;
  return isObject(error) ? JSON.stringify(error) : API_ERRORS.unknownError;
}
