import type { SandboxControl } from '@sandbox/control/client';
import { findCountry } from '@sandbox/data/countries';
import { type SampleAccount, sampleAccounts } from '@sandbox/data/sampleAccounts';

export const STORE_KEY = 'persist:root';
const STORE_VERSION = 44;
const DEPARTMENTS = { women: 378, men: 277, kids: 621 };

export type EarlierVisit = {
  /** True is the club member. */
  loggedIn?: boolean | SampleAccount;
  language?: string;
  /** The region of the device's locale unless given. */
  country?: string;
  department?: keyof typeof DEPARTMENTS;
  /** Further slices of the store that the earlier visit left on the device. */
  stored?: Record<string, object>;
};

/** Leaves on the server what an earlier visit would have, and gives what the device keeps under `STORE_KEY`. */
export async function arrangeEarlierVisit(
  sandbox: SandboxControl,
  region: string,
  { loggedIn, language, country = region, department = 'women', stored: otherSlices }: EarlierVisit,
) {
  const sample = loggedIn === true ? 'member' : loggedIn;
  const account = sample && sampleAccounts[sample];
  await sandbox.seed('country', country);
  if (sample) await sandbox.seed('loggedIn', sample);

  const place = { country_id: country, currency_id: findCountry(country)?.currency };
  const person = account && {
    email_address: account.email,
    first_name: account.firstName,
    sex_id: account.sexId,
  };
  const slices = {
    ...otherSlices,
    _persist: { version: STORE_VERSION, rehydrated: true },
    user: { authenticated: Boolean(account), ...place, ...person },
    main: {
      first_launch: false,
      preferences: { default_category: DEPARTMENTS[department], lang: language, ...place },
    },
  };
  const stored = Object.entries(slices).map(([name, slice]) => [name, JSON.stringify(slice)]);
  return JSON.stringify(Object.fromEntries(stored));
}
