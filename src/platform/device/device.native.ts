/*
 * Answers questions about the phone from Expo's modules, with an empty text or a default where the
 * system gives null. The unique id comes from Android or, on iOS, from the keychain, and stays in
 * memory after the first call.
 */
import { getAndroidId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { randomUUID } from 'expo-crypto';
import * as ExpoDevice from 'expo-device';
import { getLocales } from 'expo-localization';
import { getItem, setItem } from 'expo-secure-store';
import { os } from '@/platform/os/os';
import { secureOptions } from '@/platform/secureStore/secureOptions';
import type { Device } from './types';

const ID_KEY = 'device_unique_id';

/** iOS has no lasting id, but its keychain outlives a reinstall. */
function keychainId() {
  // The first run finds nothing and makes a random id; later runs read the same one back.
  const id = getItem(ID_KEY, secureOptions) ?? randomUUID();
  setItem(ID_KEY, id, secureOptions);
  return id;
}

let uniqueId: string | undefined;

export const device: Device = {
  getUniqueId() {
    // A call that throws leaves this unset, so the next one tries again.
    uniqueId ??= os.isAndroid ? getAndroidId() : keychainId();
    return uniqueId;
  },
  getBuildNumber: () => nativeBuildVersion ?? '',
  getVersion: () => nativeApplicationVersion ?? '',
  getSystemName: () => (os.isIOS ? 'iOS' : 'Android'),
  getSystemVersion: () => ExpoDevice.osVersion ?? '',
  getManufacturer: () => ExpoDevice.manufacturer ?? '',
  getModel: () => ExpoDevice.modelName ?? '',
  // iOS fills `modelId`, Android `designName`.
  getDeviceId: () => ExpoDevice.modelId ?? ExpoDevice.designName ?? '',
  // A type that is unknown or neither phone nor tablet counts as a handset.
  getDeviceType: () => (ExpoDevice.deviceType === ExpoDevice.DeviceType.TABLET ? 'Tablet' : 'Handset'),
  getDeviceName: () => ExpoDevice.deviceName ?? '',
  getUserAgent: async () => (await Constants.getWebViewUserAgentAsync()) ?? '',
  getLanguage: () => getLocales()[0].languageCode ?? 'en',
  getCountry: () => getLocales()[0].regionCode ?? '',
};
