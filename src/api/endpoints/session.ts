/*
 * Defines the calls that open and describe a session, such as the handshake, the token, the
 * country, the configuration and the translations, along with error reports and feedback. Small
 * answers are checked field by field, whereas the translations and constants are read as open
 * records.
 */
import { countryRecords, mainConfig } from '@/api/answers/catalogue';
import type { Flag } from '@/api/wire/common';
import { answerList, anyRecord, text, unread } from '@/api/wire/readers';
import { appConfigFields, country, type HelloRequest, tokenInfoFields, usState } from '@/api/wire/session';
import type { Id } from '@/utils/data/ids';
import { endpoint } from './endpoint';

/**
 * The handshake's `auth_token` is handed over as `token`. Reading and posting 'authToken' share
 * one set of answer fields, so a change to it affects both.
 */
export const sessionEndpoints = {
  'pingPong:get': endpoint(),
  'authHello:post': endpoint<HelloRequest>().reads({ auth_token: text }, (answer) => ({
    token: answer.auth_token,
  })),
  'authToken:get': endpoint().reads(tokenInfoFields),
  'authToken:post': endpoint<{ app_version: string; device_version: string }>().reads(tokenInfoFields),
  'country:get': endpoint<{ for_delivery_address?: Flag }>().reads(
    { countries: answerList(country) },
    (answer) => ({
      countries: countryRecords(answer.countries),
    }),
  ),
  'country:post': endpoint<{ country_id: Id }>().reads({ country_id: text, currency_id: text }),
  'usState:get': endpoint<{ isCanadian: Flag }>().reads({ states: answerList(usState) }),
  'appMainConfig:get': endpoint().reads({ app: unread, CONSTANTS: anyRecord }, mainConfig),
  'appConfig:get': endpoint().reads(appConfigFields),
  'translation:get': endpoint<{ timestamp: number; langs?: string | string[] }>().reads({
    translations: anyRecord,
  }),
  'reportAppError:post': endpoint<Record<string, unknown>>(),
  'sendFeedback:post': endpoint<{
    /**
     * The two named fields are compulsory; the index signature lets a caller add further facts,
     * whose types go unchecked.
     */
    user_feedback: string;
    timestamp: string;
    [deviceFact: string]: unknown;
  }>(),
  'deepLink:get': endpoint<{ url: string }>().reads({ deep_link: text }),
};
