/*
 * Opens a session with the server through the `Call` it is given and keeps no state of its own. A
 * token is requested first; the later sync compares the versions recorded for it with those of the
 * device.
 */
import { device } from '@/platform/device/device';
import { API_ERRORS } from './errors';
import type { Call } from './types';

export async function requestToken(call: Call) {
  const hello = {
    app: { version: device.getVersion() },
    device: {
      manufacturer: device.getManufacturer(),
      model: device.getModel(),
      uuid: device.getUniqueId(),
      platform: device.getSystemName(),
      version: device.getSystemVersion(),
    },
  };
  const token = await call('authHello:post', hello, 'token');
  if (!token) throw API_ERRORS.unexpectedResponse;
  return token;
}

/**
 * Resolves to false where the call fails, so a refused country does not make `syncTokenInfo` fail.
 */
export const _initCountry = (call: Call) =>
  call('country:post', { country_id: device.getCountry() }).then(
    () => true,
    () => false,
  );

/** Brings what the server knows about this token up to date, and gives its record. */
export async function syncTokenInfo(call: Call) {
  const versions = { app_version: device.getVersion(), device_version: device.getSystemVersion() };
  let info = await call('authToken:get');
  if (info.os_version !== versions.device_version || info.version !== versions.app_version) {
    info = await call('authToken:post', versions);
  }
  // Comes after the version update, whose answer replaces `info` and so decides whether a country
  // is lacking.
  if (!info.country_id) await _initCountry(call);
  return info;
}
