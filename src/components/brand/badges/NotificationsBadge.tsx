/*
 * Feeds the store's unread count to a header badge, which vanishes at zero.
 */
import { useAppSelector } from '@/store/hooks';
import { selectUnreadCount } from '@/store/notifications/selectors';
import { HeaderBadge } from './HeaderBadge';

export function NotificationsBadge() {
  const unread = useAppSelector(selectUnreadCount);
  return <HeaderBadge value={unread} />;
}
