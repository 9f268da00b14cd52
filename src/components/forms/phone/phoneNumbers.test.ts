import { flagOf } from './flags';
import {
  createFullNumber,
  getCountryData,
  getCountryPrefix,
  phoneRules,
  readWholeNumber,
} from './phoneNumbers';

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

test.each([
  ['+48 600 700 800', 'PL', { region: 'PL', digits: '600700800' }],
  ['0048600700800', 'PL', { region: 'PL', digits: '600700800' }],
  ['(+44) 7400 123456', 'PL', { region: 'GB', digits: '7400123456' }],
  ['+48 600 700 800', 'DE', { region: 'PL', digits: '600700800' }],
  ['+34 922 123 456', 'IC', { region: 'IC', digits: '922123456' }],
  ['486 007 008', 'PL', undefined],
  ['600 700 8001', 'PL', undefined],
  ['+4', 'PL', undefined],
])('"%s" put into the field for %s is read as the whole number %j', (text, region, number) => {
  expect(readWholeNumber(text, region)).toEqual(number);
});
