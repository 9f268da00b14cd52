import type { Sent } from '@sandbox/core/area';
import { type SampleAccount, sampleAccounts } from '@sandbox/data/sampleAccounts';
import type { WireUser } from '@/api/wire/account';
import type { Call } from './call';
import { type Device, deviceState, stateOf } from './device';
import { ApiError } from './errors';

export type Account = {
  id: number;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  phone: string | null;
  /** 1 for men, 2 for women. */
  sexId: number | null;
  newsletter?: boolean;
  /** Which sample it is, so that an area can give it a history. A registered account has none. */
  sample?: SampleAccount;
};

export const accounts = deviceState((): { all: Account[]; current?: Account } => ({
  all: Object.values(sampleAccounts).map((account) => ({ ...account })),
}));

/** Declares a slice of state that each account has. */
export const accountState = <State>(create: (account: Account) => State) => stateOf(create);

/** Declares state that guests have too. After a login the account takes over what the guest had. */
export function shopperState<State>(create: () => State, takeOver: (own: State, guests: State) => void) {
  const ofAccount = accountState(create);
  const ofGuest = deviceState((): { state?: State } => ({}));
  return (device: Device): State => {
    const { current } = accounts(device);
    const guest = ofGuest(device);
    if (!current) {
      guest.state ??= create();
      return guest.state;
    }
    if (guest.state) takeOver(ofAccount(current), guest.state);
    guest.state = undefined;
    return ofAccount(current);
  };
}

export function findAccount(device: Device, email: string) {
  return accounts(device).all.find((account) => account.email === email.trim().toLowerCase());
}

export function sampleAccount(device: Device, sample: SampleAccount) {
  const account = accounts(device).all.find((candidate) => candidate.sample === sample);
  if (!account) throw new Error(`The account "${sample}" is gone`);
  return account;
}

/** The logged-in account. A guest gets a 401, on which the app logs out. */
export function requireLogin({ device }: { device: Device }): Account {
  const { current } = accounts(device);
  if (!current) throw new ApiError(401, 'You are not logged in');
  return current;
}

export const wireUser = (account: Account, { country }: Call): Sent<WireUser> => ({
  id: account.id,
  email_address: account.email,
  first_name: account.firstName,
  last_name: account.lastName,
  phone: account.phone,
  sex_id: account.sexId,
  newsletter_confirm: Boolean(account.newsletter),
  country_id: country.id,
  currency_id: country.currency,
});
