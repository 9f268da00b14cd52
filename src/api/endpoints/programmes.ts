import type { WirePrepaidCard, WirePrivateShoppingDays } from '@/api/wire/programmes';
import type { Endpoint, NoParams } from './endpoint';

export type Appointment = {
  first_name: string;
  last_name: string;
  email: string;
  date: string;
  time: string;
};

export type ProgrammeEndpoints = {
  'checkPrepaidCard:post': Endpoint<{ number: string; pin: string }, WirePrepaidCard>;
  'prepaidCardRemindPin:post': Endpoint<{ number: string; email: string }>;
  'privateShoppingDays:get': Endpoint<NoParams, WirePrivateShoppingDays>;
  'privateShoppingForm:post': Endpoint<Appointment>;
};
