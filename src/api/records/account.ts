import type { WireAddress, WireNotification } from '@/api/wire/account';

export type UserAddress = WireAddress & {
  name: string;
  /** The street line and the city line. */
  addr: [string, string];
  email?: string;
  /** The shopper's own name for the address; it never leaves the device. */
  friendly_name?: string;
};

export type NotificationRecord = Omit<WireNotification, 'content' | 'photo_fn' | 'action1' | 'action2'> & {
  message?: string;
  image?: WireNotification['photo_fn'];
  action?: WireNotification['action1'];
  buttons?: WireNotification['action2'];
};
