/*
 * Turns addresses and notifications from their wire form into the records that the app reads. Both
 * keep the fields they were given and add or rename others beside them.
 */
import type { NotificationRecord, UserAddress } from '@/api/records/account';
import type { WireAddress, WireNotification } from '@/api/wire/account';
import { convertToDate } from '@/utils/time/dates';

/**
 * Leaves out empty and missing parts, so no stray separator remains: street number 12 without a
 * house number gives "12", not "12/".
 */
const joined = (separator: string, ...parts: (string | undefined)[]) => parts.filter(Boolean).join(separator);

/**
 * A missing or null address still gives a full record, with an empty name and two empty lines.
 */
export function userAddress(given?: WireAddress | null): UserAddress {
  const address = given ?? {};
  return {
    ...address,
    name: joined(' ', address.first_name, address.last_name),
    addr: [
      joined(' ', address.street, joined('/', address.street_number, address.house_number)),
      joined(' ', address.zip_code, address.city),
    ],
    email: address.email_address,
  };
}

/**
 * A missing or unreadable date counts as 0, because NaN would break the comparison in the sort.
 */
const timeOf = ({ date }: NotificationRecord) => (date && convertToDate(date).getTime()) || 0;

/** Newest first. */
export const notificationRecords = (notifications: WireNotification[]): NotificationRecord[] =>
  notifications
    .map(({ content, photo_fn, action1, action2, ...notification }) => ({
      ...notification,
      message: content,
      image: photo_fn,
      action: action1,
      buttons: action2,
    }))
    .sort((a, b) => timeOf(b) - timeOf(a));
