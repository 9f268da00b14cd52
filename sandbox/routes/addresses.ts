import { type Account, accountState, requireLogin } from '@sandbox/core/accounts';
import { defineArea } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import { badRequest, notFound } from '@sandbox/core/errors';
import type { Input } from '@sandbox/core/input';
import { findCountry } from '@sandbox/data/countries';
import { memberAddresses } from '@sandbox/data/memberHistory';
import { statesOf } from '@sandbox/data/states';
import type { AddressFields, WireBookAddress } from '@/api/wire/account';
import { type Id, sameId } from '@/utils/data/ids';

const POSTAL_CODES: Record<string, RegExp> = { PL: /^\d{2}-\d{3}$/, US: /^\d{5}(-\d{4})?$/ };

const bookOf = accountState(({ sample }) => ({
  addresses: sample === 'member' ? memberAddresses() : [],
  nextId: 601,
}));

export const addressesOf = (account: Account) => bookOf(account).addresses;

export const requireAddress = (call: Call, id: Id) =>
  addressesOf(requireLogin(call)).find((address) => sameId(address.id, id)) ?? notFound('No such address');

export function readAddress({ refuse }: Call, input: Input): AddressFields {
  const country_id = input.text('country_id');
  const zip_code = input.text('zip_code').trim();
  if (!findCountry(country_id)?.hasDelivery)
    refuse('We do not deliver to this country yet.', 'Nie dostarczamy jeszcze do tego kraju.');
  if (POSTAL_CODES[country_id]?.test(zip_code) === false)
    refuse(
      'This postal code is not valid in the chosen country.',
      'Ten kod pocztowy jest nieprawidłowy w wybranym kraju.',
    );

  const states = statesOf(country_id);
  const state =
    states && (states.find(({ id }) => id === input.number('us_state_id')) ?? badRequest('No such state'));
  return {
    first_name: input.text('first_name'),
    last_name: input.text('last_name'),
    email_address: input.email('email_address'),
    street: input.text('street'),
    street_number: input.text('street_number'),
    house_number: input.text('house_number', '') || undefined,
    zip_code,
    city: input.text('city'),
    country_id,
    us_state_id: state?.id,
    phone: input.text('phone'),
  };
}

/** Exactly one address is the default: the given one, else the one that was, else the first. */
function answer(call: Call, newDefault?: WireBookAddress) {
  const addresses = addressesOf(requireLogin(call));
  const main = newDefault ?? addresses.find(({ is_main }) => is_main) ?? addresses[0];
  for (const address of addresses)
    Object.assign(address, { is_main: address === main, is_default: address === main });
  return { addresses };
}

export const addresses = defineArea({
  routes: {
    'userAddress:get': (call) => answer(call),

    'userAddress:post': (call) => {
      const book = bookOf(requireLogin(call));
      const address = { ...readAddress(call, call.input), id: book.nextId++ };
      book.addresses.push(address);
      return answer(call, call.input.flag('is_main') ? address : undefined);
    },

    'userAddress:put:id': (call) => {
      const address = Object.assign(requireAddress(call, call.id), readAddress(call, call.input));
      return answer(call, call.input.flag('is_main') ? address : undefined);
    },

    'userAddressSetDefault:put:id': (call) => answer(call, requireAddress(call, call.id)),

    'userAddress:delete:id': (call) => {
      const book = addressesOf(requireLogin(call));
      book.splice(book.indexOf(requireAddress(call, call.id)), 1);
      return answer(call);
    },

    'userAddress:delete': (call) => {
      bookOf(requireLogin(call)).addresses = [];
      return answer(call);
    },
  },
});
