/*
 * Checks that a test can prepare the sandbox's answers before its page asks for them. A seeded
 * country and two one-time faults are set first, then the page makes three calls that meet them in
 * turn.
 */
import { expect } from '@playwright/test';
import { API_PATH } from '@sandbox/core/addresses';
import { API_HEADERS } from '@sandbox/core/api';
import { test } from '../support/journey';

test('a journey steers the device that its page is given', async ({ page, openScene, sandbox }) => {
  await sandbox.seed('country', 'CH');
  await sandbox.fault('authToken:get', { status: 503, times: 1 });
  await sandbox.fault('authToken:get', { drop: true, times: 1 });
  await openScene('theme');

  // The callback runs in the browser and cannot see this module's imports, so they are passed as
  // arguments.
  const outcomes = await page.evaluate(
    async ([api, headers]) => {
      const body = JSON.stringify({ app: { version: '1' }, device: { uuid: 'phone', version: '1' } });
      const { auth_token } = await (
        await fetch(`${api}/authHello`, { method: 'POST', headers, body })
      ).json();
      const ask = () =>
        fetch(`${api}/authToken`, { headers: { ...headers, 'X-Auth-Token': auth_token } })
          .then(async (response) => (await response.json()).country_id ?? response.status)
          .catch(() => 'dropped');
      // Awaited one by one: the first call takes the 503, the second the drop, the third gets CH.
      return [await ask(), await ask(), await ask()];
    },
    [API_PATH, API_HEADERS] as const,
  );

  expect(outcomes).toEqual([503, 'dropped', 'CH']);
});
