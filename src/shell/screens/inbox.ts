import type { ScreenTable } from './types';

export const inboxScreens = {
  notifications: {
    load: async () => (await import('@/screens/inbox/NotificationsScreen')).NotificationsScreen,
    // A pull down refreshes the list, so it must not close the sheet.
    options: () => ({ modal: { swipeToDismiss: false } }),
  },
} satisfies ScreenTable;
