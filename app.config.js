const { env } = require('./native/env');
const { withContactQueries } = require('./native/plugins/contactQueries');
const { withNeeds } = require('./native/plugins/needs');
const { withResourceBundles } = require('./native/plugins/resourceBundles');
const { withScenes } = require('./native/plugins/scenes');
const { withTextSize } = require('./native/plugins/textSize');
const usageTexts = require('./native/usageTexts.json');
const { vendorsOn } = require('./native/vendors');
const versions = require('./src/platform/device/versions.json');

const APP_SCHEME = 'ostrel';
const CONTACT_SCHEMES = ['tel', 'mailto'];

const shopDomain = env.EXPO_PUBLIC_SHOP_DOMAIN;
const usesSandbox = !env.EXPO_PUBLIC_BASE_URL;
const iosBuild = Object.assign({}, ...vendorsOn.map((vendor) => vendor.iosBuild));
const applePayMerchants = [
  env.EXPO_PUBLIC_APPLE_PAY_MERCHANT_ID,
  env.EXPO_PUBLIC_ADYEN_TEST_APPLE_PAY_MERCHANT_ID,
].filter(Boolean);

module.exports = {
  name: 'Ostrel',
  slug: 'ostrel',
  // This one is for iOS. OneSignal's extension, whose version must be the app's, reads no other.
  version: versions.ios,
  scheme: APP_SCHEME,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/app/icon.png',
  // Without texts in English too, Polish could be the only language that an iPhone finds.
  locales: { en: { ios: usageTexts.en }, pl: { ios: usageTexts.pl } },
  ios: {
    buildNumber: versions.build,
    bundleIdentifier: env.EXPO_PUBLIC_IOS_BUNDLE_ID || 'example.ostrel.ios',
    // With an associated domain even a simulator build asks for a signing certificate.
    associatedDomains: shopDomain ? [`applinks:www.${shopDomain}`] : undefined,
    entitlements:
      applePayMerchants.length > 0 ? { 'com.apple.developer.in-app-payments': applePayMerchants } : {},
    googleServicesFile: env.GOOGLE_SERVICES_PLIST || undefined,
    infoPlist: {
      // iOS ends an app that uses one of these without saying why. Web pages record videos and save pictures.
      ...usageTexts.en,
      // The web view opens a page's link only if it may ask for the scheme, and the app's own is no exception.
      LSApplicationQueriesSchemes: [...CONTACT_SCHEMES, APP_SCHEME],
      // The app opens a push's address itself, in place of Safari.
      OneSignal_suppress_launch_urls: true,
    },
  },
  android: {
    version: versions.android,
    versionCode: Number(versions.build),
    package: env.EXPO_PUBLIC_PLAY_STORE_ID || 'example.ostrel.android',
    adaptiveIcon: { foregroundImage: './assets/app/adaptive-icon.png', backgroundColor: '#111111' },
    googleServicesFile: env.GOOGLE_SERVICES_JSON || undefined,
    // Expo's packages ask for these, for what the app does not do.
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_SETTINGS',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host: `www.${shopDomain || 'ostrel.example'}` }],
      },
    ],
  },
  web: { output: 'single', bundler: 'metro', favicon: './assets/pictures/icon.png' },
  plugins: [
    ['expo-splash-screen', { image: './assets/app/splash.png', imageWidth: 120, backgroundColor: '#ffffff' }],
    [
      'expo-build-properties',
      {
        // The sandbox speaks plain HTTP.
        android: { usesCleartextTraffic: usesSandbox },
        // Built with Xcode 27, an app without scenes is ended at its launch.
        ios: { ...iosBuild, enableSceneSupport: true },
      },
    ],
    'expo-camera',
    'expo-image-picker',
    'expo-location',
    'expo-local-authentication',
    'expo-secure-store',
    'expo-localization',
    'expo-video',
    [withContactQueries, CONTACT_SCHEMES],
    withTextSize,
    withScenes,
    withResourceBundles,
    ...vendorsOn.flatMap((vendor) => vendor.plugins),
    // The last plugin is the first to run.
    [withNeeds, vendorsOn],
  ],
};
