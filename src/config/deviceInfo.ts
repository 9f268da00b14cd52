/*
 * Extends the platform's device object with a time zone and with promise-returning forms of the
 * language and country getters.
 */
import { device } from '@/platform/device/device';

export const DeviceLocale = {
  getLanguage: () => device.getLanguage(),
  getCountry: () => device.getCountry(),
  // An empty part is dropped together with its separator: "en" without a country gives "en", not
  // "en_".
  getLocale: (separator = '_') => [device.getLanguage(), device.getCountry()].filter(Boolean).join(separator),
};

async function getTimeZone() {
  try {
    return Intl.DateTimeFormat().resolvedOptions().timeZone || 'unknown';
  } catch {
    return 'unknown';
  }
}

/** Everything the app asks the device about itself. */
export const DeviceInfoMerged = {
  ...device,
  getUniqueID: () => device.getUniqueId(),
  getDeviceLocale: async () => DeviceLocale.getLanguage(),
  getDeviceCountry: async () => DeviceLocale.getCountry(),
  getTimeZone,
};
