import type { Host, StandIn } from './host/types';
import { biometrics } from './native/biometrics';
import { brightness } from './native/brightness';
import { camera } from './native/camera';
import { expoModules } from './native/expoModules';
import { asyncStorage, LIBRARIES } from './native/libraries';
import { map } from './native/map';
import { notifications } from './native/notifications';
import { reactNative } from './native/reactNative';
import { video } from './native/video';
import { webBrowser } from './native/webBrowser';
import { webView } from './native/webView';
import { reanimated, worklets } from './native/worklets';
import { adyen } from './vendors/adyen';
import { bugsnag } from './vendors/bugsnag';
import { codePush } from './vendors/codePush';
import { exponea } from './vendors/exponea';
import { firebase } from './vendors/firebase';
import { oneSignal } from './vendors/oneSignal';
import { tpay } from './vendors/tpay';

/** The native side of every package, and the handles by which a walk acts on some of them. */
export function createStandIns(host: Host, locale: string) {
  // Built first, because the handles expose its system object and the Expo modules read the device
  // id from it.
  const core = reactNative(host);
  // Kept in a variable because OneSignal needs its admitsPushes. It must be the same instance that
  // the app registers its handler with, or pushes on iOS would be refused.
  const notices = notifications(host);
  const handles = {
    system: core.system,
    storage: asyncStorage(host),
    webView: webView(host),
    map: map(host),
    notifications: notices,
    biometrics: biometrics(host),
    brightness: brightness(host),
    browser: webBrowser(host),
    camera: camera(host),
    video: video(host),
    adyen: adyen(host),
    bugsnag: bugsnag(host),
    codePush: codePush(host),
    exponea: exponea(host),
    firebase: firebase(),
    oneSignal: oneSignal(host, notices.admitsPushes),
    tpay: tpay(host),
  };
  // Later entries win over earlier ones: a package named below replaces an entry of the same name
  // from the spreads, and the Expo modules replace one from the plain libraries.
  const byPackage: Record<string, StandIn> = {
    ...LIBRARIES,
    ...expoModules(host, locale, () => core.system.deviceId),
    ...handles.firebase.byPackage,
    '@adyen/react-native': handles.adyen,
    '@bugsnag/react-native': handles.bugsnag,
    '@react-native-async-storage/async-storage': handles.storage,
    '@revopush/react-native-code-push': handles.codePush,
    'expo-brightness': handles.brightness,
    'expo-camera': handles.camera,
    'expo-local-authentication': handles.biometrics,
    'expo-notifications': handles.notifications,
    'expo-video': handles.video,
    'expo-web-browser': handles.browser,
    'react-native': core,
    'react-native-exponea-sdk': handles.exponea,
    'react-native-maps': handles.map,
    'react-native-onesignal': handles.oneSignal,
    'react-native-reanimated': reanimated(host),
    'react-native-tpay': handles.tpay,
    'react-native-webview': handles.webView,
    'react-native-worklets': worklets(host),
  };
  return { byPackage, handles };
}
