/*
 * Lists states and countries for address forms and records which country a device shops in. Names
 * come from the platform's region data in the caller's language, while currency and delivery rules
 * come from the country table.
 */
import { defineArea } from '@sandbox/core/area';
import type { Device } from '@sandbox/core/device';
import { COUNTRIES, findCountry } from '@sandbox/data/countries';
import { CANADIAN_STATES, US_STATES } from '@sandbox/data/states';

export const countries = defineArea({
  routes: {
    'usState:get': ({ input }) => ({ states: input.flag('isCanadian') ? CANADIAN_STATES : US_STATES }),

    'country:get': ({ input, t }) => {
      const lang = t({ en: 'en', pl: 'pl' });
      const names = new Intl.DisplayNames(lang, { type: 'region' });
      // The long name is an official title that nobody looks for under its first letter.
      const shortNames = new Intl.DisplayNames(lang, { type: 'region', style: 'short' });
      // Naming has to come before sorting, because the order depends on the translated names and
      // the collation of that language. Without the for_delivery_address flag, countries without
      // delivery are listed too.
      return {
        countries: COUNTRIES.filter((country) => country.hasDelivery || !input.flag('for_delivery_address'))
          .map(({ id, currency, isEu }) => ({
            id,
            name: (id === 'HK' ? shortNames : names).of(id) ?? id,
            currency_id: currency,
            is_eu: isEu,
          }))
          .sort((a, b) => a.name.localeCompare(b.name, lang)),
      };
    },

    'country:post': ({ device, input, refuse }) => {
      // Upper-casing lets "pl" find "PL". A refusal ends the call here, so the device keeps its
      // former country.
      const country =
        findCountry(input.text('country_id').toUpperCase()) ??
        refuse('We are not available in this country yet.', 'Nie jesteśmy jeszcze dostępni w tym kraju.');
      device.countryId = country.id;
      return { country_id: country.id, currency_id: country.currency };
    },
  },

  scenarios: {
    country(device: Device, id: string) {
      device.countryId = id;
    },
  },
});
