import { flagOf } from './flags';
import { createFullNumber, getCountryData, getCountryPrefix, phoneRules } from './phoneNumbers';

beforeAll(() => phoneRules.load());

test.each([
  ['PL', '+48', '000 000 000', 9],
  ['US', '+1', '000 000 0000', 10],
  ['IC', '+34', '000 000 000', 9],
  ['KV', '+383', '00(0) 000 000', 9],
  ['ZZ', '+00', '000-000-000', 12],
])('%s dials %s', (region, prefix, placeholder, maxLength) => {
  expect(getCountryPrefix(region)).toBe(prefix);
  expect(getCountryData(region)).toMatchObject({ placeholder, maxLength });
  expect(Boolean(flagOf(region))).toBe(region !== 'ZZ');
});

test.each([
  ['07400123456', 'GB', '+447400123456'],
  ['6', 'PL', '+486'],
  ['', 'PL', ''],
])('"%s" typed for %s leaves as "%s"', (digits, region, number) => {
  expect(createFullNumber(digits, region)).toBe(number);
});
