/*
 * Holds the notification inbox of a device and records what the reader does with each message. The
 * routes change the stored objects in place, so a later call to inbox returns the messages with
 * their new statuses.
 */
import { accountState, accounts } from '@sandbox/core/accounts';
import { defineArea } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import { type Device, deviceState } from '@sandbox/core/device';
import { sampleMessages } from '@sandbox/data/sampleMessages';
import { remove, union } from 'es-toolkit';
import type { WireNotification } from '@/api/wire/account';
import { sameId } from '@/utils/data/ids';

/** What a scenario has put in place of the shop's own messages. */
const arranged = deviceState((): { messages?: WireNotification[] } => ({}));
const ownMessages = accountState((): { messages?: WireNotification[] } => ({}));

/** An account's messages are written once, in the language in which it first asks for them. */
function inbox(call: Call) {
  const { current } = accounts(call.device);
  // A guest gets an empty list, which also keeps the next line from writing sample messages. For
  // an account, that line fills the list on the first call only.
  const own = current ? ownMessages(current) : { messages: [] };
  own.messages ??= sampleMessages(call, current?.sample);
  // An arranged list hides the account's own messages, and reaches guests too.
  return arranged(call.device).messages ?? own.messages;
}

function mark(notification: WireNotification, status: string) {
  // The union keeps a status from being listed twice. Once wasRead is true, no later status turns
  // it back.
  notification.allStatuses = union(notification.allStatuses ?? [], [status]);
  notification.wasRead ||= status === 'marked_as_read' || status === 'opened';
}

export const notifications = defineArea({
  routes: {
    'notification:get': (call) => ({ notifications: inbox(call) }),

    'notificationReadAll:post': (call) => {
      for (const notification of inbox(call)) mark(notification, 'marked_as_read');
      return { notifications: inbox(call) };
    },

    'notificationStatus:post': (call) => {
      const { input } = call;
      const status = input.text('status');
      const id = input.record('notification_data').text('id', '');
      // A push reports on itself, and has no row in the inbox to change.
      if (status === 'received' || status === 'opened') return { saved: true, id: null };
      const notification = inbox(call).find((known) => sameId(known.id, id));
      if (!notification) return { saved: false, id: null };
      mark(notification, status);
      // Takes the message out of the stored array itself. Filtering into a new array would leave
      // it in the inbox.
      if (status === 'marked_as_deleted') remove(inbox(call), (known) => known === notification);
      return { saved: true, id: notification.id };
    },
  },

  scenarios: {
    notifications(device: Device, messages: WireNotification[]) {
      // The array is stored without copying, so marks and deletions also change the objects of the
      // scenario that passed it.
      arranged(device).messages = messages;
    },
  },
});
