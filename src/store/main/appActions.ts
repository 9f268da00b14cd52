/*
 * Builds the app-wide calls for translations, configuration, feedback and error reports, along
 * with two plain actions that the main reducer turns into the online and first-launch flags. The
 * main configuration passes through `withGroupedConstants` before it is stored, so later readers
 * find the constants in their groups.
 */
import { isNil, omitBy } from 'es-toolkit';
import type { ParamsOf } from '@/api/endpoints/table';
import type { WireMainConfig } from '@/api/wire/session';
import { action } from '@/store/action';
import { APP } from '@/store/actionTypes';
import type { OnError } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';
import { recordOf } from '@/utils/data/conversions';

/** The server still sends three constants under their old flat names. */
function withGroupedConstants(answer: WireMainConfig) {
  // An answer without constants fails here with a readable error key, before the destructuring
  // below could raise a TypeError.
  if (!answer.CONSTANTS) throw 'api.error.unexpected_response';
  const {
    DELIVERY_METHOD_INPOST: INPOST,
    COUNTRIES_WITH_FV: FV,
    COUNTRIES_WITH_GIFT: GIFT,
    ...rest
  } = answer.CONSTANTS;
  // Flat values are spread last and win over grouped ones. `omitBy` drops the absent ones, which
  // would otherwise overwrite a group's value with undefined: `{ PSR: a }` plus a flat `FV` of b
  // gives `{ PSR: a, FV: b }`.
  const CONSTANTS: Record<string, unknown> = {
    ...rest,
    COUNTRIES_WITH: { ...recordOf(rest.COUNTRIES_WITH), ...omitBy({ FV, GIFT }, isNil) },
    DELIVERY_METHODS: { ...recordOf(rest.DELIVERY_METHODS), ...omitBy({ INPOST }, isNil) },
  };
  return { ...answer, CONSTANTS };
}

export const appActions = {
  // A missing or zero `tm` is sent as timestamp 1.
  fetchTranslations: <E extends OnError>({ tm, langs }: { tm?: number; langs?: string[] }, on_error?: E) =>
    standardCall({
      endpoint: 'translation:get',
      params: { timestamp: tm || 1, langs },
      keys: ['translations'],
      type: APP.FETCH_TRANSLATION,
      on_error,
    }),

  getMainConfig: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'appMainConfig:get',
      type: APP.MAIN_CONFIG,
      payload_transformer: withGroupedConstants,
      on_error,
    }),

  getRemoteConfig: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'appConfig:get', type: APP.REMOTE_CONFIG, on_error }),

  sendFeedback: <E extends OnError>(params: ParamsOf<'sendFeedback:post'>, on_error?: E) =>
    standardCall({ endpoint: 'sendFeedback:post', params, type: APP.SEND_FEEDBACK, on_error }),

  setOnlineStatus: (online: boolean) => action(APP.ONLINE_STATUS, { online }),
  welcomeComplete: () => action(APP.WELCOME_COMPLETE),
};

export const errorActions = {
  /** Its failure rejects, and is never shown. */
  report: (params: ParamsOf<'reportAppError:post'>) =>
    standardCall({ endpoint: 'reportAppError:post', params, type: APP.REPORT_ERROR, on_error: true }),
};
