/*
 * Turns the build's environment variables into one `settings` object, computed once when the
 * module loads. A variable that is set wins; `||` makes an empty one count as unset. The fallback
 * then depends on the kind of value: a plain literal, an address built on `baseUrl`, a default for
 * the sandbox alone, or an entry of the sandbox key file. The helpers build on each other:
 * `simulatedSdkKey` asks `sandboxKey`, which asks `forSandbox`, and that one looks at
 * `realServer`. They must therefore stand above `settings`, whose initializer calls them straight
 * away.
 */
import { os } from '@/platform/os/os';

// Expo writes each variable into the bundle at build time, and only where it is spelled out in full.

const realServer = process.env.EXPO_PUBLIC_BASE_URL?.replace(/\/+$/, '');
const baseUrl = realServer || os.sandboxOrigin;

/** A default that suits the sandbox alone: a build for a real server starts without it. */
const forSandbox = (value: string) => (realServer ? '' : value);

/**
 * A type-only import: it vanishes when compiled and loads nothing, yet it lets the helpers accept
 * only names that exist in the JSON file, so a misspelled key fails the type check. The values
 * come from the conditional `require` below. A normal import at the top would put the file into
 * each bundle, a phone's release included. Where the condition is false, `sandboxKeys` is
 * undefined, and the helpers have to cope with that.
 */
type SandboxKeys = typeof import('./sandboxKeys.json');

// The bundler decides this test, so a phone's release bundle does not even contain the file.
const sandboxKeys: SandboxKeys | undefined =
  __DEV__ || process.env.EXPO_OS === 'web' ? require('./sandboxKeys.json') : undefined;
/**
 * Gives the file's value only when the file was bundled and no real server is set; otherwise the
 * result is an empty text and never undefined, so `settings` fields keep their string type.
 * `simulatedSdkKey` adds a third condition. For example, in a development build on a phone with
 * real SDKs and no variables set, `cardMerchantId` still gets the sandbox's `P24_MERCHANT_ID_PLN`,
 * while `merchants.PLN.merchantId`, which names the same entry, is empty. When adding a key,
 * choose by who receives it: the sandbox server or a vendor's SDK.
 */
const sandboxKey = (name: keyof SandboxKeys) => forSandbox(sandboxKeys?.[name] ?? '');
/** A made-up key suits a simulated SDK alone: a real one would take it to its vendor's own servers. */
const simulatedSdkKey = (name: keyof SandboxKeys) => (os.hasRealSdks ? '' : sandboxKey(name));

/**
 * Splits a comma-separated variable: " a, ,b " gives ["a", "b"]. The filter matters most for empty
 * input, since splitting an empty text yields one empty entry; with it, an unset variable and a
 * sandbox default emptied for a real server both give []. Entries are otherwise kept as written:
 * duplicates stay, and so does a trailing slash on an origin. An entry cannot itself contain a
 * comma, as there is no way to escape one.
 */
const list = (text = '') =>
  text
    .split(',')
    .map((entry) => entry.trim())
    .filter(Boolean);

/** Everything that differs between deployments. `.env.example` describes each variable. */
export const settings = {
  baseUrl,
  devBaseUrl: process.env.EXPO_PUBLIC_DEV_BASE_URL || forSandbox(baseUrl),
  alternateUrl: process.env.EXPO_PUBLIC_ALTERNATE_URL || baseUrl,
  imageBaseUrl: process.env.EXPO_PUBLIC_IMAGE_BASE_URL || baseUrl,
  shopDomain: process.env.EXPO_PUBLIC_SHOP_DOMAIN || 'ostrel.example',
  devDomain: process.env.EXPO_PUBLIC_DEV_DOMAIN || 'ostrel-dev.example',
  extraShopOrigins: list(process.env.EXPO_PUBLIC_EXTRA_SHOP_ORIGINS),
  devOrigins: list(process.env.EXPO_PUBLIC_DEV_ORIGINS),
  cdnOrigins: list(process.env.EXPO_PUBLIC_CDN_ORIGINS || forSandbox('https://cdn.ostrel.example')),
  paymentOrigins: list(
    process.env.EXPO_PUBLIC_PAYMENT_ORIGINS ||
      'https://www.paypal.com,https://secure.przelewy24.pl,https://www.saferpay.com',
  ),
  languageCookie: process.env.EXPO_PUBLIC_LANGUAGE_COOKIE || 'user_culture',

  apiKey: process.env.EXPO_PUBLIC_API_KEY || sandboxKey('API_KEY'),
  apiUsername: process.env.EXPO_PUBLIC_API_USERNAME || sandboxKey('API_USERNAME'),
  apiPassword: process.env.EXPO_PUBLIC_API_PASSWORD || sandboxKey('API_PASSWORD'),
  staticProdToken: process.env.EXPO_PUBLIC_STATIC_PROD_TOKEN || undefined,

  darkTheme: process.env.EXPO_PUBLIC_DARK_THEME === '1',

  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID || '1000000000',
  playStoreId: process.env.EXPO_PUBLIC_PLAY_STORE_ID || 'example.ostrel.android',
  iosBundleId: process.env.EXPO_PUBLIC_IOS_BUNDLE_ID || 'example.ostrel.ios',

  contactPhone: process.env.EXPO_PUBLIC_CONTACT_PHONE || '+48 22 000 00 00',
  contactEmail: process.env.EXPO_PUBLIC_CONTACT_EMAIL || 'care@ostrel.example',
  paymentNotificationEmail: process.env.EXPO_PUBLIC_PAYMENT_NOTIFICATION_EMAIL || 'payments@ostrel.example',
  boutiquePhone: process.env.EXPO_PUBLIC_BOUTIQUE_PHONE || '+48220000001',
  boutiqueUrl: process.env.EXPO_PUBLIC_BOUTIQUE_URL || `${baseUrl}/boutique/appointment?store=warsaw`,
  partnerHotelUrl: process.env.EXPO_PUBLIC_PARTNER_HOTEL_URL || `${baseUrl}/partner-hotel`,

  lockerApiUrl: process.env.EXPO_PUBLIC_LOCKER_API_URL || forSandbox(baseUrl),
  mapsApiUrl: process.env.EXPO_PUBLIC_MAPS_API_URL || forSandbox(baseUrl),
  mapsApiKey: process.env.EXPO_PUBLIC_MAPS_API_KEY || sandboxKey('MAPS_API_KEY'),
  hasGoogleMapsKey: Boolean(process.env.EXPO_PUBLIC_MAPS_API_KEY),
  demoPageUrl: process.env.EXPO_PUBLIC_DEMO_PAGE_URL || `${baseUrl}/us/blog/the-camel-coat`,
  designPreviewOrigin: process.env.EXPO_PUBLIC_DESIGN_PREVIEW_ORIGIN || '',
  placeholderImageUrl: process.env.EXPO_PUBLIC_PLACEHOLDER_IMAGE_URL || forSandbox(`${baseUrl}/placeholder`),

  applePayMerchantId:
    process.env.EXPO_PUBLIC_APPLE_PAY_MERCHANT_ID || simulatedSdkKey('APPLE_PAY_MERCHANT_ID'),
  przelewy24: {
    merchants: {
      PLN: {
        merchantId: process.env.EXPO_PUBLIC_P24_MERCHANT_ID_PLN || simulatedSdkKey('P24_MERCHANT_ID_PLN'),
        crc: process.env.EXPO_PUBLIC_P24_CRC_PLN || simulatedSdkKey('P24_CRC_PLN'),
      },
      EUR: {
        merchantId: process.env.EXPO_PUBLIC_P24_MERCHANT_ID_EUR || simulatedSdkKey('P24_MERCHANT_ID_EUR'),
        crc: process.env.EXPO_PUBLIC_P24_CRC_EUR || simulatedSdkKey('P24_CRC_EUR'),
      },
      GBP: {
        merchantId: process.env.EXPO_PUBLIC_P24_MERCHANT_ID_GBP || simulatedSdkKey('P24_MERCHANT_ID_GBP'),
        crc: process.env.EXPO_PUBLIC_P24_CRC_GBP || simulatedSdkKey('P24_CRC_GBP'),
      },
      USD: {
        merchantId: process.env.EXPO_PUBLIC_P24_MERCHANT_ID_USD || simulatedSdkKey('P24_MERCHANT_ID_USD'),
        crc: process.env.EXPO_PUBLIC_P24_CRC_USD || simulatedSdkKey('P24_CRC_USD'),
      },
    },
    // The card API needs no SDK, and the sandbox plays it.
    cardMerchantId: process.env.EXPO_PUBLIC_P24_MERCHANT_ID_PLN || sandboxKey('P24_MERCHANT_ID_PLN'),
    cardApiKey: process.env.EXPO_PUBLIC_P24_CARD_API_KEY || sandboxKey('P24_CARD_API_KEY'),
    cardApiUrl:
      process.env.EXPO_PUBLIC_P24_CARD_API_URL || forSandbox(`${baseUrl}/przelewy24/api/v1/card/pay`),
  },
  tpay: {
    production: {
      clientId: process.env.EXPO_PUBLIC_TPAY_CLIENT_ID || simulatedSdkKey('TPAY_CLIENT_ID'),
      clientSecret: process.env.EXPO_PUBLIC_TPAY_CLIENT_SECRET || simulatedSdkKey('TPAY_CLIENT_SECRET'),
      certificatePinningHash:
        process.env.EXPO_PUBLIC_TPAY_PINNING_HASH || simulatedSdkKey('TPAY_PINNING_HASH'),
      googlePayMerchantId:
        process.env.EXPO_PUBLIC_TPAY_GOOGLE_PAY_MERCHANT_ID || simulatedSdkKey('TPAY_GOOGLE_PAY_MERCHANT_ID'),
    },
    sandbox: {
      clientId: process.env.EXPO_PUBLIC_TPAY_TEST_CLIENT_ID || simulatedSdkKey('TPAY_TEST_CLIENT_ID'),
      clientSecret:
        process.env.EXPO_PUBLIC_TPAY_TEST_CLIENT_SECRET || simulatedSdkKey('TPAY_TEST_CLIENT_SECRET'),
      certificatePinningHash:
        process.env.EXPO_PUBLIC_TPAY_TEST_PINNING_HASH || simulatedSdkKey('TPAY_TEST_PINNING_HASH'),
      googlePayMerchantId:
        process.env.EXPO_PUBLIC_TPAY_TEST_GOOGLE_PAY_MERCHANT_ID ||
        simulatedSdkKey('TPAY_TEST_GOOGLE_PAY_MERCHANT_ID'),
    },
    instalmentsLogoUrl: process.env.EXPO_PUBLIC_TPAY_INSTALMENTS_LOGO_URL || '',
  },
  adyen: {
    merchantAccount:
      process.env.EXPO_PUBLIC_ADYEN_MERCHANT_ACCOUNT || simulatedSdkKey('ADYEN_MERCHANT_ACCOUNT'),
    clientKey: process.env.EXPO_PUBLIC_ADYEN_CLIENT_KEY || simulatedSdkKey('ADYEN_CLIENT_KEY'),
    apiKey: process.env.EXPO_PUBLIC_ADYEN_API_KEY || '',
    testClientKey: process.env.EXPO_PUBLIC_ADYEN_TEST_CLIENT_KEY || simulatedSdkKey('ADYEN_TEST_CLIENT_KEY'),
    testApiKey: process.env.EXPO_PUBLIC_ADYEN_TEST_API_KEY || simulatedSdkKey('ADYEN_TEST_API_KEY'),
    testApiUrl: process.env.EXPO_PUBLIC_ADYEN_TEST_API_URL || forSandbox(`${baseUrl}/adyen/v68/`),
    testApplePayMerchantId:
      process.env.EXPO_PUBLIC_ADYEN_TEST_APPLE_PAY_MERCHANT_ID ||
      simulatedSdkKey('ADYEN_TEST_APPLE_PAY_MERCHANT_ID'),
  },
  paypal: {
    clientId: process.env.EXPO_PUBLIC_PAYPAL_CLIENT_ID || '',
    sandboxClientId: process.env.EXPO_PUBLIC_PAYPAL_TEST_CLIENT_ID || '',
  },

  demos: {
    videoPageUrl: process.env.EXPO_PUBLIC_DEMO_VIDEO_PAGE_URL || forSandbox(`${baseUrl}/demo/player`),
    mediaUrl: process.env.EXPO_PUBLIC_DEMO_MEDIA_URL || forSandbox(`${baseUrl}/demo`),
    p24Token: process.env.EXPO_PUBLIC_DEMO_P24_TOKEN || simulatedSdkKey('DEMO_P24_TOKEN'),
    adyenPublicKey: process.env.EXPO_PUBLIC_DEMO_ADYEN_PUBLIC_KEY || simulatedSdkKey('DEMO_ADYEN_PUBLIC_KEY'),
    adyenLogoOrigin: process.env.EXPO_PUBLIC_DEMO_ADYEN_LOGO_ORIGIN || forSandbox(baseUrl),
    adyenShopperReference: process.env.EXPO_PUBLIC_DEMO_ADYEN_SHOPPER_REFERENCE || 'demo-shopper',
  },

  bugsnagApiKey: process.env.EXPO_PUBLIC_BUGSNAG_API_KEY || '',
  oneSignalAppId: process.env.EXPO_PUBLIC_ONESIGNAL_APP_ID || '',
  firebaseEnabled: process.env.EXPO_PUBLIC_FIREBASE_ENABLED === 'true',
  exponea: {
    project_id: process.env.EXPO_PUBLIC_EXPONEA_PROJECT_ID || simulatedSdkKey('EXPONEA_PROJECT_ID'),
    auth_token: process.env.EXPO_PUBLIC_EXPONEA_AUTH_TOKEN || simulatedSdkKey('EXPONEA_AUTH_TOKEN'),
    base_url: process.env.EXPO_PUBLIC_EXPONEA_BASE_URL || '',
    ios_app_group: process.env.EXPO_PUBLIC_IOS_APP_GROUP || '',
  },
  clarityAppId: process.env.EXPO_PUBLIC_CLARITY_APP_ID || '',
  codePushKeys: {
    dev: process.env.EXPO_PUBLIC_CODEPUSH_KEY_DEV || simulatedSdkKey('CODEPUSH_KEY_DEV'),
    staging: process.env.EXPO_PUBLIC_CODEPUSH_KEY_STAGING || simulatedSdkKey('CODEPUSH_KEY_STAGING'),
    production: process.env.EXPO_PUBLIC_CODEPUSH_KEY_PRODUCTION || simulatedSdkKey('CODEPUSH_KEY_PRODUCTION'),
  },

  staffEmailDomain: process.env.EXPO_PUBLIC_STAFF_EMAIL_DOMAIN || sandboxKey('STAFF_EMAIL_DOMAIN'),
  developerDeviceIds: list(
    process.env.EXPO_PUBLIC_DEVELOPER_DEVICE_IDS || sandboxKey('DEVELOPER_DEVICE_IDS'),
  ),
  fakeLogin: process.env.EXPO_PUBLIC_FAKE_LOGIN || sandboxKey('FAKE_LOGIN'),
  fakePassword: process.env.EXPO_PUBLIC_FAKE_PASSWORD || sandboxKey('FAKE_PASSWORD'),
  lockCodeLetter: process.env.EXPO_PUBLIC_LOCK_CODE_LETTER || 'L',
};
