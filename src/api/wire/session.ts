import type { Flag, Id } from './common';

export type HelloRequest = {
  app: { version: string };
  device: { manufacturer: string; model: string; uuid: string; platform: string; version: string };
};

export type WireHello = { auth_token: string };

/** What the server knows about a device token. `version` is the app's. */
export type WireTokenInfo = {
  os_version?: string;
  version?: string;
  country_id?: string | null;
  sf_guard_user_id?: Id | null;
};

export type WireCountry = { id: string; name: string; currency_id?: string; is_eu?: Flag };

export type WireCountryChoice = { country_id: string; currency_id: string };

export type WireUsState = { id: Id; name: string; is_canadian?: Flag };

export type WireMainConfig = {
  app?: { psr?: { enabled?: boolean; [key: string]: unknown }; [key: string]: unknown };
  CONSTANTS?: Record<string, unknown>;
  [section: string]: unknown;
};

/** The feature switches. */
export type WireAppConfig = {
  isOstrelClubEnabled?: Flag;
  showOrderDetailsButton?: Flag;
  rateAppPopup?: unknown;
  [name: string]: unknown;
};

export type WireTranslations = { translations: Record<string, unknown> };
