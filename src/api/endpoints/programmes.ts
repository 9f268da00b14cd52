import { prepaidCardFields } from '@/api/wire/programmes';
import { entriesOf, recordOf, text } from '@/api/wire/readers';
import { endpoint } from './endpoint';

export type Appointment = {
  first_name: string;
  last_name: string;
  email: string;
  date: string;
  time: string;
};

const DAY = /^\d{4}-(0[1-9]|1[0-2])-\d{2}$/;

/** Day to the hours that are free on it. What is no day has no place in a calendar. */
function offer(value: unknown) {
  const days = recordOf((hours) => entriesOf(text)(hours) ?? [])(value);
  return days && Object.fromEntries(Object.entries(days).filter(([day]) => DAY.test(day)));
}

export const programmeEndpoints = {
  'checkPrepaidCard:post': endpoint<{ number: string; pin: string }>().reads(prepaidCardFields),
  'prepaidCardRemindPin:post': endpoint<{ number: string; email: string }>(),
  'privateShoppingDays:get': endpoint().reads({ dates: offer }),
  'privateShoppingForm:post': endpoint<Appointment>(),
};
