import type { CountryRecord } from '@/api/records/catalogue';
import type { Flag, Id, ListOrRecord } from '@/api/wire/common';
import type {
  HelloRequest,
  WireAppConfig,
  WireCountry,
  WireCountryChoice,
  WireHello,
  WireMainConfig,
  WireTokenInfo,
  WireTranslations,
  WireUsState,
} from '@/api/wire/session';
import type { Endpoint, NoParams } from './endpoint';

export type SessionEndpoints = {
  'pingPong:get': Endpoint;
  'authHello:post': Endpoint<HelloRequest, { token: string }, WireHello>;
  'authToken:get': Endpoint<NoParams, WireTokenInfo>;
  'authToken:post': Endpoint<{ app_version: string; device_version: string }, WireTokenInfo>;
  'country:get': Endpoint<
    { for_delivery_address?: Flag },
    { countries: CountryRecord[] },
    { countries: ListOrRecord<WireCountry> }
  >;
  'country:post': Endpoint<{ country_id: Id }, WireCountryChoice>;
  'usState:get': Endpoint<{ isCanadian: Flag }, { states: WireUsState[] }>;
  'appMainConfig:get': Endpoint<NoParams, WireMainConfig>;
  'appConfig:get': Endpoint<NoParams, WireAppConfig>;
  'translation:get': Endpoint<{ timestamp: number; langs?: string | string[] }, WireTranslations>;
  'reportAppError:post': Endpoint<Record<string, unknown>>;
  'sendFeedback:post': Endpoint<{ user_feedback: string; timestamp: string; [deviceFact: string]: unknown }>;
  'deepLink:get': Endpoint<{ url: string }, { deep_link?: string | null }>;
};
