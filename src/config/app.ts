/*
 * Builds the table of app-wide settings from the deployment's `settings`, the platform and the
 * package's version numbers. Its getters compute from other keys through `this`. The configuration
 * layer spreads this table before laying the server's changes over it, so each getter runs once
 * there, against the built-in keys, and its result becomes a plain value: a server change to
 * `play_store_id` alone leaves `product_id` as it was. Code that reads `app` directly sees the
 * built values only.
 */
import { os } from '@/platform/os/os';
import { formatCodeBundleId, packageInfo, type VersionIds } from './packageInfo';
import { settings } from './settings';

/**
 * The cast at `secure` widens the built-in `false` to this type, so the gate names type-check too.
 */
export type SecureGate = false | 'lock' | 'login' | 'both';
/**
 * Both ends are optional so that an empty record can mean no limits. The overlay may still add
 * `min` or `max` inside such a record.
 */
type Limits = { min?: number; max?: number };

const DATE_FORMAT = 'd.m.Y';
const TIME_FORMAT = 'H:i';
/**
 * Serves alone as the login name and inside the token name: with the default bundle id that gives
 * `example.ostrel.ios.user.login.token`.
 */
const LOGIN_SERVICE = 'user.login';
const BOTTOM_LAYOUT = 'rounded-with-bar';
const CENTER_LAYOUT = 'alert';

/**
 * The built values; the server's changes show only in `config.app.code_push_keys`.
 */
export const codepush_keys = settings.codePushKeys;

/** The app's settings as built. Read them through `config.app`, which also shows the server's changes. */
export const app = {
  lang: 'en',
  langs: ['en', 'pl', 'cn', 'ru', 'de', 'es', 'pt'],
  default_lang: 'en',
  formats: { date: DATE_FORMAT, time: TIME_FORMAT, datetime: `${DATE_FORMAT}, ${TIME_FORMAT}` },
  line_height_ratio: 1.28,

  app_store_id: settings.appStoreId,
  play_store_id: settings.playStoreId,
  domain_name_qualifier: settings.iosBundleId,
  get product_id(): string {
    return os.isIOS ? this.domain_name_qualifier : this.play_store_id;
  },
  local_storage_prefix: '@ostrelapprn:',
  base_url: settings.baseUrl,
  api_base_url: settings.baseUrl.replace('www', 'api'),
  webview_base_url: settings.baseUrl,
  alternate_url: settings.alternateUrl,
  services: { login: LOGIN_SERVICE, token: `${settings.iosBundleId}.${LOGIN_SERVICE}.token` },
  staff_email_domain: settings.staffEmailDomain,

  contact_phone: settings.contactPhone,
  contact_email: settings.contactEmail,
  louis_vuitton_phone: settings.boutiquePhone,
  louis_vuitton_url: settings.boutiqueUrl,
  // The address must already hold a query, since the source is appended with "&": the default
  // `…?store=warsaw` becomes `…?store=warsaw&internal_source=<os name>_app`.
  get louis_vuitton(): { phone: string; url: string } {
    return {
      phone: this.louis_vuitton_phone,
      url: `${this.louis_vuitton_url}&internal_source=${os.name}_app`,
    };
  },
  tpay_notification_email: settings.paymentNotificationEmail,
  tpay_notification_url: `${settings.baseUrl}/tpay/callback`,

  onesignal_app_id: settings.oneSignalAppId,
  clarity_app_id: settings.clarityAppId,
  code_push_keys: codepush_keys,
  get version_ids(): VersionIds {
    const { version, androidVersion, bundleId, patchVersion, betaPhase } = packageInfo;
    // The order must match the `VersionIds` tuple, which `formatCodeBundleId` takes apart by
    // position. Platforms other than iOS report the Android version.
    return [os.isIOS ? version : androidVersion, bundleId, patchVersion, betaPhase];
  },
  get codeBundleId(): string {
    return formatCodeBundleId(this.version_ids);
  },

  no_top_screens: ['main/user/user/user', 'main/user/auth/user'],
  use_custom_native_selector: true,
  modal_layouts: { bottom: [BOTTOM_LAYOUT], center: [CENTER_LAYOUT] },
  modal_layout: BOTTOM_LAYOUT,
  alert_layout: BOTTOM_LAYOUT,
  prompt_layout: CENTER_LAYOUT,

  secure: false as SecureGate,
  lock_screen_props: { hidden: false, code: settings.lockCodeLetter },
  invoice: {
    show: true,
    modal: {
      show_button: false,
      button_props: JSON.stringify({ style: { marginTop: 12 }, fullWidth: true, variant: 'light' }),
    },
  },
  /** The pre-owned resale programme and the limits of its sell form. */
  psr: {
    enabled: false,
    required_fields: [] as string[],
    name: { min: 16, max: 70 },
    description: { min: 70, max: 300 },
    size: { min: 1, max: 20 },
    measurements: {} as Limits,
    composition: {} as Limits,
    images: { min: 4, max: 8 },
    price: { min: 1, max: null as number | null, currencies: ['PLN'], vat: 23, fee: 10 },
  },
  private_shopping: { enabled: true },
  /** Virtual gift cards. */
  wku: { values: [1000, 5000], enabled: false, pay_amounts: [100, 500, 1000, 5000, 10000] },
  display_delay_in_order: false,
  hide_edit_phone_number: false,
  push_notifications_providers: ['onesignal', 'exponea'],
};
