import { deburr } from 'es-toolkit';
import type { CountryRecord } from '@/api/records/catalogue';
import { countryOptions } from '@/components/forms/countryOptions';

export type ListedCountry = CountryRecord & { id: string };

/** The countries whose name holds the query or whose currency is the query, by first letter. Every letter stays. */
export function countrySections(countries: readonly CountryRecord[], query: string) {
  const wanted = query.toLowerCase();
  const sections: Record<string, ListedCountry[]> = {};
  for (const country of countryOptions(countries).sort((a, b) => a.name.localeCompare(b.name))) {
    const letter = deburr(country.name.trim()).charAt(0).toUpperCase();
    sections[letter] ??= [];
    if (country.name.toLowerCase().includes(wanted) || country.currency_id?.toLowerCase() === wanted)
      sections[letter].push(country);
  }
  return sections;
}
