/*
 * Puts the OneSignal SDK behind the app's own interface. Calls that need the SDK wait on one
 * promise, which setAppId settles with the initialised SDK, with undefined when there is no app
 * id, or with a failed start. Calls may therefore come before setAppId and take effect after it;
 * until then they stay pending. Events travel the other way, through the handlers that listen
 * attaches.
 */
import { noop } from 'es-toolkit';
import type {
  InAppMessageClickEvent,
  NotificationClickEvent,
  NotificationWillDisplayEvent,
  OneSignal as Sdk,
} from 'react-native-onesignal';
import { opener } from '@/platform/opener/opener';
import { os } from '@/platform/os/os';
import { secureStore } from '@/platform/secureStore/secureStore';
import { Logger } from '@/utils/log/logger';
import { canOpenScheme, isWebAddress } from '@/utils/web/origin';
import type { OneSignal, PushHandlers } from './types';

const EMAIL_KEY = 'onesignal_email';

/**
 * The promise's executor runs at once and puts the real resolver here, so noop is gone before
 * setAppId can be called.
 */
let settle: (sdk: Promise<typeof Sdk> | undefined) => void = noop;
const started = new Promise<typeof Sdk | undefined>((resolve) => {
  settle = resolve;
});
let hasAppId = false;

/** The SDK can neither read a trigger back nor tell the bound address, so both are remembered here. */
const triggers = new Map<string, string>();

/**
 * Without an app id this gives undefined and does not call use, which is why callers that must
 * return a value add a fallback. A failed start or a failing use rejects.
 */
async function withSdk<T>(use: (sdk: typeof Sdk) => T | Promise<T>) {
  const sdk = await started;
  return sdk && use(sdk);
}

/**
 * For settings whose outcome the caller does not wait for: errors are dropped here, and setAppId
 * logs a failed start.
 */
const tell = (use: (sdk: typeof Sdk) => void) => void withSdk(use).catch(noop);

/** On iOS expo-notifications is asked too, and without a handler it hides what arrives while the app is open. */
async function letPushesShow() {
  const { setNotificationHandler } = await import('expo-notifications');
  const behaviour = {
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: true,
  };
  setNotificationHandler({ handleNotification: async () => behaviour });
}

async function startSdk(appId: string) {
  // Loaded on demand, so without an app id this module does not load the SDK at all.
  const { OneSignal: sdk } = await import('react-native-onesignal');
  sdk.initialize(appId);
  // Not awaited: a failure here is logged and neither delays nor fails the SDK's start.
  if (os.isIOS) letPushesShow().catch(Logger.warn);
  return sdk;
}

/** On iOS the SDK would leave for Safari, so app.config.js has it leave a push's address to the app. */
async function openLaunchUrl(url: string) {
  // Web addresses open inside the app, other schemes through the system if canOpenScheme accepts
  // them. Anything else is ignored.
  if (isWebAddress(url)) await opener.openInAppBrowser(url);
  else if (canOpenScheme(url)) await opener.open(url);
}

/**
 * Connects the SDK's events to the handlers and returns the function that disconnects them. The
 * listeners are held in constants because removal needs the very function that was added.
 */
function attach({ Notifications, InAppMessages, User }: typeof Sdk, handlers: PushHandlers) {
  const received = ({ notification }: NotificationWillDisplayEvent) => handlers.onReceived(notification);
  const opened = ({ notification, result }: NotificationClickEvent) => {
    handlers.onOpened({ notification, action: result });
    if (os.isIOS && notification.launchURL) openLaunchUrl(notification.launchURL).catch(noop);
  };
  const clicked = ({ result }: InAppMessageClickEvent) =>
    handlers.onInAppClick({ url: result.url, name: result.actionId });
  // Serves both permission and subscription changes and passes no details, so the handler has to
  // ask for the new state itself.
  const changed = () => handlers.onSubscriptionChange();

  Notifications.addEventListener('foregroundWillDisplay', received);
  Notifications.addEventListener('click', opened);
  Notifications.addEventListener('permissionChange', changed);
  InAppMessages.addEventListener('click', clicked);
  User.pushSubscription.addEventListener('change', changed);
  return () => {
    Notifications.removeEventListener('foregroundWillDisplay', received);
    Notifications.removeEventListener('click', opened);
    Notifications.removeEventListener('permissionChange', changed);
    InAppMessages.removeEventListener('click', clicked);
    User.pushSubscription.removeEventListener('change', changed);
  };
}

export const oneSignal: OneSignal = {
  setAppId(id) {
    // The first call decides. After it, later ids are ignored, even if the first one was empty,
    // because the flag records that a call was made.
    if (!hasAppId) settle(id ? startSdk(id) : undefined);
    hasAppId = true;
    // Besides logging, this keeps a failed start from becoming an unhandled rejection when no
    // other call is waiting.
    started.catch((error) => Logger.error('OneSignal did not start', error));
  },
  setLogLevel: (level, visualLevel) =>
    tell(({ Debug }) => {
      Debug.setLogLevel(level);
      Debug.setAlertLevel(visualLevel);
    }),
  setRequiresUserPrivacyConsent: (isRequired) => tell((sdk) => sdk.setConsentRequired(isRequired)),
  setLocationShared: (isShared) => tell(({ Location }) => Location.setShared(isShared)),
  // Passing false means that a user who refused earlier is not offered the way to the system
  // settings. Without the SDK the answer is false.
  promptForPushPermission: async () =>
    (await withSdk(({ Notifications }) => Notifications.requestPermission(false))) ?? false,
  getDeviceState: async () =>
    (await withSdk(async ({ User }) => ({
      userId: await User.pushSubscription.getIdAsync(),
      isSubscribed: await User.pushSubscription.getOptedInAsync(),
      emailAddress: await secureStore.get(EMAIL_KEY),
    }))) ?? {},
  listen(handlers) {
    // The handlers may attach long after listen has returned, so stopping waits for that and then
    // detaches. If the SDK is absent or attaching failed, there is no detach function and nothing
    // to undo.
    const attached = withSdk((sdk) => attach(sdk, handlers)).catch(noop);
    return () => void attached.then((detach) => detach?.());
  },

  // A null id logs the user out.
  setExternalUserId: (id) => withSdk((sdk) => (id === null ? sdk.logout() : sdk.login(id))),
  setEmail: (email) =>
    withSdk(async ({ User }) => {
      // The address stored last time is removed first, or the user would keep it beside the new
      // one. The new address is then stored so that the next call knows what to remove. An empty
      // or null email just unbinds.
      const bound = await secureStore.get(EMAIL_KEY);
      if (bound) User.removeEmail(bound);
      if (email) User.addEmail(email);
      await (email ? secureStore.set(EMAIL_KEY, email) : secureStore.remove(EMAIL_KEY));
    }),
  setLanguage: (language) => withSdk(({ User }) => User.setLanguage(language)),

  getTags: async () => (await withSdk(({ User }) => User.getTags())) ?? {},
  sendTags: (tags) => withSdk(({ User }) => User.addTags(tags)),
  deleteTags: (names) => withSdk(({ User }) => User.removeTags(names)),

  addTrigger(name, value) {
    // Remembered before the SDK is awaited, so getTrigger can answer even if the SDK has not
    // started.
    triggers.set(name, value);
    return withSdk(({ InAppMessages }) => InAppMessages.addTrigger(name, value));
  },
  getTrigger: async (name) => triggers.get(name) ?? null,
  removeTrigger(name) {
    triggers.delete(name);
    return withSdk(({ InAppMessages }) => InAppMessages.removeTrigger(name));
  },
};
