import { mapValues } from 'es-toolkit';
import { ignoring } from '../host/modules';
import type { Host } from '../host/types';

type Listener = (event: object) => void;
type Push = { title: string; body?: string; additionalData?: object };

/** An event of a module's specification: a function that subscribes. */
function nativeEvent() {
  const listeners = new Set<Listener>();
  return {
    subscribe(listener: Listener) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
    send(event: object) {
      for (const listener of listeners) listener(event);
    },
  };
}

/** After `NativeOneSignal.ts` and `RNOneSignal.java`. */
export function oneSignal({ clock, fault }: Host) {
  const user = { appId: '', externalId: '', email: '', tags: {} as Record<string, string> };
  const displayed: string[] = [];
  const clicked = nativeEvent();
  const willDisplay = nativeEvent();
  const waitingTaps: object[] = [];
  let hearsTaps = false;

  const notificationOf = (push: Push) => ({ ...push, notificationId: push.title, rawPayload: {} });

  /** The SDK keeps a tap until the app has asked for taps. */
  function deliverTaps() {
    if (hearsTaps) for (const tap of waitingTaps.splice(0)) clicked.send(tap);
  }

  const onceStarted: Record<string, (...args: never[]) => unknown> = {
    ...ignoring(`addPermissionObserver addPushSubscriptionObserver addInAppMessageClickListener removeEmail
      addNotificationForegroundLifecycleListener setLocationShared setLanguage addTrigger addTriggers
      removeTrigger`),
    hasNotificationPermission: async () => true,
    requestNotificationPermission: async () => true,
    getPushSubscriptionId: async () => 'subscription-1',
    getPushSubscriptionToken: async () => 'push-token',
    getOptedIn: async () => true,
    login: (externalId: string) => void Object.assign(user, { externalId }),
    logout: () => void Object.assign(user, { externalId: '', email: '', tags: {} }),
    addEmail: (email: string) => void Object.assign(user, { email }),
    getTags: async () => ({ ...user.tags }),
    addTags(tags: object) {
      if (Object.values(tags).some((tag) => typeof tag !== 'string'))
        fault('OneSignal takes only texts as tags');
      Object.assign(user.tags, tags);
    },
    removeTags(names: string[]) {
      for (const name of names) delete user.tags[name];
    },
    displayNotification: (id: string) => void displayed.push(id),
    addNotificationClickListener() {
      hearsTaps = true;
      clock.after(0, deliverTaps);
    },
  };

  const OneSignal = {
    ...mapValues(onceStarted, (method, name) => (...args: never[]) => {
      if (!user.appId) fault(`OneSignal.${name} was called before initialize, which throws on Android`);
      return method(...args);
    }),
    ...ignoring('setLogLevel setAlertLevel setPrivacyConsentRequired'),
    ...ignoring(
      `onPermissionChanged onSubscriptionChanged onUserStateChanged onInAppMessageClicked
      onInAppMessageWillDisplay onInAppMessageDidDisplay onInAppMessageWillDismiss onInAppMessageDidDismiss`,
      () => ({ remove() {} }),
    ),
    initialize: (appId: string) => void Object.assign(user, { appId }),
    onNotificationClicked: clicked.subscribe,
    onNotificationWillDisplay: willDisplay.subscribe,
  };

  return {
    modules: { OneSignal },
    user,
    /** A push that arrives while the app is open is shown only when the app lets it. */
    displayed,
    receive: (push: Push) => willDisplay.send(notificationOf(push)),
    tap(push: Push) {
      waitingTaps.push({ notification: notificationOf(push), result: { actionId: null, url: null } });
      deliverTaps();
    },
  };
}
