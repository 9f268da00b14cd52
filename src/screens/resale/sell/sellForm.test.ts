/*
 * Checks the sell form's rules, the texts of its errors, the parts of the request body and the
 * reading of the server's answer, without a screen or a network. Tests that need special settings
 * overlay them with setConfigs, and the overlay is emptied after each test so that none leaks into
 * the next.
 */
import { setConfigs } from '@/config/overlay';
import { parseAmount, payoutOf } from '@/screens/resale/shared/price';
import { emptyValues, getErrors, type SellValues } from './sellForm';
import { failureOf, textParts } from './upload';

afterEach(() => setConfigs({}));

const filled = (changes: Partial<SellValues>) => ({ ...emptyValues(), ...changes });
/**
 * Parses the typed text with the function that the price input uses, so the cases can be written
 * as a user would type them.
 */
const priced = (typed: string) => filled({ price: { amount: parseAmount(typed), currency: 'PLN' } });

// Spaces are dropped and a comma works as the decimal point, so "1 000,50" is read as 1000.5.
test.each([
  ['1000', 731.71],
  ['100', 73.17],
  ['1', 0.73],
  ['1 000,50', 732.07],
  ['', 0],
  ['ten', 0],
])('asking "%s" pays out %d', (typed, payout) => {
  expect(payoutOf(parseAmount(typed))).toBe(payout);
});

test('there are no pictures, or four to eight', () => {
  // Zero passes because pictures are not required here, and both ends of the range, 4 and 8, are
  // allowed.
  const refused = [0, 1, 3, 4, 8, 9].filter((count) => getErrors(emptyValues(), count).length > 0);
  expect(refused).toEqual([1, 3, 9]);
  expect(getErrors(emptyValues(), 2)).toEqual(['Photos is required (min: 4, max: 8)']);
});

test('a price is absent, or a number within the configured amounts', () => {
  setConfigs({ app: { psr: { price: { min: 100, max: 5000 } } } });
  const typed = ['', '99', '100', '5000', '5000.01', '-200', '1e3', 'Infinity', 'abc'];
  // Both bounds are inclusive. "1e3" is refused although it would be 1000 in exponent notation,
  // which lies within the range.
  expect(typed.filter((text) => getErrors(priced(text), 0).length === 0)).toEqual(['', '100', '5000']);
});

test('required fields are reported after the pictures and the price, with their limits', () => {
  setConfigs({ app: { psr: { required_fields: ['name', 'category', 'size', 'price', 'images'] } } });
  // The name is one character short of its minimum of 16. The size passes because it is a chosen
  // value, whatever the length of its name. Pictures and price come first although the setting
  // lists them last.
  expect(getErrors(filled({ name: 'x'.repeat(15), size: { id: 4, name: 'M' } }), 0)).toEqual([
    'Photos is required (min: 4, max: 8)',
    "The 'Your price' field is required (min/max: 1)",
    "The 'Product name' field is required (min: 16, max: 70)",
    "The 'Category' field is required",
  ]);
});

test('a limit that is not set leaves no gap in the message', () => {
  setConfigs({ app: { psr: { required_fields: ['images'], images: { min: 0 } } } });
  expect(getErrors(emptyValues(), 0)).toEqual(["The 'Photos' field is required (min/max: 8)"]);
});

test('a chosen value is sent as its id, a typed one as it is, and an absent one not at all', () => {
  const values = { ...priced('12.5'), composition: 'Silk', category: { id: 7, name: 'Bags' }, size: 'M' };
  // The order is that of the sent fields, not of the object. Empty texts are still sent, while the
  // designer, being undefined, is left out.
  expect(textParts(values).map((part) => part.join('='))).toEqual([
    'name=',
    'description=',
    'category[id]=7',
    'size=M',
    'composition=Silk',
    'source=ostrel-app',
    'price[amount]=12.5',
    'price[currency]=PLN',
  ]);
});

// A status of 200 is not enough: an error in the body still fails. When error is just true, the
// message gives the text; with a failing status the message comes before the error. A body that
// cannot be parsed counts as empty whatever the status.
test.each([
  [200, '{"id":1}', undefined],
  [200, 'null', 'Empty response'],
  [502, '<html>', 'Empty response'],
  [200, '{"error":"Too blurred"}', 'Too blurred'],
  [200, '{"error":true,"message":"Too dark"}', 'Too dark'],
  [422, '{"message":"Too large","error":"size"}', 'Too large'],
  [500, '{}', 'Status text'],
])('the answer %d %s gives the failure %p', (status, responseText, failure) => {
  expect(failureOf({ status, responseText, statusText: 'Status text' })).toBe(failure);
});
