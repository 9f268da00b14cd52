/*
 * Lays the browser's own id, user agent and locale over the simulated phone, whose other answers
 * stay.
 */
import { simulatedDevice } from './simulated';
import type { Device } from './types';

const ID_KEY = 'ostrel-device-id';

/**
 * `Intl.Locale` throws on an `@` suffix. `maximize` adds the likely region: `pl` becomes
 * `pl-Latn-PL`, so the country is `PL`.
 */
const locale = () => new Intl.Locale(navigator.language.replace(/@.*/, '')).maximize();

export const device: Device = {
  ...simulatedDevice,
  getUniqueId() {
    if (new URLSearchParams(location.search).get('device') === 'dev') return 'sandbox-developer';
    const id = localStorage.getItem(ID_KEY) ?? crypto.randomUUID();
    localStorage.setItem(ID_KEY, id);
    return id;
  },
  getUserAgent: async () => navigator.userAgent,
  getLanguage: () => locale().language,
  getCountry: () => locale().region ?? '',
};
