import { withTimeout } from 'es-toolkit';
import type { AddressFields } from '@/api/wire/account';
import { getLang } from '@/i18n/language';
import type { Coordinates } from '@/platform/location/types';
import { Geocoder } from './Geocoder';

/** The map opens without a centre sooner than the shopper would give up on it. */
const PATIENCE_MS = 5000;

/** Where an address lies, or at least its town. `country` is the country's name. */
export async function locateAddress(
  address: Pick<AddressFields, 'street' | 'street_number' | 'city'> | null | undefined,
  country?: string,
): Promise<Coordinates | undefined> {
  if (!address) return undefined;
  const find = (street?: string) =>
    Geocoder.find({ country, city: address.city ?? undefined, street, 'accept-language': getLang() });
  try {
    const street = [address.street, address.street_number].filter(Boolean).join(' ');
    const { latitude, longitude } = await withTimeout(() => find(street).catch(() => find()), PATIENCE_MS);
    return { latitude, longitude };
  } catch {
    return undefined;
  }
}
