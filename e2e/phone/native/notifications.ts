import { ignoring, resolving } from '../host/modules';
import type { Host } from '../host/types';

const IDLE = `ExpoBackgroundNotificationTasksModule ExpoBadgeModule ExpoNotificationChannelGroupManager
  ExpoNotificationChannelManager ExpoNotificationPresenter ExpoNotificationsEmitter ExpoPushTokenManager
  ExpoTopicSubscriptionModule`;

/** Local notifications, while the app is open. Loading the package asks for all of its modules. */
export function notifications({ clock, emit }: Host) {
  const scheduled = new Map<string, object>();
  const shown: unknown[] = [];
  const emitter = ignoring('addListener removeListeners startObserving', () => ({ remove() {} }));
  return {
    shown,
    expoModules: {
      ...Object.fromEntries(IDLE.split(/\s+/).map((name) => [name, emitter])),
      ExpoNotificationCategoriesModule: resolving('setNotificationCategoryAsync'),
      ExpoNotificationPermissionsModule: {
        requestPermissionsAsync: async () => ({ granted: true, status: 'granted' }),
      },
      ExpoNotificationScheduler: {
        async scheduleNotificationAsync(id: string, content: object) {
          scheduled.set(id, content);
          clock.after(0, () => emit('onHandleNotification', { id, notification: { request: { content } } }));
          return id;
        },
      },
      /** A notification that the app's handler does not answer for is dropped. */
      ExpoNotificationsHandlerModule: {
        ...emitter,
        async handleNotificationAsync(id: string, { shouldShowBanner }: { shouldShowBanner: boolean }) {
          if (shouldShowBanner) shown.push(scheduled.get(id));
        },
      },
      NotificationsServerRegistrationModule: resolving('getRegistrationInfoAsync'),
    },
  };
}
