const { env } = require('./env');
const { withBugsnag } = require('./plugins/bugsnag');
const { withMarketing } = require('./plugins/marketing');
const { withPushIcon } = require('./plugins/pushIcon');
const { withTpay } = require('./plugins/tpay');

const codePush = {
  CodePushDeploymentKey: env.EXPO_PUBLIC_CODEPUSH_KEY_PRODUCTION,
  CodePushServerUrl: env.CODEPUSH_SERVER_URL,
  CodePushPublicKey: env.CODEPUSH_PUBLIC_KEY,
};
// Left to itself the plugin builds its extension for iOS 11, which Xcode no longer supports.
const oneSignal = { mode: env.APNS_MODE || 'production', iPhoneDeploymentTarget: '16.4' };
const mapsKey = env.EXPO_PUBLIC_MAPS_API_KEY;

/**
 * A vendor joins the native projects only when one of its `settings` is present.
 * - `packages` are linked and `plugins` run then, and not otherwise.
 * - `needs` are the further settings without which it must not be built, on the platform `on` or on both.
 * - `iosBuild` joins the options of expo-build-properties, a plugin that can be named only once.
 * - `alwaysOn` names a platform on which the package is of use without the vendor.
 */
const vendors = [
  {
    name: 'Adyen',
    settings: ['EXPO_PUBLIC_ADYEN_CLIENT_KEY', 'EXPO_PUBLIC_ADYEN_TEST_CLIENT_KEY'],
    packages: ['@adyen/react-native'],
    plugins: ['@adyen/react-native'],
  },
  {
    name: 'Tpay',
    settings: ['EXPO_PUBLIC_TPAY_CLIENT_ID', 'EXPO_PUBLIC_TPAY_TEST_CLIENT_ID'],
    packages: ['react-native-tpay'],
    plugins: [withTpay],
  },
  {
    name: 'Bugsnag',
    settings: ['EXPO_PUBLIC_BUGSNAG_API_KEY'],
    packages: ['@bugsnag/react-native'],
    plugins: [[withBugsnag, { apiKey: env.EXPO_PUBLIC_BUGSNAG_API_KEY }]],
  },
  {
    name: 'Firebase',
    settings: ['EXPO_PUBLIC_FIREBASE_ENABLED'],
    packages: [
      '@react-native-firebase/app',
      '@react-native-firebase/analytics',
      '@react-native-firebase/crashlytics',
    ],
    plugins: [
      // It refuses to be a Swift package among static frameworks.
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      '@react-native-firebase/crashlytics',
    ],
    iosBuild: {
      useFrameworks: 'static',
      forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics'],
    },
    needs: [
      { setting: 'GOOGLE_SERVICES_JSON', on: 'android', why: 'it names the Firebase project' },
      { setting: 'GOOGLE_SERVICES_PLIST', on: 'ios', why: 'it names the Firebase project' },
    ],
  },
  {
    name: 'OneSignal',
    settings: ['EXPO_PUBLIC_ONESIGNAL_APP_ID'],
    packages: ['react-native-onesignal'],
    plugins: [['onesignal-expo-plugin', oneSignal], withPushIcon],
  },
  {
    name: 'Exponea',
    settings: ['EXPO_PUBLIC_EXPONEA_PROJECT_ID'],
    packages: ['react-native-exponea-sdk'],
    plugins: [[withMarketing, { appGroup: env.EXPO_PUBLIC_IOS_APP_GROUP }], withPushIcon],
    needs: [
      { setting: 'EXPO_PUBLIC_EXPONEA_AUTH_TOKEN', why: 'the platform refuses events without it' },
      { setting: 'EXPO_PUBLIC_EXPONEA_BASE_URL', why: 'events are sent there' },
    ],
  },
  {
    name: 'CodePush',
    settings: [
      'EXPO_PUBLIC_CODEPUSH_KEY_PRODUCTION',
      'EXPO_PUBLIC_CODEPUSH_KEY_STAGING',
      'EXPO_PUBLIC_CODEPUSH_KEY_DEV',
    ],
    packages: ['@revopush/react-native-code-push'],
    plugins: [['@revopush/expo-code-push-plugin', { ios: codePush, android: codePush }]],
    needs: [
      { setting: 'EXPO_PUBLIC_CODEPUSH_KEY_PRODUCTION', why: 'the native side starts with that deployment' },
      { setting: 'CODEPUSH_PUBLIC_KEY', why: 'without it the app would run updates that nobody has signed' },
    ],
  },
  {
    name: 'Google Maps',
    settings: ['EXPO_PUBLIC_MAPS_API_KEY'],
    packages: ['react-native-maps'],
    plugins: [['react-native-maps', { androidGoogleMapsApiKey: mapsKey, iosGoogleMapsApiKey: mapsKey }]],
    alwaysOn: 'ios',
  },
];

const isOn = (vendor) => vendor.settings.some((name) => env[name] && env[name] !== 'false');

module.exports = { vendorsOn: vendors.filter(isOn), vendorsOff: vendors.filter((vendor) => !isOn(vendor)) };
