import type { Id } from '@/api/wire/common';
import type { WirePrepaidCard, WirePrivateShoppingDays, WireStreetwearHome } from '@/api/wire/programmes';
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
  'streetwearClub:get': Endpoint<NoParams, WireStreetwearHome>;
  'streetwearClubDesigner:get': Endpoint<{ slug: string }>;
  'streetwearClubProduct:get': Endpoint<{ slug: string }>;
  'streetwearClubMulti:get': Endpoint<{ slug: string }>;
  'streetwearClubEnterMulti:get': Endpoint<{ id: Id }>;
  'streetwearClubEnterMulti:post': Endpoint<Record<string, unknown>>;
};
