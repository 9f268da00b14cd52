import { ignoring, resolving } from '../host/modules';
import type { Host } from '../host/types';

const IDLE = `ExpoBackgroundNotificationTasksModule ExpoBadgeModule ExpoNotificationChannelGroupManager
  ExpoNotificationChannelManager ExpoNotificationPresenter ExpoNotificationsEmitter ExpoPushTokenManager
  ExpoTopicSubscriptionModule`;

/** Local notifications, while the app is open. Loading the package asks for all of its modules. */
export function notifications({ platform, clock, emit }: Host) {
  const scheduled = new Map<string, object>();
  const shown: unknown[] = [];
  let hasHandler = false;
  const emitter = ignoring('addListener removeListeners startObserving', () => ({ remove() {} }));
  return {
    shown,
    /** Whether a push shows while the app is open. An iPhone asks this package first, which refuses without a handler. */
    admitsPushes: () => hasHandler || platform === 'android',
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
        addListener() {
          hasHandler = true;
        },
        async handleNotificationAsync(id: string, { shouldShowBanner }: { shouldShowBanner: boolean }) {
          if (shouldShowBanner) shown.push(scheduled.get(id));
        },
      },
      NotificationsServerRegistrationModule: resolving('getRegistrationInfoAsync'),
    },
  };
}
