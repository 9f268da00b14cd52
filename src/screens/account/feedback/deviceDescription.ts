/*
 * Gathers the app build, the device and the shopper's identifiers into one flat record that is
 * sent along with feedback. The values are read one after another, and runningPatch supplies the
 * name of the installed update. An error on the way is turned into a record too, so a caller
 * recognises failure by the `_error` key and not by a rejection.
 */
import { findKey, mapValues } from 'es-toolkit';
import { apiInstance } from '@/api/client/apiInstance';
import { config } from '@/config/config';
import { DeviceInfoMerged as device } from '@/config/deviceInfo';
import { getLang } from '@/i18n/language';
import { getRunningUpdate } from '@/links/updates/codePushHelper';
import { oneSignal } from '@/platform/oneSignal/oneSignal';
import type { Id } from '@/utils/data/ids';

export type FeedbackDeviceInfo = Record<string, Id | null>;

async function runningPatch() {
  // A failed lookup counts as no update, so it costs this one value and not the whole record.
  const update = await getRunningUpdate().catch(() => null);
  // Looks up the name under which the update's key is configured. With keys { beta: 'k1' }, an
  // update labelled 'v7' with key 'k1' gives 'v7 beta'; an unknown key gives '-'.
  const environment = update && findKey(config.app.code_push_keys, (key) => key === update.deploymentKey);
  return environment ? `${update.label} ${environment}` : '-';
}

/** The build and the device, for the support team. A failure gives `_error` in their place. */
export async function fetchExtraInfo(
  userId: Id | undefined,
  countryId: string | null,
): Promise<FeedbackDeviceInfo> {
  try {
    const info = {
      app_version: device.getVersion(),
      app_build_number: device.getBuildNumber(),
      app_codepush_patch: await runningPatch(),
      app_lang: getLang(),
      app_country: countryId,
      device_model: `${device.getManufacturer()} ${device.getModel()} (${device.getDeviceId()})`,
      device_os: `${device.getSystemName()} ${device.getSystemVersion()}`,
      device_country: await device.getDeviceCountry(),
      device_lang: await device.getDeviceLocale(),
      device_timezone: await device.getTimeZone(),
      ostrel_user_id: userId ?? '(użytkownik niezalogowany)',
      ostrel_device_token: apiInstance.token,
      onesignal_user_id: (await oneSignal.getDeviceState()).userId,
    };
    // Empty strings become null as well as undefined, so a value that could not be read has one
    // form.
    return mapValues(info, (value) => value || null);
  } catch (error) {
    return { _error: String(error) };
  }
}
