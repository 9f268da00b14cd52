/*
 * Puts the inbox on screen: the list of messages, its top bar buttons and a menu for each row.
 * useInbox holds the state and does the work, and this code chooses what to show from it and
 * passes row events back. A removed row goes round in a circle: the menu calls inbox.remove, the
 * row comes back marked as removed, animates away and reports through onGone, and dropRow then
 * hides it.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import type { NotificationRecord } from '@/api/records/account';
import { type NotificationsProps, withNotifications } from '@/components/brand/notices/withNotifications';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { openNativeSelector } from '@/components/modals/modalApi';
import { _ } from '@/i18n/translate';
import { useScreenOptions, useTopBarButton } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import { generateButton } from '@/navigation/setup/buttons';
import { useDebugName } from '@/runtime/useDebugName';
import { icons } from '@/styles/icons/icons';
import { em } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import type { Id } from '@/utils/data/ids';
import { InboxNotice } from './InboxNotice';
import { UserNotificationItem } from './UserNotificationItem';
import { useInbox } from './useInbox';

/**
 * These ids tie a button in the bar to its handler: topBarOf puts them on the buttons, and
 * useTopBarButton listens for the same ones.
 */
const SETTINGS = 'openNotificationsSettings';
const READ_ALL = 'markAllNotificationsAsRead';

/**
 * Marking all as read is offered while something is unread; the settings button is there in both
 * cases.
 */
function topBarOf(hasUnread: boolean) {
  const settings = generateButton({ id: SETTINGS, iconName: 'service', text: 'notifications.settings' });
  const readAll = generateButton({
    id: READ_ALL,
    iconName: 'seen',
    text: 'notifications.mark_all_as_read',
    iconInsets: { left: em() },
  });
  return { topBar: { rightButtons: hasUnread ? [settings, readAll] : [settings] } };
}

function Inbox({ showBottomNotification }: NotificationsProps) {
  const inbox = useInbox(showBottomNotification);
  const { messages, loading, hasUnread } = inbox;
  // The memo keeps the same options object until hasUnread changes, so other renders, such as a
  // change of loading, do not hand the bar a new one.
  useScreenOptions(useMemo(() => topBarOf(hasUnread), [hasUnread]));
  useTopBarButton(SETTINGS, NavigationService.navToNotificationsSettings);
  useTopBarButton(READ_ALL, inbox.markAllAsRead);
  useDebugName('notif', inbox);

  // prevId is the id of the row above in the shown list, or 0 for the first row. withRemoved needs
  // it to hold the removed row's place while it animates.
  function openMenu(message: NotificationRecord, prevId: Id) {
    const read = {
      id: 'read',
      name: _('notifications.mark_as_read'),
      props: { icon: icons.get('action.check'), upper: false },
      run: () => inbox.markAsRead(message),
    };
    const remove = {
      id: 'remove',
      name: _('notifications.remove'),
      props: { icon: icons.get('action.remove'), upper: false },
      run: () => inbox.remove(message, prevId),
    };
    // A message that was read already gets the remove entry alone. The chosen entry carries its
    // own action in run.
    openNativeSelector(
      { title: _('notifications.options') },
      message.wasRead ? [remove] : [read, remove],
      ({ run }) => void run(),
      {
        props: { sorted: false, dontCheck: true },
      },
    );
  }

  // The error has to be tested first. If the device state cannot be read, enabled stays null, and
  // the loading screen would then hide the retry button.
  if (inbox.error)
    return <WholeScreenError error="webview.load_iframe_error_confirm" onPressRetry={inbox.load} />;
  if (inbox.enabled === false) return <InboxNotice kind="disabled" />;
  // Null means that the device has not yet said whether it is subscribed, so neither notice would
  // be right.
  if (inbox.enabled === null) return <FSLoading />;
  // An empty list counts as an answer once loading is over. Until then the code falls through to
  // the list, with the loader over it.
  if (messages.length === 0 && !loading) return <InboxNotice kind="empty" />;
  return (
    <>
      <ScreenViewScroll bg="white" onRefresh={(done) => inbox.load().then(done)} style={{ padding: em(1.5) }}>
        <View role="list">
          {messages.map((item, index) => (
            <UserNotificationItem
              key={item.id}
              item={item}
              loading={loading === item.id}
              onIconPress={() => openMenu(item, messages[index - 1]?.id ?? 0)}
              onNavigate={() => item.wasRead || inbox.markAsRead(item)}
              onGone={() => inbox.dropRow(item)}
            />
          ))}
        </View>
      </ScreenViewScroll>
      {loading === true && <FSLoading />}
    </>
  );
}

export const NotificationsScreen = withNotifications<object>(Inbox);
