import type { NotificationRecord } from '@/api/records/account';
import type { StoreAction } from '@/store/action';
import { NOTIFICATIONS, USER } from '@/store/actionTypes';

/** The inbox keyed by position, newest first; null until it is loaded. */
export type NotificationsState = Record<string, NotificationRecord> | null;

export function notificationsReducer(
  state: NotificationsState = null,
  { type, payload }: StoreAction,
): NotificationsState {
  if (type === USER.LOGOUT) return null;
  return type === NOTIFICATIONS.GET ? Object.fromEntries(Object.entries(payload)) : state;
}
