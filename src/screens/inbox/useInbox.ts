/*
 * Holds the state of the inbox and the actions on it. Loading asks the device for its
 * subscription, then fetches the messages into the store and the customer's order ids. Removed
 * rows are kept in local state beside the store's list, and each render merges the two and filters
 * the result. The other actions go through the store, and failures are reported through notify.
 */
import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';
import type { NotificationRecord } from '@/api/records/account';
import type { ShowBottomNotification } from '@/components/brand/notices/withNotifications';
import { appState } from '@/platform/appState/appState';
import { oneSignal } from '@/platform/oneSignal/oneSignal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { notificationsActions } from '@/store/notifications/actions';
import { selectNotifications } from '@/store/notifications/selectors';
import { orderActions } from '@/store/order/actions';
import { type Id, sameId } from '@/utils/data/ids';
import { isShown, type RemovedMessage, withRemoved } from './messages';

export function useInbox(notify: ShowBottomNotification) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(selectNotifications);
  /** True for the whole list; a message's id while an action on it runs. */
  const [loading, setLoading] = useState<boolean | Id>(true);
  const [error, setError] = useState(false);
  // Null until the device has answered; false switches the screen to its notice and lets a return
  // to the app load again.
  const [enabled, setEnabled] = useState<boolean | null>(null);
  // Rows stay here after they have animated away, marked with isGone, because later removals may
  // need them to find their place.
  const [removed, setRemoved] = useState<RemovedMessage[]>([]);
  const [orderIds, setOrderIds] = useState<Id[]>([]);

  const showError = (info: unknown) => notify({ info }, 'error');

  async function load() {
    setError(false);
    setLoading(true);
    try {
      setEnabled(Boolean((await oneSignal.getDeviceState()).isSubscribed));
      const list = await dispatch(notificationsActions.getAll(showError));
      // With nothing stored, "no notifications" would be a wrong answer to a failed request.
      setError(list === undefined && stored.length === 0);
      // Until these ids arrive, and also when the request gives none, isShown hides messages that
      // link to an order. They are awaited before loading ends, so an inbox of order messages does
      // not look empty too early.
      setOrderIds((await dispatch(orderActions.getOrderIds(noop))) ?? []);
    } catch {
      showError('alerts.general_error');
      setError(true);
    }
    setLoading(false);
  }

  // Effect events see the state of the latest render, so the effect can subscribe once with an
  // empty dependency list and still read the current enabled value.
  const open = useEffectEvent(load);
  const onReturn = useEffectEvent(() => enabled === false && load());
  useEffect(() => {
    void open();
    // The shopper may come back from switching notifications on.
    return appState.subscribe((status) => status === 'active' && onReturn());
  }, []);

  // Shared by marking as read and deleting. It gives true when the server's answer says saved;
  // without an answer it gives false and adds no message of its own, since send was given
  // showError.
  async function report(message: NotificationRecord, send: typeof notificationsActions.markAsRead) {
    // The id puts the loading cover on that one row; without an id the whole screen is covered.
    setLoading(message.id ?? true);
    const answer = await dispatch(send(message, showError));
    if (answer && !answer.saved) showError('product.actions.fail.catch_all_fail');
    setLoading(false);
    return Boolean(answer?.saved);
  }

  // The row joins the removed ones after the deletion was saved. If it fails, the list stays as it
  // was and nothing animates.
  async function remove(message: NotificationRecord, prev_id: Id) {
    const leaving = { ...message, prev_id };
    if (await report(leaving, notificationsActions.markAsDeleted))
      setRemoved((earlier) => [...earlier, { ...leaving, removed: true }]);
  }

  // Marks the row rather than taking it out. If row 3 was removed from under row 2, withRemoved
  // still needs 2 as its neighbour, and isShown hides 2 by the mark.
  const dropRow = ({ id }: NotificationRecord) =>
    setRemoved((earlier) => earlier.map((row) => (sameId(row.id, id) ? { ...row, isGone: true } : row)));

  async function markAllAsRead() {
    setLoading(true);
    const list = await dispatch(notificationsActions.markAllAsRead(showError));
    setLoading(false);
    if (list)
      notify(
        { info: 'notifications.mark_all_as_read_success', icon: { type: 'svg', name: 'seen' } },
        'success',
      );
  }

  // Merging has to come before filtering: rows that are gone serve as neighbours first and are
  // hidden afterwards.
  const messages = withRemoved(stored, removed).filter((message) => isShown(message, orderIds));

  return {
    messages,
    // The badge counts the hidden ones too, and nothing else clears it of them.
    hasUnread: stored.some(({ wasRead }) => !wasRead),
    loading,
    error,
    enabled,
    load,
    remove,
    dropRow,
    markAllAsRead,
    markAsRead: (message: NotificationRecord) => report(message, notificationsActions.markAsRead),
  };
}
