/*
 * Plays OneSignal's native module, with the user, the push subscription and the displayed pushes
 * as its state. Each of four events is a `NativeEvent`, which the app must both observe, through
 * an `add…` method, and subscribe to, through an `on…` method, before it hears anything. The
 * methods in `onceStarted` are wrapped so that a call before `initialize` is a fault. A walk then
 * drives the module from outside with `receive`, `tap`, `tapInMessage` and `subscribe`.
 */
import { mapValues } from 'es-toolkit';
import { ignoring } from '../host/modules';
import type { Host } from '../host/types';

type Listener = (event: object) => void;
type Push = { title: string; body?: string; launchURL?: string; additionalData?: object };

/** An event of the module. It is sent only once the app has also turned on its native observer. */
class NativeEvent {
  private readonly listeners = new Set<Listener>();
  isObserved = false;

  /**
   * `observe` and `subscribe` are arrow functions because the module takes them as bare values,
   * such as `clicked.subscribe`; an ordinary method would lose its `this` there.
   */
  observe = () => {
    this.isObserved = true;
  };

  subscribe = (listener: Listener) => {
    this.listeners.add(listener);
    return { remove: () => this.listeners.delete(listener) };
  };

  send(event: object) {
    // An event sent before `observe` is dropped, not kept. Only clicks are held back, in
    // `waitingTaps`.
    if (this.isObserved) for (const listener of this.listeners) listener(event);
  }
}

/** After `RNOneSignal.java` and `RCTOneSignalEventEmitter.mm`. */
export function oneSignal({ platform, clock, emit, fault }: Host, admitsPushes: () => boolean) {
  const user = { appId: '', externalId: '', email: '', tags: {} as Record<string, string> };
  let subscription = { id: null as string | null, token: null as string | null, optedIn: false };
  const displayed: string[] = [];
  const waitingTaps: object[] = [];
  const clicked = new NativeEvent();
  const willDisplay = new NativeEvent();
  const messageClicked = new NativeEvent();
  const subscriptionChanged = new NativeEvent();

  const notificationOf = (push: Push) => ({ ...push, notificationId: push.title, rawPayload: {} });

  /** The SDK keeps a tap until the app has asked for taps. */
  function deliverTaps() {
    // The check comes before `splice(0)`, which returns the waiting taps and empties the queue in
    // one step. Unasked-for taps therefore stay queued, and delivered ones are not sent twice.
    if (clicked.isObserved) for (const tap of waitingTaps.splice(0)) clicked.send(tap);
  }

  const onceStarted: Record<string, (...args: never[]) => unknown> = {
    ...ignoring('addPermissionObserver removeEmail setLocationShared setLanguage addTrigger removeTrigger'),
    addPushSubscriptionObserver: subscriptionChanged.observe,
    addInAppMessageClickListener: messageClicked.observe,
    addNotificationForegroundLifecycleListener: willDisplay.observe,
    addNotificationClickListener() {
      clicked.observe();
      // Delivery is left to the clock instead of being made inside this call, since a tap sent
      // while no listener is subscribed would be gone from the queue unheard.
      clock.after(0, deliverTaps);
    },
    hasNotificationPermission: async () => true,
    requestNotificationPermission: async () => true,
    getPushSubscriptionId: async () => subscription.id,
    getPushSubscriptionToken: async () => subscription.token,
    getOptedIn: async () => subscription.optedIn,
    login: (externalId: string) => void Object.assign(user, { externalId }),
    // `appId` is left alone, so the module still counts as initialized after a logout. The tags
    // get a new object, so none of the former user's remain.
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
    displayNotification: (id: string) => void (admitsPushes() && displayed.push(id)),
  };

  const OneSignal = {
    ...mapValues(onceStarted, (method, name) => (...args: never[]) => {
      // `appId` is read at each call, not when the wrapper is made, so the same method faults
      // before `initialize` and passes after it. The ignored methods spread into `onceStarted` are
      // checked too.
      if (!user.appId) fault(`OneSignal.${name} was called before initialize, which throws on Android`);
      return method(...args);
    }),
    ...ignoring('setLogLevel setAlertLevel setPrivacyConsentRequired'),
    ...ignoring(
      `onPermissionChanged onUserStateChanged onInAppMessageWillDisplay onInAppMessageDidDisplay
      onInAppMessageWillDismiss onInAppMessageDidDismiss`,
      () => ({ remove() {} }),
    ),
    initialize: (appId: string) => void Object.assign(user, { appId }),
    onInAppMessageClicked: messageClicked.subscribe,
    onNotificationClicked: clicked.subscribe,
    onNotificationWillDisplay: willDisplay.subscribe,
    onSubscriptionChanged: subscriptionChanged.subscribe,
  };

  return {
    modules: { OneSignal },
    user,
    /** The pushes that arrived while the app was open, and that it let the system show. */
    displayed,
    receive: (push: Push) => willDisplay.send(notificationOf(push)),

    /** Android's SDK opens a push's address by itself. iOS's is told not to, in app.config.js. */
    tap(push: Push) {
      // The address goes into the click's result on both platforms, but only Android also emits it
      // as a `url` event below. A push without one gives null and no such event.
      const url = push.launchURL ?? null;
      waitingTaps.push({ notification: notificationOf(push), result: { actionId: null, url } });
      deliverTaps();
      if (url && platform === 'android') emit('url', { url });
    },

    tapInMessage: (actionId: string) =>
      messageClicked.send({
        message: { messageId: '1' },
        result: { actionId, url: null, closingMessage: true },
      }),

    /** A new installation has no id until OneSignal's server has given it one. */
    subscribe(id: string) {
      // The subscription is replaced, not changed in place, so `previous` keeps its old values: on
      // the first call its id is null while `current` has the new one.
      const previous = subscription;
      subscription = { id, token: 'push-token', optedIn: true };
      subscriptionChanged.send({ previous, current: subscription });
    },
  };
}
