/*
 * Simulates the push service in the browser without an SDK. The subscription, user, email and
 * triggers live in memory, while tags and a push meant for the next start are kept in keyValue.
 * Events reach the app through a single set of handlers: pushControls sends it pushes and
 * subscription changes, and addTrigger sends it clicks on the messages it draws.
 */
import { noop, omit } from 'es-toolkit';
import { keyValue } from '@/platform/keyValue/keyValue';
import { showInAppMessage } from './inAppMessages';
import type { OneSignal, OpenedPush, PushHandlers, PushNotification, Tags } from './types';

const TAGS_KEY = 'simulated_push_tags';
const LAUNCH_KEY = 'simulated_launch_push';

/**
 * Holds one listener at a time: a second listen replaces the first, and events are dropped while
 * it is undefined.
 */
let handlers: PushHandlers | undefined;

const state = {
  isSubscribed: true,
  externalUserId: null as string | null,
  emailAddress: null as string | null,
  language: '',
  triggers: {} as Tags,
};

const getTags = async (): Promise<Tags> => JSON.parse((await keyValue.getItem(TAGS_KEY)) ?? '{}');
const setTags = (tags: Tags) => keyValue.setItem(TAGS_KEY, JSON.stringify(tags));

async function deliverLaunchPush() {
  const stored = await keyValue.getItem(LAUNCH_KEY);
  if (!stored) return;
  // Removed before it is handed over, so that the push opens one start and not the following ones
  // too.
  await keyValue.removeItem(LAUNCH_KEY);
  handlers?.onOpened(JSON.parse(stored));
}

export const oneSignal: OneSignal = {
  setAppId: noop,
  setLogLevel: noop,
  setRequiresUserPrivacyConsent: noop,
  setLocationShared: noop,
  // No prompt appears; the answer is the simulated subscription, which pushControls can change.
  promptForPushPermission: async () => state.isSubscribed,
  getDeviceState: async () => ({
    userId: 'simulated-push-id',
    isSubscribed: state.isSubscribed,
    emailAddress: state.emailAddress,
  }),
  listen(given) {
    // Must be set before the launch push is delivered, since delivery goes through this variable.
    handlers = given;
    void deliverLaunchPush();
    return () => {
      handlers = undefined;
    };
  },

  setExternalUserId: async (externalUserId) => void Object.assign(state, { externalUserId }),
  setEmail: async (emailAddress) => void Object.assign(state, { emailAddress }),
  setLanguage: async (language) => void Object.assign(state, { language }),

  getTags,
  // New tags are laid over the stored ones: a stored a=1 with a=2 and b=3 sent gives a=2 and b=3.
  sendTags: async (tags) => setTags({ ...(await getTags()), ...tags }),
  deleteTags: async (names) => setTags(omit(await getTags(), names)),

  async addTrigger(name, value) {
    // Stored before the tags are read, so getTrigger sees the value at once. The click callback
    // looks up the handlers when it runs, so a click goes to whoever is listening by then.
    state.triggers[name] = value;
    showInAppMessage(name, value, await getTags(), (url) => handlers?.onInAppClick({ url }));
  },
  getTrigger: async (name) => state.triggers[name] ?? null,
  async removeTrigger(name) {
    delete state.triggers[name];
  },
};

export const pushControls = {
  state,
  getTags,
  deliver: (notification: PushNotification) => handlers?.onReceived(notification),
  tap: (push: OpenedPush) => handlers?.onOpened(push),
  /** The next start is by a tap on this push. */
  tapAtNextStart: (push: OpenedPush) => keyValue.setItem(LAUNCH_KEY, JSON.stringify(push)),
  setSubscribed(isSubscribed: boolean) {
    // Changed before the handler is told, so a handler that calls getDeviceState gets the new
    // value.
    state.isSubscribed = isSubscribed;
    handlers?.onSubscriptionChange();
  },
};
