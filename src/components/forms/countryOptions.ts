import type { CountryRecord } from '@/api/records/catalogue';

/** Countries as the rows of a list or a selector. */
export const countryOptions = (countries: readonly CountryRecord[]) =>
  countries.map((country) => ({ ...country, id: country.country_id }));
