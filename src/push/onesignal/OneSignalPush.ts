/*
 * Adapts the OneSignal SDK to the push center. Listening registers the device and passes received
 * and opened pushes to the center's process callback, marked with this provider's id, by which
 * prepareNotification later picks out its own. The current subscription is held at module level,
 * so that listen and remove act on the same one.
 */
import { openDeepLink } from '@/links/open/openDeepLink';
import { NS } from '@/navigation/NavigationService';
import { oneSignal } from '@/platform/oneSignal/oneSignal';
import { customKeys, providerOf } from '@/push/center/raw';
import { registerDevice } from '@/push/center/registerDevice';
import { tracePush } from '@/push/center/traces';
import type { ProcessNotification, PushProvider, RawNotification } from '@/push/center/types';
import { appendToastLog } from '@/store/call/toastLogs';
import { quietly } from '@/utils/async/callbacks';
import type { Unsubscribe } from '@/utils/async/emitter';
import { recordOf, textOf } from '@/utils/data/conversions';
import { setGlobalMe } from '@/utils/log/debug';

const ID = 'onesignal';

let stopListening: Unsubscribe | undefined;

const doLog = (...values: unknown[]) => tracePush({ oneSignal: values });

const register = () =>
  quietly(async () => {
    const { userId, isSubscribed } = await oneSignal.getDeviceState();
    // Before the service has assigned a user id there is nothing to register; a later subscription
    // change runs this again.
    if (userId) await registerDevice(userId, Boolean(isSubscribed));
  });

async function listen(process: ProcessNotification) {
  doLog('listeners LISTEN');
  void register();
  // Ends the previous subscription first, or a second listen would deliver each push twice.
  stopListening?.();
  stopListening = oneSignal.listen({
    onReceived(notification) {
      doLog('received', notification);
      void process({ __provider: ID, notification }, { opened: false, from_foreground: true });
    },
    onOpened(event) {
      doLog('opened', event);
      // The id follows the spread so that no field of the event can replace it. The event's action
      // travels along and is read by tappedButton.
      void process({ ...event, __provider: ID }, { opened: true });
    },
    onInAppClick({ url, name }) {
      // A message button may carry its link in either field. Links with another scheme are not
      // opened here.
      const link = url || name;
      if (link?.startsWith('ostrel://')) NS.executeWhenReady(openDeepLink, link);
    },
    onSubscriptionChange() {
      doLog('subscription changed');
      void register();
    },
  });
}

function remove() {
  doLog('listeners REMOVE');
  stopListening?.();
}

/** The SDK's versions spell the tapped button's id in several ways. */
function tappedButton(action: unknown) {
  // Names are reduced to lowercase letters, so actionID, action_id and actionId all match
  // 'actionid'. If several are present, the last one wins.
  const [, id] =
    Object.entries(recordOf(action)).findLast(
      ([name]) => name.toLowerCase().replace(/[^a-z]/g, '') === 'actionid',
    ) ?? [];
  return id ? { action: id } : {};
}

async function prepareNotification(raw: RawNotification) {
  if (providerOf(raw) !== ID) return undefined;
  appendToastLog('onesignal_prepare_notification_raw', { provider: ID, raw });
  const { title, subtitle, body, image, bigPicture, attachments, actionButtons, additionalData } = recordOf(
    raw.notification,
  );
  // The picture is the first filled one of image, bigPicture and the first attachment. Custom keys
  // are spread after the tapped button, so a custom action key would replace it.
  return {
    title: textOf(title),
    subtitle: textOf(subtitle),
    body: textOf(body),
    message: textOf(body),
    image: textOf(image || bigPicture || Object.values(recordOf(attachments))[0]),
    buttons: Array.isArray(actionButtons) ? actionButtons : undefined,
    data: { ...tappedButton(raw.action), ...customKeys(additionalData) },
    handledDeepLink: false,
  };
}

export const OneSignalPush: PushProvider = {
  id: ID,
  listeners: { listen, remove },
  prepareNotification,
  // A tap that starts the app arrives through the opened handler.
  getInitialNotification: async () => null,
  areNotificationsEnabled: async () => Boolean((await oneSignal.getDeviceState()).isSubscribed),
  maybeReInit: async () => setGlobalMe(OneSignalPush.listeners, 'ones_listeners'),
  doLog,
};
