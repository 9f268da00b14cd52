/*
 * Loads the inbox and reports status changes to the server. Loading and marking everything read
 * share `NOTIFICATIONS.GET`, with which the reducer replaces the whole inbox. A change to one
 * notification uses `NOTIFICATIONS.UPDATE`, which leaves that inbox as it is until the next load.
 */
import type { NotificationRecord } from '@/api/records/account';
import { withNulls } from '@/api/wire/readers';
import { NOTIFICATIONS } from '@/store/actionTypes';
import type { OnError } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';

/**
 * Sends the notification's whole data with the new status, not just its id.
 */
const updateStatus = <E extends OnError>(status: string, notification: object, on_error?: E) =>
  standardCall({
    endpoint: 'notificationStatus:post',
    params: { status, notification_data: { ...notification } },
    keys: ['saved', 'id'],
    type: NOTIFICATIONS.UPDATE,
    on_error,
  });

export const notificationsActions = {
  updateStatus,

  getAll: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'notification:get', keys: 'notifications', type: NOTIFICATIONS.GET, on_error }),

  // The answer is read as a list of notifications, so it can replace the inbox without a second
  // request.
  markAllAsRead: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'notificationReadAll:post',
      keys: 'notifications',
      type: NOTIFICATIONS.GET,
      on_error,
    }),

  markAsRead: <E extends OnError>(notification: NotificationRecord, on_error?: E) =>
    updateStatus('marked_as_read', withNulls(notification), on_error),

  markAsDeleted: <E extends OnError>(notification: NotificationRecord, on_error?: E) =>
    updateStatus('marked_as_deleted', withNulls(notification), on_error),
};
