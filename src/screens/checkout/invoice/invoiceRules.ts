/*
 * Holds the rules for invoice data: the form's inputs, the copy of a delivery address and the list
 * of earlier invoices. EMPTY_INVOICE sets the shape that both sources of data are brought to, so
 * each field is a string.
 */
import { escapeRegExp, mapValues, uniqBy } from 'es-toolkit';
import type { CountryRecord } from '@/api/records/catalogue';
import type { InvoiceData } from '@/api/records/delivery';
import type { AddressFields } from '@/api/wire/account';
import { inputs } from '@/components/forms/inputs';
import type { FormInputs } from '@/components/forms/types';
import { constants } from '@/config/constants';
import { readRecord } from '@/utils/data/readRecord';

export const EMPTY_INVOICE: InvoiceData = {
  company_name: '',
  nip: '',
  street: '',
  zip_code: '',
  city: '',
  country_id: '',
};

/**
 * The pattern repeats the allowed countries because a copied or earlier address can carry one that
 * `values` does not offer. For PL and DE it is ^(PL|DE)?$, which an empty string also matches,
 * leaving that case to `required`.
 */
export function invoiceInputs(countries: readonly CountryRecord[]) {
  const allowed: readonly string[] = constants.COUNTRIES_WITH.FV;
  return {
    ...inputs.fv,
    country_id: {
      type: 'select',
      required: true,
      placeholder: 'user.address_form.fv.country_id',
      pattern: `^(${allowed.map(escapeRegExp).join('|')})?$`,
      values: countries
        .filter(({ country_id }) => allowed.includes(country_id))
        .map(({ country_id, name }) => ({ id: country_id, name })),
    },
  } satisfies FormInputs;
}

/** The company's name and tax number are left empty. */
export function copiedFrom(address?: AddressFields | null): InvoiceData {
  const { street, street_number, house_number, zip_code, city, country_id } = address ?? {};
  // Parts 5 and 2 give 5/2, and a missing one leaves no stray slash.
  const number = [street_number, house_number].filter(Boolean).join('/');
  return {
    ...EMPTY_INVOICE,
    street: [street, number].filter(Boolean).join(' '),
    zip_code: zip_code ?? '',
    city: city ?? '',
    country_id: country_id ?? '',
  };
}

/** Newest first, and each company once. */
export function previouslyUsed(saved: readonly string[]): InvoiceData[] {
  // An unreadable text adds nothing. In the others a missing or null field becomes an empty
  // string, and fields unknown to EMPTY_INVOICE are dropped.
  const records = saved.flatMap((text) => {
    const record = readRecord<Partial<InvoiceData>>(text);
    return record ? [mapValues(EMPTY_INVOICE, (_empty, key) => String(record[key] ?? ''))] : [];
  });
  // uniqBy keeps the first of equals, so the order must be turned before it for the newest to win.
  // The turned array is flatMap's new one, and `saved` stays as it was.
  return uniqBy(records.reverse(), ({ company_name }) => company_name);
}
