/*
 * Builds the lines of an address from its wire fields and the lists of places, leaving out
 * whatever is blank.
 */
import { userAddress } from '@/api/answers/account';
import type { AddressFields } from '@/api/wire/account';
import type { MainState } from '@/store/main/state';
import { sameId } from '@/utils/data/ids';

type Places = Pick<MainState, 'countries' | 'us_states' | 'canadian_states'>;

const COUNTRIES_WITH_STATES = ['US', 'CA'];

/**
 * For the US and the state 5 this gives "Ohio, United States"; without a matching state, the
 * country alone. An unknown country gives undefined, which the caller filters out.
 */
function regionOf({ country_id, us_state_id }: AddressFields, places: Places) {
  const country = places.countries.find((known) => known.country_id === country_id);
  if (!country) return undefined;
  // Both lists are searched for either country, the US states first, so with equal ids the first
  // match counts.
  const states = COUNTRIES_WITH_STATES.includes(country.country_id)
    ? [...places.us_states, ...places.canadian_states]
    : [];
  const state = states.find(({ id }) => sameId(id, us_state_id));
  return state ? `${state.name}, ${country.name}` : country.name;
}

/** The address as on an envelope, then a blank line and the contact details. */
export function addressLines(address: AddressFields, places: Places): string[] {
  const { name, addr, phone, email } = userAddress(address);
  // A line of spaces counts as missing. The blank separator is therefore added after the
  // filtering, which would remove it.
  const isGiven = (line?: string): line is string => Boolean(line?.trim());
  const contact = [phone, email].filter(isGiven);
  const postal = [name, ...addr, regionOf(address, places)].filter(isGiven);
  return contact.length > 0 ? [...postal, ' ', ...contact] : postal;
}
