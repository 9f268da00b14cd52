import { choice, flag, id, needed, or, type Read, type Shape, shape, text, unread } from './readers';

export type HelloRequest = {
  app: { version: string };
  device: { manufacturer: string; model: string; uuid: string; platform: string; version: string };
};

/** What the server knows about a device token. `version` is the app's. */
export const tokenInfoFields = { os_version: text, version: text, country_id: text, sf_guard_user_id: id };
export type WireTokenInfo = Shape<typeof tokenInfoFields>;

export const country = shape({ id: needed(text), name: or('', text), currency_id: text, is_eu: flag });
export type WireCountry = Read<typeof country>;

export const usState = shape({ ...choice, is_canadian: flag });
export type WireUsState = Read<typeof usState>;

/** Its sections are laid over the app's configuration, which judges them. */
export type WireMainConfig = { CONSTANTS?: Record<string, unknown>; [section: string]: unknown };

/** The feature switches. */
export const appConfigFields = {
  isOstrelClubEnabled: flag,
  showOrderDetailsButton: flag,
  rateAppPopup: unread,
};
export type WireAppConfig = Shape<typeof appConfigFields> & Record<string, unknown>;
