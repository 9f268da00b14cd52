import type { Coordinates } from '@/platform/location/types';

/** Its first two values are the opening and the closing time, in minutes after midnight. */
export type OpeningRange = Record<string, number>;

/** A parcel locker as its operator describes it. `id` is added by the app. */
export type DeliveryPoint = {
  id: string;
  /** The locker's code. */
  name: string;
  location: Coordinates;
  location_description?: string | null;
  operating_hours_extended?: { customer?: Record<string, OpeningRange[] | null> | null } | null;
  address_details?: Partial<
    Record<'street' | 'building_number' | 'flat_number' | 'post_code' | 'city', string | null>
  >;
  location_247?: boolean;
};

/** A locker as an order names it. */
export type DeliveryPointSummary = { id: string; name: string; address: { line1: string; line2: string } };

/** `fv_data`: whom a VAT invoice is made out to. */
export type InvoiceData = {
  company_name: string;
  /** The Polish tax number, as typed. */
  nip: string;
  street: string;
  zip_code: string;
  city: string;
  country_id: string;
};
