/*
 * Builds the rows of a native selector from the country catalogue, with a flag, a name and a
 * dialling prefix in each, and hands the id of the chosen row to the caller. The rows are made
 * afresh at each opening, so their prefixes follow the phone rules as loaded at that moment.
 */
import type { CountryRecord } from '@/api/records/catalogue';
import { openNativeSelector } from '@/components/modals/modalApi';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { Flag } from './Flag';
import { getCountryPrefix } from './phoneNumbers';

function entryOf({ country_id, name }: CountryRecord, selected: string) {
  // "+00" for a region that neither the loaded rules nor the fallbacks know.
  const prefix = getCountryPrefix(country_id);
  const props = {
    upper: false,
    icon: <Flag region={country_id} style={{ marginRight: css.phone_number_input.flag.marginRight }} />,
    subtitleRight: prefix,
    subtitleRightProps: { grey: true, translated: true, bold: country_id === selected },
    titleProps: { style: { marginRight: em(2) } },
  };
  return { id: country_id, country_id, name, prefix, props };
}

export function openCountrySelector(
  countries: CountryRecord[],
  selected: string,
  onSelect: (region: string) => void,
) {
  const availableCountries = countries.map((country) => entryOf(country, selected));
  // Undefined when `selected` matches no country, and then no row is bold either.
  const currentCountry = availableCountries.find(({ id }) => id === selected);
  openNativeSelector(currentCountry, availableCountries, ({ id }) => onSelect(id), {
    fullModalTitle: 'register.phone.full_modal_title',
    props: { title: null, sorted: false },
  });
}
