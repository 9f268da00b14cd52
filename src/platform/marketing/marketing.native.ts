/*
 * Passes marketing calls on to an SDK that is imported only when `start` is given a project and
 * its address. Two promises hold the calls back: `loaded` settles in `start`, and `configured`
 * once the SDK is found or made configured. Setup and push calls wait for the first, customer and
 * event calls for the second.
 */
import { isNotNil, noop } from 'es-toolkit';
import type Sdk from 'react-native-exponea-sdk';
import type { Marketing, Properties } from './types';

let settleLoaded: (sdk: Promise<typeof Sdk> | undefined) => void = noop;
let settleConfigured: () => void = noop;

const loaded = new Promise<typeof Sdk | undefined>((resolve) => {
  settleLoaded = resolve;
});
/** The SDK refuses to track before it is configured, and the stored customer is known earlier than that. */
const configured = new Promise<void>((resolve) => {
  settleConfigured = resolve;
}).then(() => loaded);

/**
 * `JSON.parse` calls this for inner values first, and drops a key for which it returns undefined.
 * In a list that would leave a hole, so lists are filtered: [null, { id: 1, size: null }] becomes
 * [{ id: 1 }].
 */
const withoutNulls = (_key: string, value: unknown) =>
  Array.isArray(value) ? value.filter(isNotNil) : (value ?? undefined);

/** The SDK takes JSON, and on iOS refuses a whole event or configuration for a single null in it. */
const asJson = (properties: Properties) => JSON.parse(JSON.stringify(properties), withoutNulls);

export const marketing: Marketing = {
  start({ projectToken, baseUrl }) {
    settleLoaded(
      projectToken && baseUrl
        ? import('react-native-exponea-sdk').then((module) => module.default)
        : undefined,
    );
  },
  async isConfigured() {
    const isConfigured = (await (await loaded)?.isConfigured()) ?? false;
    // A configuration that already exists releases the waiting calls without a new `configure`.
    if (isConfigured) settleConfigured();
    return isConfigured;
  },
  async configure({ defaultProperties, iosAppGroup, androidPushIcon, ...project }) {
    await (await loaded)?.configure({
      ...project,
      defaultProperties: asJson(defaultProperties),
      ios: { appGroup: iosAppGroup },
      android: { pushIconResourceName: androidPushIcon },
    });
    // Not reached when configuring fails, so the waiting calls go on waiting.
    settleConfigured();
  },
  getDefaultProperties: async () => (await (await configured)?.getDefaultProperties()) ?? {},
  setDefaultProperties: async (properties) => (await configured)?.setDefaultProperties(asJson(properties)),
  identifyCustomer: async (ids, properties) => (await configured)?.identifyCustomer(ids, asJson(properties)),
  trackEvent: async (name, properties) => (await configured)?.trackEvent(name, asJson(properties)),
  requestPushAuthorization: async () => (await (await loaded)?.requestPushAuthorization()) ?? false,
  async setPushHandlers({ onOpened, onReceived }) {
    const sdk = await loaded;
    sdk?.setPushOpenedListener((push) => onOpened({ ...push }));
    sdk?.setPushReceivedListener(onReceived);
  },
};
