/*
 * Runs a whole client against a scripted server and a small mock back end, to show which of the
 * two answers a call. Each test picks the endpoints to fake, compare or leave real through
 * `config.api`, which is shared, so `startWith` resets it before every start.
 */
import { scriptedApi } from '@test/apiServer';
import { createApiClient } from '@/api/client/apiInstance';
import { runtimeKey } from '@/api/client/endpointKey';
import { apiHost, fakeApiLoader } from '@/api/ports';
import { config } from '@/config/config';
import versions from '@/platform/device/versions.json';
import { switchDevMode } from '@/runtime/devMode';
import type { AnyRecord } from '@/utils/data/typeTests';

// Only the wait is replaced. Without this, each fake answer would take a second or more.
jest.mock('@/utils/time/durations', () => ({
  ...jest.requireActual('@/utils/time/durations'),
  awaitSomeTime: async () => {},
}));

const api = scriptedApi();
const showMarkdownAlert = jest.fn();
const MOCKS: Record<string, AnyRecord> = {
  products: { products: [{ id: 2, towar_grupowanie_id: 1 }], count: 1 },
  exponeaFavs: { count: 1 },
  get_cart: { items: [] },
};

async function startWith(settings: Partial<typeof config.api>) {
  // Clears what an earlier test switched on, before `settings` is laid over it.
  const off = { use_fake_api: false, fake_methods: [], methods_to_compare: [], not_fake_methods: [] };
  // A bound this high makes a random failure all but impossible.
  Object.assign(config.api, off, { fake_api_fail_control: 1e12 }, settings);
  return createApiClient().init();
}

beforeEach(async () => {
  config.dev.dev_UUIDs.push('simulated-device');
  await switchDevMode(true);
  apiHost.provide({ markReady: () => {}, isStagingEligibleUser: () => false, showMarkdownAlert });
  fakeApiLoader.provide(async () => ({
    // A name missing from MOCKS gives undefined, which makes the fake fall back on its built-in
    // answers.
    _call: async (name, _params, answer) => MOCKS[name] && { res: { ...answer, data: MOCKS[name] } },
  }));
});

test('a listed endpoint is faked and transformed, on developer devices only', async () => {
  api.answer('GET product', { products: [], count: 0 });
  const client = await startWith({ fake_methods: ['product'] });
  // The mock's `id` 2 and `towar_grupowanie_id` 1 come out as `towar_id` 2 and `id` 1, which
  // proves that the fake answer was transformed too.
  expect(await client.call('product:get', {}, 'products')).toMatchObject([{ id: 1, towar_id: 2 }]);
  await switchDevMode(false);
  expect(await client.call('product:get', {}, 'products')).toEqual([]);
});

test('a real answer of another shape than the mock is shown, and stands', async () => {
  api.answer('GET exponeaFavs', { count: [], methodName: 'exponeaFavs' });
  // The endpoint is compared but not faked, so the scripted answer is the one returned.
  const client = await startWith({ fake_methods: ['-'], methods_to_compare: ['exponeaFavs'] });
  expect(await client.call('exponeaFavs')).toEqual({ count: [], methodName: 'exponeaFavs' });
  expect(showMarkdownAlert).toHaveBeenCalledWith(
    "API Response Mismatch for 'exponeaFavs'",
    expect.stringContaining(
      "**Errors:**\n* value type for 'count' in 'data' should be number, array given\n```",
    ),
  );
});

test('the whole app runs on the mock back end, except for the endpoints listed as real', async () => {
  api.answer('GET authToken', { version: versions.android, os_version: '15', country_id: 'PL' });
  const client = await startWith({ use_fake_api: true, not_fake_methods: ['authToken'] });
  expect(await client.call(runtimeKey('get_cart'))).toEqual({ items: [] });
  expect(await client.call('authToken')).toMatchObject({ country_id: 'PL' });
  // Neither the mock nor the built-in answers know this name.
  await expect(client.call('faq:get')).rejects.toBe('api.error.call_to_undefined_method_named_faq:get');
  await expect(client.call(runtimeKey('login'), { login: 'x', pass: 'y' })).rejects.toBe(
    'login.bad_credentials',
  );

  // With a bound of 0 the draw can only be 0, so the next call has to fail.
  config.api.fake_api_fail_control = 0;
  await expect(client.call(runtimeKey('get_cart'))).rejects.toBe('api.error.empty_data');
});
