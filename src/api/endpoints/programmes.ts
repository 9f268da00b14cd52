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

export const programmeEndpoints = {
  'checkPrepaidCard:post': endpoint<{ number: string; pin: string }>().reads(prepaidCardFields),
  'prepaidCardRemindPin:post': endpoint<{ number: string; email: string }>(),
  /** Day to the hours that are free on it. */
  'privateShoppingDays:get': endpoint().reads({ dates: recordOf((hours) => entriesOf(text)(hours) ?? []) }),
  'privateShoppingForm:post': endpoint<Appointment>(),
};
