/*
 * Plays the native modules of three Firebase packages, grouped by package name in `byPackage`.
 * Analytics events are appended to `events`, and `crashlytics.isStarted` tells whether the
 * Crashlytics module has been asked for its constants; both are returned for a walk to read.
 */
import { ignoring, resolving } from '../host/modules';

const DEFAULT_APP = {
  appConfig: { name: '[DEFAULT]' },
  options: { apiKey: 'key', appId: '1:1:app:1', messagingSenderId: '1', projectId: 'store' },
};

/** After the `specs/` of the three packages. The native side has made the default app from the project's file. */
export function firebase() {
  const events: { name: string; params?: Record<string, unknown> }[] = [];
  const crashlytics = { isStarted: false };

  const NativeRNFBTurboApp = {
    ...ignoring('addListener removeListeners eventsNotifyReady eventsAddListener'),
    getConstants: () => ({ NATIVE_FIREBASE_APPS: [DEFAULT_APP], FIREBASE_RAW_JSON: '{}' }),
  };
  const NativeRNFBTurboAnalytics = {
    getConstants: () => ({}),
    // `void` drops the new length that `push` returns, so the promise resolves to undefined.
    logEvent: async (name: string, params?: Record<string, unknown>) => void events.push({ name, params }),
  };
  const NativeRNFBTurboCrashlytics = {
    ...resolving('logPromise recordErrorPromise'),
    getConstants() {
      // Reading the constants is the only thing that sets this flag, so it stays false while
      // nothing asks the module for them.
      crashlytics.isStarted = true;
      return {
        isCrashlyticsCollectionEnabled: true,
        isErrorGenerationOnJSCrashEnabled: true,
        isCrashlyticsJavascriptExceptionHandlerChainingEnabled: true,
      };
    },
  };

  return {
    events,
    crashlytics,
    byPackage: {
      '@react-native-firebase/app': { modules: { NativeRNFBTurboApp, NativeRNFBTurboUtils: {} } },
      '@react-native-firebase/analytics': { modules: { NativeRNFBTurboAnalytics } },
      '@react-native-firebase/crashlytics': { modules: { NativeRNFBTurboCrashlytics } },
    },
  };
}
