/*
 * Connects Firebase's messages to the push center. `listen` stores the center's function and
 * subscribes; each event is then marked with this provider's id and handed over, and the same mark
 * later tells `prepareNotification` that the push is its own. Subscriptions and the stored
 * function belong to the module, so a change of permission can drop the former and set them up
 * again without a new `listen`.
 */
import { noop } from 'es-toolkit';
import { os } from '@/platform/os/os';
import { customKeys, providerOf } from '@/push/center/raw';
import { tracePush } from '@/push/center/traces';
import type { ProcessNotification, PushProvider, RawNotification } from '@/push/center/types';
import type { Unsubscribe } from '@/utils/async/emitter';
import { recordOf, textOf } from '@/utils/data/conversions';
import { setGlobalMe } from '@/utils/log/debug';
import { firebase, firebase_config } from './firebaseService';

const ID = 'firebase';

const subscriptions: Unsubscribe[] = [];
let processor: ProcessNotification | undefined;

function remove() {
  // `splice(0)` empties the list as it is read, so a second call finds nothing to end.
  for (const unsubscribe of subscriptions.splice(0)) unsubscribe();
}

function subscribe() {
  const { notifications, messaging } = firebase;
  const handOver = (e: string, event: RawNotification, options: Parameters<ProcessNotification>[1]) => {
    tracePush({ e });
    void processor?.({ ...event, __provider: ID }, options);
  };

  // Subscribing happens on `listen`, on `onReady` and when the permission is granted. Without this
  // step a push would be handled once for each of them.
  remove();
  if (messaging) subscriptions.push(messaging.onMessage(() => tracePush({ e: 'onMessage' })));
  if (!notifications) return;
  subscriptions.push(
    notifications.onNotification((event) =>
      handOver('onNotification', event, { opened: false, from_foreground: true }),
    ),
    notifications.onNotificationOpened((event) => handOver('onNotificationOpened', event, { opened: true })),
    notifications.onNotificationDisplayed((event) => {
      handOver('onNotificationDisplayed', event, { opened: false });
      if (!os.isIOS) return;
      notifications.completeWithNewData(event);
      tracePush({ e: 'iOS::complete', result: 'newData' });
    }),
  );
}

async function prepareNotification(raw: RawNotification) {
  if (providerOf(raw) !== ID) return undefined;
  // An opened push holds its notification in a field of its own; otherwise the values lie on the
  // record under an underscore, so 'title' is read from `_title`.
  const field = (name: string) => (raw.notification ? recordOf(raw.notification)[name] : raw[`_${name}`]);
  return {
    title: textOf(field('title')),
    subtitle: textOf(field('subtitle')),
    body: textOf(field('body')),
    message: textOf(field('body')),
    data: customKeys(field('data'), (name) => !name.includes('.') && !name.startsWith('fcm_')),
    handledDeepLink: false,
  };
}

async function getInitialNotification() {
  const n = await firebase.notifications?.getInitialNotification();
  if (!n) return null;
  tracePush({ e: 'notification_on_open', n });
  return { ...n, __provider: ID };
}

/** The shopper may have changed the permission while the app was away. */
async function maybeReInit() {
  // While the service has not been set up, `init` comes first, and the subscription waits until
  // its steps have ended.
  if (!firebase.onesignal) {
    firebase_config.onReady = subscribe;
    return firebase_config.init();
  }
  const isPermitted = await firebase.messaging?.hasPermission();
  // Undefined means there is no messaging to ask. `PN_enabled` starts as false, so the first
  // permission found granted counts as a change and subscribes.
  if (isPermitted === undefined || isPermitted === firebase_config.PN_enabled) return;
  firebase_config.PN_enabled = isPermitted;
  if (isPermitted) subscribe();
  else remove();
  firebase_config.init();
  setGlobalMe(FirebasePush.listeners, 'fire_listeners');
}

export const FirebasePush: PushProvider = {
  id: ID,
  listeners: {
    async listen(process) {
      processor = process;
      subscribe();
    },
    remove,
  },
  prepareNotification,
  getInitialNotification,
  // Gives the permission last noted by `maybeReInit`, without asking the system.
  areNotificationsEnabled: async () => firebase_config.PN_enabled,
  maybeReInit,
  doLog: noop,
};
