import { ignoring, resolving } from '../host/modules';

const IDLE = `ExpoBackgroundNotificationTasksModule ExpoBadgeModule ExpoNotificationChannelGroupManager
  ExpoNotificationChannelManager ExpoNotificationPresenter ExpoNotificationsEmitter
  ExpoNotificationsHandlerModule ExpoPushTokenManager ExpoTopicSubscriptionModule`;

/** Local notifications. Loading the package asks for all of its modules. */
export function notifications() {
  const scheduled: object[] = [];
  const emitter = ignoring('addListener removeListeners startObserving', () => ({ remove() {} }));
  return {
    scheduled,
    expoModules: {
      ...Object.fromEntries(IDLE.split(/\s+/).map((name) => [name, emitter])),
      ExpoNotificationCategoriesModule: resolving('setNotificationCategoryAsync'),
      ExpoNotificationPermissionsModule: {
        requestPermissionsAsync: async () => ({ granted: true, status: 'granted' }),
      },
      ExpoNotificationScheduler: {
        async scheduleNotificationAsync(id: string, content: object) {
          scheduled.push(content);
          return id;
        },
      },
      NotificationsServerRegistrationModule: resolving('getRegistrationInfoAsync'),
    },
  };
}
