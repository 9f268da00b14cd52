import type { CountryRecord } from '@/api/records/catalogue';
import type { PageRecord } from '@/api/records/page';
import type { AddressFields } from '@/api/wire/account';
import type { Numeric } from '@/api/wire/common';
import type { WireAppConfig, WireUsState } from '@/api/wire/session';
import type { Id } from '@/utils/data/ids';

/** `category` is the main category that the page belongs to. */
export type Homepage = PageRecord & { category?: Id | null };

/** The remembered checkout choices; null clears one. */
export type OrderPreferences = {
  fv_needed?: boolean | null;
  /** Invoice data as JSON text. */
  fv_data?: string | null;
  delivery_method_id?: Id | null;
  delivery_shop_id?: Id | null;
  /** A parcel locker as JSON text. */
  delivery_point?: string | null;
  payment_method_id?: string | null;
  account_number?: string | null;
  /** This and the next are JSON text, or the record itself. */
  unlogged_address?: string | AddressFields | null;
  user_promocode?: string | { code: string; discount?: Numeric | null } | null;
  /** The last gift card that the server accepted. */
  prepaid_card?: { number: string } | null;
};

export type Preferences = {
  default_category: number | null;
  /** The name of a main category, whose home page is then shown in every department. */
  homepage_category?: string | null;
  lang: string | null;
  biometrical_login: boolean;
  bioType: string | null;
  country_id: string | null;
  currency_id: string | null;
  order: OrderPreferences;
  /** The latest `fv_data` texts, oldest first. */
  fv_addresses: string[];
  lay: 'grid' | 'list';
};

export type MainState = {
  /** Has no `items` until a page is loaded. */
  homepage: Partial<Homepage>;
  online: boolean;
  first_launch: boolean;
  preferences: Preferences;
  countries: CountryRecord[];
  countries_for_delivery: CountryRecord[];
  us_states: WireUsState[];
  canadian_states: WireUsState[];
  search_is_focused: boolean;
  remote_config: WireAppConfig;
};

export const initialMain: MainState = {
  homepage: {},
  online: true,
  first_launch: true,
  preferences: {
    default_category: null,
    lang: null,
    biometrical_login: false,
    bioType: null,
    country_id: null,
    currency_id: null,
    order: {},
    fv_addresses: [],
    lay: 'grid',
  },
  countries: [],
  countries_for_delivery: [],
  us_states: [],
  canadian_states: [],
  search_is_focused: false,
  remote_config: {},
};
