/*
 * Checks how an address without a name ends, depending on its country and contact details.
 */
import { addressLines } from './addressLines';

/**
 * Canada is absent from the countries on purpose of the last case below: an unknown country gives
 * no region line, even with a state id that matches.
 */
const places = {
  countries: [
    { country_id: 'US', name: 'United States', currency_id: 'USD', is_eu: false },
    { country_id: 'DE', name: 'Germany', currency_id: 'EUR', is_eu: true },
  ],
  us_states: [{ id: 5, name: 'Ohio' }],
  canadian_states: [],
};
const address = {
  street: 'Elm',
  street_number: '1',
  house_number: '2',
  zip_code: '44',
  city: 'Lima',
  us_state_id: '5',
};

// The state id "5" matches the number 5 in the list for the US, but is ignored for Germany, which
// has no states here. The blank line appears only when contact details follow.
test.each([
  [{ country_id: 'US' }, ['Ohio, United States']],
  [{ country_id: 'DE' }, ['Germany']],
  [{ country_id: 'CA', email_address: 'a@b.example' }, [' ', 'a@b.example']],
])('a nameless address with %j ends in %j', (fields, ending) => {
  expect(addressLines({ ...address, ...fields }, places)).toEqual(['Elm 1/2', '44 Lima', ...ending]);
});
