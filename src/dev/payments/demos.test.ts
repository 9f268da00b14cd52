/*
 * Checks the demo payments without a network. Fetch is replaced by a fixed answer, so the tests
 * can inspect the outgoing request and the handling of a refusal. The remaining tests cover the
 * summary texts and the reading of Tpay's raw configure result.
 */
import { DemoApiClient } from './adyen/DemoApiClient';
import { getDefaultConfiguration } from './adyen/environment';
import { amountText, countryText } from './adyen/summaryTexts';
import { readRawResult } from './tpay/configure';

function answerWith(status: number, body: object) {
  const answer = { status, headers: new Headers(), text: async () => JSON.stringify(body) };
  return jest.spyOn(globalThis, 'fetch').mockResolvedValue(answer as Response);
}

// Brings back the real fetch, so one test's fixed answer cannot reach the next.
afterEach(() => jest.restoreAllMocks());

test('a payment keeps its own amount, and reaches Adyen with no key but Adyen’s', async () => {
  const fetched = answerWith(200, {});
  // Both values differ from the defaults: 400 has to survive against 1000, while the account
  // "Other" has to give way to the configured one.
  const data = { paymentMethod: {}, amount: { value: 400, currency: 'PLN' }, merchantAccount: 'Other' };
  await DemoApiClient.payments(data, await getDefaultConfiguration(), 'back');

  const { headers, body } = fetched.mock.lastCall?.[1] ?? {};
  // toEqual compares the complete set of headers, so one extra credential fails the test.
  expect(headers).toEqual({ 'Content-Type': 'application/json', 'X-API-Key': 'sandbox-adyen-key' });
  expect(JSON.parse(String(body))).toMatchObject({
    amount: { value: 400 },
    merchantAccount: 'OstrelSandbox',
  });
});

test('a refusal fails with the provider’s message, and keeps a stored card', async () => {
  const demo = await getDefaultConfiguration();
  // Both calls below get this 422: requestOrder throws it, while the card removal just finds that
  // it is not 204.
  answerWith(422, { message: 'Invalid amount' });
  await expect(DemoApiClient.requestOrder(demo)).rejects.toThrow(/^Network Error 422:\n {10}Invalid amount$/);
  expect(await DemoApiClient.tryRemoveStoredCard('1', demo)).toBe(false);
});

// The divisor depends on the currency: 1000 is 10 dollars, 1 dinar or 1000 yen. "typo" is no valid
// currency code, so the formatter throws and the plain "10 typo" is used.
test.each([
  [1000, 'USD', '$10.00'],
  [1000, 'KWD', '1.000'],
  [1000, 'JPY', '¥1,000'],
  [1000, 'typo', '10 typo'],
  [Number.NaN, 'USD', 'Amount not defined'],
])('%d minor units of %s read %s', (amount, currency, text) => {
  expect(amountText({ amount, currency, shopperLocale: 'en-US' })).toContain(text);
});

// The letters are raised to capitals first: P is 80, and 80 + 127397 = 127477, the regional
// indicator for P.
test('a country is shown as its flag', () => expect(countryText('pl')).toBe('Country: 🇵🇱'));

test.each([
  ['{"type":"validationError","value":"No merchant"}', 'validationError', 'No merchant'],
  ['{"type":"odd"}', 'methodCallError', 'Unknown configure result type: odd'],
  ['<html>', 'methodCallError', 'Unable to parse configure result'],
  [undefined, 'methodCallError', 'No raw configure result received'],
])('Tpay’s native answer %s is a %s', (raw, type, message) => {
  expect(readRawResult(raw)).toEqual({ type, message });
});
