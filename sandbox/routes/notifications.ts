import { defineArea } from '@sandbox/core/area';
import { type Device, deviceState } from '@sandbox/core/device';
import { remove, union } from 'es-toolkit';
import type { WireNotification } from '@/api/wire/account';
import { sameId } from '@/utils/ids';

const inbox = deviceState((): WireNotification[] => []);

function mark(notification: WireNotification, status: string) {
  notification.allStatuses = union(notification.allStatuses ?? [], [status]);
  notification.wasRead ||= status === 'marked_as_read' || status === 'opened';
}

export const notifications = defineArea({
  routes: {
    'notification:get': ({ device }) => ({ notifications: inbox(device) }),

    'notificationReadAll:post': ({ device }) => {
      for (const notification of inbox(device)) mark(notification, 'marked_as_read');
      return { notifications: inbox(device) };
    },

    'notificationStatus:post': ({ device, input }) => {
      const status = input.text('status');
      const id = input.record('notification_data').text('id', '');
      // A push reports on itself, and has no row in the inbox to change.
      if (status === 'received' || status === 'opened') return { saved: true, id: null };
      const notification = inbox(device).find((known) => sameId(known.id, id));
      if (!notification) return { saved: false, id: null };
      mark(notification, status);
      if (status === 'marked_as_deleted') remove(inbox(device), (known) => known === notification);
      return { saved: true, id: notification.id };
    },
  },

  scenarios: {
    notifications(device: Device, added: WireNotification[]) {
      inbox(device).push(...added);
    },
  },
});
