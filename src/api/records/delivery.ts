import type { WireLockerPoint } from '@/api/wire/lockers';

/** A parcel locker as its operator describes it. `id` is added by the app. */
export type DeliveryPoint = WireLockerPoint & { id: string };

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
