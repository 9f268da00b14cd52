/*
 * Stands between the app's state and the marketing SDK: it collects device and shopper properties,
 * configures the SDK and passes on events and customer ids. Shopper values are read from the store
 * at each call, so they follow a change of country or account. Failures of initExponea reach its
 * caller, whereas the other SDK calls run inside quietly.
 */
import { isEqual, kebabCase } from 'es-toolkit';
import { DeviceInfoMerged } from '@/config/deviceInfo';
import { settings } from '@/config/settings';
import { getLang } from '@/i18n/language';
import { marketing } from '@/platform/marketing/marketing';
import type { Properties } from '@/platform/marketing/types';
import { os } from '@/platform/os/os';
import { getStore } from '@/store/store';
import { quietly } from '@/utils/async/callbacks';

/**
 * Text of spaces alone ends as undefined, so callers need a single check for a missing address.
 */
export const normalizeEmail = (email?: string | null) => email?.toLowerCase().trim() || undefined;

const preferences = () => getStore().getState().main.preferences;

export const getDefaultProperties = (): Promise<Properties> =>
  quietly(() => {
    const [type, model] = [DeviceInfoMerged.getDeviceType(), DeviceInfoMerged.getModel()];
    // A type 'Tablet' becomes 'tablet' and an empty one 'unknown'. Outside Android a model name
    // without a space, such as a bare 'iPad', is too vague, so the device id takes its place.
    return {
      os_name: DeviceInfoMerged.getSystemName(),
      os_version: DeviceInfoMerged.getSystemVersion(),
      device_type: type === 'Handset' ? 'mobile' : kebabCase(type) || 'unknown',
      device_model: os.isAndroid || model.includes(' ') ? model : DeviceInfoMerged.getDeviceId(),
      app_version: DeviceInfoMerged.getVersion(),
      language: getLang(),
      local_currency: preferences().currency_id,
      country: preferences().country_id,
      platform: os.name,
    };
  }, {});

export const getShopperProperties = () => ({
  country: preferences().country_id,
  customer: normalizeEmail(getStore().getState().user.email_address),
  language: getLang(),
});

/**
 * Keeps only the major version, so '17.4.1' is sent as '17' after the system name.
 */
export const getCommonProperties = () => ({
  ...getShopperProperties(),
  os: `${DeviceInfoMerged.getSystemName()} ${DeviceInfoMerged.getSystemVersion().split('.')[0]}`,
});

export const updateDefaultProperties = () =>
  quietly(async () => marketing.setDefaultProperties(await getDefaultProperties()));

/** Configures the SDK, or brings its default properties up to date where it has outlived a reload. */
export async function initExponea() {
  const { project_id, auth_token, base_url, ios_app_group } = settings.exponea;
  marketing.start({ projectToken: project_id, baseUrl: base_url });
  // A configured SDK is not configured again. Its stored properties are compared by content and
  // written only if they differ, for example after a change of language.
  if (await marketing.isConfigured()) {
    if (!isEqual(await marketing.getDefaultProperties(), await getDefaultProperties()))
      await updateDefaultProperties();
    return;
  }
  await marketing.configure({
    projectToken: project_id,
    authorizationToken: auth_token,
    baseUrl: base_url,
    defaultProperties: await getDefaultProperties(),
    iosAppGroup: ios_app_group,
    androidPushIcon: 'ic_stat_onesignal_default',
  });
}

/** `warning` comes with every answer of the API and is no property of an event. */
export const logExponeaEvent = (name: string, { warning: _warning, ...properties }: Properties) =>
  quietly(() => marketing.trackEvent(name, properties));

export const setExponeaIds = (ids: Record<string, string>, properties: Properties) =>
  quietly(() => marketing.identifyCustomer(ids, properties));
