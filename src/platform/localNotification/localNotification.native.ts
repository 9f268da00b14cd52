/*
 * Shows a notification at once through Expo's module, which is loaded on the first call.
 * Permission comes first, then the handler and the category with the buttons, and last the
 * notification, which names that category.
 */
import type { ShowLocalNotification } from './types';

const CATEGORY = 'local';

export const showLocalNotification: ShowLocalNotification = async (notification) => {
  const { title, message, subText, autoCancel, playSound, actions, userInfo } = notification;
  const sdk = await import('expo-notifications');
  // A refusal rejects here, before anything is registered.
  if (!(await sdk.requestPermissionsAsync()).granted) throw new Error('Notifications are not permitted');
  // Without a handler nothing is shown while the app is open.
  sdk.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: playSound,
      shouldSetBadge: false,
    }),
  });
  // Text that is not JSON rejects the call before anything is shown.
  const labels: string[] = JSON.parse(actions);
  // Each call redefines the same category. A label is also its button's identifier.
  await sdk.setNotificationCategoryAsync(
    CATEGORY,
    labels.map((label) => ({ identifier: label, buttonTitle: label })),
  );
  await sdk.scheduleNotificationAsync({
    content: {
      title,
      subtitle: subText,
      body: message,
      autoDismiss: autoCancel,
      sound: playSound,
      data: userInfo,
      categoryIdentifier: CATEGORY,
    },
    trigger: null,
  });
};
