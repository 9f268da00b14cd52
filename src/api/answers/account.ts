import type { NotificationRecord, UserAddress } from '@/api/records/account';
import type { WireAddress, WireNotification } from '@/api/wire/account';
import { convertToDate } from '@/utils/dates';
import type { AnyRecord } from '@/utils/typeTests';
import { entries, fields, text } from './read';

const joined = (separator: string, ...parts: unknown[]) => parts.map(text).filter(Boolean).join(separator);

export function userAddress(given: unknown): UserAddress {
  const address = fields<WireAddress>(given);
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

const hasUser = (answer: AnyRecord) => Boolean(fields(answer.user).id);

export const loginAnswer = (answer: AnyRecord) => ({
  ...answer,
  authenticated: hasUser(answer),
  login_token: text(answer.login_token),
});

export const registrationAnswer = (answer: AnyRecord) => ({
  ...answer,
  authenticated: Boolean(answer.authenticated) || hasUser(answer),
  user: answer.user || null,
});

const timeOf = ({ date }: NotificationRecord) => convertToDate(date).getTime() || 0;

/** Newest first. */
export const notificationRecords = (notifications: unknown): NotificationRecord[] =>
  entries<WireNotification>(notifications)
    .map(({ content, photo_fn, action1, action2, ...notification }) => ({
      ...notification,
      message: content,
      image: photo_fn,
      action: action1,
      buttons: action2,
    }))
    .sort((a, b) => timeOf(b) - timeOf(a));
