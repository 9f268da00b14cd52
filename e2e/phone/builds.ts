import sandboxKeys from '@/config/sandboxKeys.json';
import type { Platform } from './host/basics';
import { sandboxSeenFrom } from './host/network';

export const PLATFORMS: Platform[] = ['android', 'ios'];

/**
 * The environments that the walks' apps are built in. A development bundle reads its settings as it starts,
 * so one bundle for each platform serves them all.
 */
export const BUILDS = {
  plain: (): Record<string, string> => ({}),

  /** A store with every vendor, whose own server is played by the sandbox. */
  vendors: (platform: Platform): Record<string, string> => ({
    EXPO_PUBLIC_BASE_URL: sandboxSeenFrom(platform),
    EXPO_PUBLIC_API_KEY: sandboxKeys.API_KEY,
    EXPO_PUBLIC_API_USERNAME: sandboxKeys.API_USERNAME,
    EXPO_PUBLIC_API_PASSWORD: sandboxKeys.API_PASSWORD,
    EXPO_PUBLIC_CDN_ORIGINS: 'https://cdn.ostrel.example',
    EXPO_PUBLIC_LOCKER_API_URL: sandboxSeenFrom(platform),
    EXPO_PUBLIC_MAPS_API_URL: sandboxSeenFrom(platform),
    EXPO_PUBLIC_MAPS_API_KEY: sandboxKeys.MAPS_API_KEY,
    EXPO_PUBLIC_APPLE_PAY_MERCHANT_ID: 'merchant.example.store',
    EXPO_PUBLIC_TPAY_CLIENT_ID: 'store-client',
    EXPO_PUBLIC_TPAY_CLIENT_SECRET: 'store-secret',
    EXPO_PUBLIC_TPAY_PINNING_HASH: 'store-pin',
    EXPO_PUBLIC_TPAY_GOOGLE_PAY_MERCHANT_ID: '200000',
    EXPO_PUBLIC_ADYEN_MERCHANT_ACCOUNT: sandboxKeys.ADYEN_MERCHANT_ACCOUNT,
    EXPO_PUBLIC_ADYEN_CLIENT_KEY: 'live_STOREKEY0123456789ABCDEFGHIJKLMN',
    EXPO_PUBLIC_BUGSNAG_API_KEY: '0123456789abcdef0123456789abcdef',
    EXPO_PUBLIC_ONESIGNAL_APP_ID: '11111111-2222-4333-8444-555555555555',
    EXPO_PUBLIC_FIREBASE_ENABLED: 'true',
    GOOGLE_SERVICES_JSON: 'google-services.json',
    GOOGLE_SERVICES_PLIST: 'GoogleService-Info.plist',
    EXPO_PUBLIC_EXPONEA_PROJECT_ID: 'store-project',
    EXPO_PUBLIC_EXPONEA_AUTH_TOKEN: 'store-token',
    EXPO_PUBLIC_EXPONEA_BASE_URL: 'https://marketing.vendor.example',
    EXPO_PUBLIC_IOS_APP_GROUP: 'group.example.store',
    EXPO_PUBLIC_CODEPUSH_KEY_PRODUCTION: 'store-production',
    CODEPUSH_PUBLIC_KEY: 'store-public-key',
    CODEPUSH_SERVER_URL: 'https://updates.vendor.example',
  }),
};

export type Build = keyof typeof BUILDS;

/** Written by `scripts/linkPhones.ts`. */
export const linkedPackagesFile = (platform: Platform, build: Build) =>
  `dist/phone/${platform}-${build}.json`;
