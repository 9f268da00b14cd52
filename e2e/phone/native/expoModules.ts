import { range } from 'es-toolkit';
import versions from '@/platform/device/versions.json';
import { ignoring, resolving } from '../host/modules';
import type { Host, StandIn } from '../host/types';
import { granted } from './expoCore';

/** The keychain's rules for entries that can be read before the shopper unlocks an iPhone again. */
const AFTER_FIRST_UNLOCK = { AFTER_FIRST_UNLOCK: 0, AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1 };

type SecretOptions = { keychainAccessible?: number };

function secureStore({ platform, fault }: Host) {
  const isIOS = platform === 'ios';
  const secrets = new Map<string, string>();
  const read = (key: string) => secrets.get(key) ?? null;

  // The default of -1 lies outside both allowed values, 0 and 1, so a write on iOS that leaves the
  // option out is a fault as well.
  function write(value: string, key: string, { keychainAccessible = -1 }: SecretOptions) {
    if (isIOS && !Object.values(AFTER_FIRST_UNLOCK).includes(keychainAccessible))
      fault(`A push can start the app on a locked phone, where the secret ${key} cannot be read`);
    // Stored even after a fault, so the app can read the secret as usual while the fault stays on
    // record.
    secrets.set(key, value);
  }

  // On Android the spread of `false` adds nothing, so the constants are missing there.
  return {
    ...(isIOS && AFTER_FIRST_UNLOCK),
    getValueWithKeySync: read,
    setValueWithKeySync: write,
    getValueWithKeyAsync: async (key: string) => read(key),
    setValueWithKeyAsync: async (...secret: Parameters<typeof write>) => write(...secret),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  };
}

function fontLoader() {
  const loaded: string[] = [];
  // The list itself is handed out, so a font loaded later shows up in it too.
  return { getLoadedFonts: () => loaded, loadAsync: async (name: string) => void loaded.push(name) };
}

/** An iPhone keeps its photos as HEIC files, and turns them into JPEG only when asked to. */
const photoLibrary = (isIOS: boolean) => ({
  async launchImageLibraryAsync({ preferredAssetRepresentationMode: mode = 'current' }) {
    // On an iPhone a call without the option gives 0.heic to 3.heic, and a mode other than
    // 'current' gives jpeg; Android gives jpeg either way.
    const format = isIOS && mode === 'current' ? 'heic' : 'jpeg';
    const assets = range(4).map((n) => ({
      uri: `file:///library/${n}.${format}`,
      fileName: `${n}.${format}`,
      mimeType: `image/${format}`,
      fileSize: 9000,
    }));
    return { canceled: false, assets };
  },
});

/** Expo's packages, on a phone whose owner has allowed everything. */
export function expoModules(host: Host, locale: string, deviceId: () => string): Record<string, StandIn> {
  const isIOS = host.platform === 'ios';
  // 'en-US' gives 'en' and 'US'; a locale without a hyphen leaves the region undefined.
  const [languageCode, regionCode] = locale.split('-');
  // The end of the pattern keeps neighbours apart: ExpoImage takes ViewManagerAdapter_ExpoImage,
  // alone or followed by an underscore and more, but not ViewManagerAdapter_ExpoImagePicker.
  const one = (name: string, module: object): StandIn => ({
    expoModules: { [name]: module },
    views: new RegExp(`^ViewManagerAdapter_${name}(_|$)`),
  });

  return {
    'expo-application': one('ExpoApplication', {
      // A getter, so the id is asked for at each read and not when the phone is built.
      get androidId() {
        return deviceId();
      },
      applicationId: 'example.ostrel',
      applicationName: 'Ostrel',
      nativeApplicationVersion: versions[host.platform],
      nativeBuildVersion: versions.build,
    }),
    'expo-asset': one('ExpoAsset', { downloadAsync: async (url: string) => `file:///cache/${url}` }),
    'expo-blur': { views: /^ViewManagerAdapter_ExpoBlur/ },
    'expo-constants': one('ExponentConstants', {
      manifest: { name: 'Ostrel', slug: 'ostrel' },
      executionEnvironment: 'bare',
      getWebViewUserAgentAsync: async () => 'Mozilla/5.0',
    }),
    'expo-crypto': {
      expoModules: {
        ExpoCrypto: { randomUUID: deviceId },
        ExpoCryptoAES: { EncryptionKey: class {}, SealedData: class {} },
      },
    },
    'expo-device': one('ExpoDevice', {
      osVersion: isIOS ? '18.0' : '15',
      manufacturer: 'Acme',
      modelName: 'One',
      modelId: isIOS ? 'One1,1' : null,
      designName: isIOS ? null : 'one',
      deviceName: 'Anna’s phone',
      deviceType: 1,
    }),
    'expo-font': { expoModules: { ExpoFontLoader: fontLoader(), ExpoFontUtils: {} } },
    'expo-haptics': one(
      'ExpoHaptics',
      resolving('impactAsync notificationAsync selectionAsync performHapticsAsync'),
    ),
    'expo-image': one('ExpoImage', { ...resolving('prefetch'), Image: class {} }),
    'expo-image-picker': one('ExponentImagePicker', photoLibrary(isIOS)),
    'expo-keep-awake': one('ExpoKeepAwake', resolving('activate deactivate')),
    'expo-linear-gradient': one('ExpoLinearGradient', {}),
    'expo-localization': one('ExpoLocalization', { getLocales: () => [{ languageCode, regionCode }] }),
    'expo-location': one('ExpoLocation', {
      getForegroundPermissionsAsync: granted,
      requestForegroundPermissionsAsync: granted,
      getLastKnownPositionAsync: async () => ({ coords: { latitude: 52.23, longitude: 21.01 } }),
    }),
    'expo-secure-store': one('ExpoSecureStore', secureStore(host)),
    'expo-splash-screen': one('ExpoSplashScreen', {
      ...ignoring('hide'),
      ...resolving('preventAutoHideAsync'),
    }),
    'expo-store-review': one('ExpoStoreReview', {}),
  };
}
