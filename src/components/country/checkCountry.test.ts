/*
 * Runs `checkCountry` against the sandbox and looks at two outcomes: the country ids that were
 * posted, and whether `invalid_country` was raised.
 */
import { createTestStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { apiInstance } from '@/api/client/apiInstance';
import { getCountry } from '@/i18n/language';
import { checkCountry } from './checkCountry';

const sandbox = setUpSandbox();

async function check(state: Parameters<typeof createTestStore>[0]) {
  await apiInstance.init();
  // Requests already in the log are counted first and sliced off below, so only those of this
  // check remain.
  const before = (await sandbox.requests('country:post')).length;
  const store = createTestStore(state);
  const onInvalid = jest.fn();
  const stop = apiInstance.on('invalid_country', onInvalid);
  // The second call joins the run that the first one started, which is why each case expects one
  // id at most.
  await Promise.all([checkCountry(store), checkCountry(store)]);
  stop();
  const sent = (await sandbox.requests('country:post')).slice(before).map(({ params }) => params.country_id);
  return { sent, isInvalid: onInvalid.mock.calls.length > 0 };
}

const preferring = (country_id: string) => ({ main: { preferences: { country_id } } });

// The country list starts out empty, so even 'AQ' is posted. Only when that fails is the list
// loaded, and its lack of 'AQ' raises the event.
test.each([
  ["the device's region when nothing is stored", {}, { sent: ['PL'], isInvalid: false }],
  [
    'the stored country, though the list has not loaded',
    preferring('DE'),
    { sent: ['DE'], isInvalid: false },
  ],
  ['no country that the shop does not serve', preferring('AQ'), { sent: ['AQ'], isInvalid: true }],
])('chooses %s', async (_name, state, outcome) => {
  expect(await check(state)).toEqual(outcome);
});

test("the account's country is taken without a request", async () => {
  expect(await check({ user: { country_id: 'FR' } })).toEqual({ sent: [], isInvalid: false });
  expect(getCountry()).toBe('FR');
});
