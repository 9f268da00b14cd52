import { countryOf, findCountry, localPrice } from '@sandbox/data/countries';
import type { Device } from './device';
import { ApiError, badRequest, REFUSED } from './errors';
import type { Input } from './input';

export type Text = { en: string; pl: string };

export const text = (en: string, pl: string): Text => ({ en, pl });

type CallParts = { device: Device; input: Input; lang: string; origin: string; id: string; suffix: string };

export function createCall(parts: CallParts, country = countryOf(parts.device)) {
  const t = (words: Text) => (parts.lang === 'pl' ? words.pl : words.en);
  return {
    ...parts,
    country,
    currency: country.currency,
    t,
    /** A price in złoty, in the currency of the shopper's country. */
    price: (pln: number) => localPrice(pln, country.currency),
    /** Turns down a well-formed request with a message for the shopper. */
    refuse(en: string, pl: string): never {
      throw new ApiError(REFUSED, t({ en, pl }));
    },
  };
}

/** A request to the API. `id` and `suffix` are the path's segments after the endpoint's name. */
export type Call = ReturnType<typeof createCall>;

/** The same call with the prices of another country: by default the one that it names, else the shopper's own. */
export const forCountry = (call: Call, id = call.input.text('country_id', '')): Call =>
  id ? createCall(call, findCountry(id) ?? badRequest('Unknown country')) : call;
