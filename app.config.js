const { isDeepStrictEqual } = require('node:util');
const { withAndroidManifest, AndroidConfig } = require('expo/config-plugins');
const { version } = require('./package.json');

const CONTACT_SCHEMES = ['tel', 'mailto'];

const { env } = process;
const shopHost = `www.${env.EXPO_PUBLIC_SHOP_DOMAIN || 'ostrel.example'}`;
const usesSandbox = !env.EXPO_PUBLIC_BASE_URL;
const bugsnagKey = env.EXPO_PUBLIC_BUGSNAG_API_KEY;
const hasFirebase = env.GOOGLE_SERVICES_JSON || env.GOOGLE_SERVICES_PLIST;

const codePush = {
  CodePushDeploymentKey: env.EXPO_PUBLIC_CODEPUSH_KEY_PRODUCTION,
  CodePushServerUrl: env.CODEPUSH_SERVER_URL,
  CodePushPublicKey: env.CODEPUSH_PUBLIC_KEY,
};

const withBugsnagKey = (config) =>
  withAndroidManifest(config, (android) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      'com.bugsnag.android.API_KEY',
      bugsnagKey,
    );
    return android;
  });

/** Since Android 11 a phone denies having a dialler or a mail app unless the manifest asks about them. */
const withContactQueries = (config) =>
  withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    const intent = CONTACT_SCHEMES.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    const others = (manifest.queries ?? []).filter((query) => !isDeepStrictEqual(query, { intent }));
    manifest.queries = [...others, { intent }];
    return android;
  });

/** A vendor joins the native projects only when its setting is present. */
const vendorPlugins = [
  hasFirebase && '@react-native-firebase/app',
  hasFirebase && '@react-native-firebase/crashlytics',
  bugsnagKey && withBugsnagKey,
  env.EXPO_PUBLIC_ONESIGNAL_APP_ID && ['onesignal-expo-plugin', { mode: env.APNS_MODE || 'production' }],
  codePush.CodePushDeploymentKey && ['@revopush/expo-code-push-plugin', { ios: codePush, android: codePush }],
  env.EXPO_PUBLIC_ADYEN_CLIENT_KEY && [
    '@adyen/react-native',
    { merchantIdentifier: env.EXPO_PUBLIC_APPLE_PAY_MERCHANT_ID },
  ],
  env.EXPO_PUBLIC_MAPS_API_KEY && [
    'react-native-maps',
    {
      androidGoogleMapsApiKey: env.EXPO_PUBLIC_MAPS_API_KEY,
      iosGoogleMapsApiKey: env.EXPO_PUBLIC_MAPS_API_KEY,
    },
  ],
].filter(Boolean);

module.exports = {
  name: 'Ostrel',
  slug: 'ostrel',
  version,
  scheme: 'ostrel',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/app/icon.png',
  // The versions and the build number are also in src/config/packageInfo.ts.
  ios: {
    version: '2.9.5',
    buildNumber: '593',
    bundleIdentifier: env.EXPO_PUBLIC_IOS_BUNDLE_ID || 'example.ostrel.ios',
    associatedDomains: [`applinks:${shopHost}`],
    googleServicesFile: env.GOOGLE_SERVICES_PLIST || undefined,
    infoPlist: {
      LSApplicationQueriesSchemes: CONTACT_SCHEMES,
      // The app opens a push's address itself, in place of Safari.
      OneSignal_suppress_launch_urls: true,
      ...(bugsnagKey && { bugsnag: { apiKey: bugsnagKey } }),
    },
  },
  android: {
    version: '1.9.5',
    versionCode: 593,
    package: env.EXPO_PUBLIC_PLAY_STORE_ID || 'example.ostrel.android',
    adaptiveIcon: { foregroundImage: './assets/app/adaptive-icon.png', backgroundColor: '#111111' },
    googleServicesFile: env.GOOGLE_SERVICES_JSON || undefined,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host: shopHost }],
      },
    ],
  },
  web: { output: 'single', bundler: 'metro', favicon: './assets/pictures/icon.png' },
  plugins: [
    ['expo-splash-screen', { image: './assets/app/splash.png', imageWidth: 120, backgroundColor: '#ffffff' }],
    // The sandbox speaks plain HTTP; Firebase's pods need static frameworks.
    [
      'expo-build-properties',
      { android: { usesCleartextTraffic: usesSandbox }, ios: { useFrameworks: 'static' } },
    ],
    [
      'expo-camera',
      {
        cameraPermission: 'Ostrel uses the camera to scan product and gift card codes.',
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-image-picker',
      { photosPermission: 'Choose photos of the items you would like to sell.', microphonePermission: false },
    ],
    [
      'expo-location',
      { locationWhenInUsePermission: 'Ostrel uses your location to find parcel lockers near you.' },
    ],
    ['expo-local-authentication', { faceIDPermission: 'Log in to your account with Face ID.' }],
    ['expo-secure-store', { faceIDPermission: 'Log in to your account with Face ID.' }],
    'expo-localization',
    'expo-video',
    withContactQueries,
    ...vendorPlugins,
  ],
};
