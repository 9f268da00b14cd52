import { flagOf } from './flags';
import {
  createFullNumber,
  digitsFor,
  formatAsYouType,
  getCountryData,
  getCountryPrefix,
  phoneRules,
  readTyped,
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
  ['600 700 800', 'DE', { region: 'DE', digits: '600700800' }],
  ['600 700 8001', 'PL', undefined],
])('"%s" pasted into the empty field for %s leaves %j', (text, region, held) => {
  expect(readTyped(text, region, '')).toEqual(held);
});

function typeInto(region: string, text: string) {
  return [...text].reduce(
    (held, character) =>
      readTyped(formatAsYouType(held.digits, held.region) + character, held.region, held.digits) ?? held,
    { region, digits: '' },
  );
}

test.each([
  ['600-700-800 9', 'PL', 'PL', '+48600700800'],
  ['+48 600 700 800', 'PL', 'PL', '+48600700800'],
  ['+44 7400 123456', 'PL', 'GB', '+447400123456'],
  ['0044 7400 123456', 'DE', 'GB', '+447400123456'],
  ['07400 123456', 'GB', 'GB', '+447400123456'],
  ['+48 60', 'PL', 'PL', '+4860'],
])('"%s" typed key by key for %s is for %s, and leaves as %s', (text, region, typedRegion, number) => {
  const typed = typeInto(region, text);
  expect(typed.region).toBe(typedRegion);
  expect(createFullNumber(typed.digits, typed.region)).toBe(number);
});

test('a calling code put before a number that is already there joins it', () => {
  // As far as this it would be a valid Danish number.
  const half = { region: 'PL', digits: '+4531 232 590' };
  expect(readTyped('+4531 232 590', 'PL', '+531 232 590')).toEqual(half);
  const whole = readTyped('+48531 232 590', 'PL', half.digits);
  expect(createFullNumber(whole?.digits ?? '', 'PL')).toBe('+48531232590');
});

test('another region keeps the national digits, and no calling code but its own', () => {
  expect(digitsFor('PL', '15123456789')).toBe('151234567');
  expect(digitsFor('DE', '+49 15')).toBe('15');
  expect(digitsFor('DE', '+4860')).toBe('');
});
