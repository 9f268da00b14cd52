/*
 * Checks how the server's overlay changes what `config.app` and `constants` return, and how the
 * settings differ between a sandbox, a real server and a phone. The overlay tests share one
 * module-level state and read after each `setConfigs` call. The deployment tests load the modules
 * again in isolation, because settings are computed once, at load.
 */
import versions from '@/platform/device/versions.json';
import { apiSettings, withFakeClientForComparing } from './apiSettings';
import { config } from './config';
import { constants } from './constants';
import { setConfigs } from './overlay';
import { formatCodeBundleId, packageInfo } from './packageInfo';
import sandboxKeys from './sandboxKeys.json';
import type { settings } from './settings';
import { isStaffEmail } from './staff';

// The overlay outlives a test, so it is emptied here; otherwise a `lang` of "pl" would leak into
// the next one.
afterEach(() => setConfigs({}));

test('the next read sees the overlay: records combine, lists are replaced whole', () => {
  // The built-in `vat` is the number 23, so the text "8" arrives as the number 8, while `fee`,
  // which is not sent, stays 10.
  setConfigs({
    app: { lang: 'pl', langs: ['en', 'pl'], invoice: { show: false }, psr: { price: { vat: '8' } } },
    CONSTANTS: { COUNTRIES_WITH: { PSR: ['PL', 'CZ'] } },
  });
  expect(config.app).toMatchObject({
    lang: 'pl',
    langs: ['en', 'pl'],
    invoice: { show: false, modal: { show_button: false } },
    psr: { price: { vat: 8, fee: 10 } },
    lock_screen_props: { h: 4, hidden: false },
  });
  expect(constants.COUNTRIES_WITH).toMatchObject({ PSR: ['PL', 'CZ'], GIFT: ['PL'] });
});

test('the overlay adds no key, changes no fixed one and cannot spoil a record', () => {
  // Each entry fails for its own reason: `foo` is not in the table, `theme` is a fixed key, `wku`
  // is a record that a text cannot replace, and `api` is never passed through the overlay.
  setConfigs({ app: { foo: 1, theme: 'pink', wku: 'off' }, api: { timeout: 1 }, CONSTANTS: 'none' });
  expect(config.app).not.toHaveProperty('foo');
  expect(config.app.theme).toBe('darkNgreen');
  expect(config.app.wku.values).toEqual([1000, 5000]);
  expect(config.api.timeout).toBe(45);
  expect(constants.DELIVERY_METHODS.INPOST).toBe(11);
});

test.each([null, undefined, 'text', []])('%p leaves the earlier overlay in force', (bad) => {
  setConfigs({ app: { lang: 'pl' } });
  setConfigs(bad);
  expect(config.app.lang).toBe('pl');
});

test('changing what was read does not change the next read', () => {
  setConfigs({ app: { langs: ['en'] } });
  // Each read combines and clones afresh, so these edits touch only throwaway copies.
  config.app.langs.push('xx');
  config.app.wku.values.length = 0;
  expect(config.app).toMatchObject({ langs: ['en'], wku: { values: [1000, 5000] } });
});

test('the code is never older than the build that carries it', () => {
  expect(Number(packageInfo.bundleId)).toBeGreaterThanOrEqual(Number(versions.build));
});

test('the code bundle id names a patch and a beta phase only when there are any', () => {
  expect(config.app.codeBundleId).toBe(`${packageInfo.androidVersion}-${packageInfo.bundleId}`);
  expect(formatCodeBundleId(['2.9.5', '593', '2', 'b1'])).toBe('2.9.5-593.patch-2.b1');
});

test('comparing methods brings the fake client without faking them', () => {
  // The one entry is a placeholder text, enough to make the list non-empty.
  const { fake_methods } = withFakeClientForComparing({ ...apiSettings, methods_to_compare: ['cart'] });
  expect(fake_methods).toHaveLength(1);
  expect(fake_methods).not.toContain('cart');
});

test.each([
  ['anna@staff.ostrel.example', true],
  ['anna@notstaff.ostrel.example', false],
  ['anna@staff.ostrel.example.other.example', false],
  [undefined, false],
])('%s is staff: %s', (email, expected) => {
  expect(isStaffEmail(email)).toBe(expected);
});

test("a build for a real server has none of the sandbox's keys, staff or developers", () => {
  // This must come before the modules load. The trailing slash also checks that joined addresses
  // get a single one.
  jest.replaceProperty(process, 'env', { ...process.env, EXPO_PUBLIC_BASE_URL: 'https://www.shop.example/' });
  jest.isolateModules(() => {
    const real: typeof config = require('./config').config;
    expect(real.api).toMatchObject({ url: 'https://api.shop.example/api.php/api/v2', key: '' });
    expect(real.app.tpay_notification_url).toBe('https://www.shop.example/tpay/callback');
    expect(real.app.staff_email_domain).toBe('');
    expect(real.dev.dev_UUIDs).toEqual([]);
  });
  jest.restoreAllMocks();
});

test("a phone has the sandbox's API key, and no made-up key for a real SDK", () => {
  jest.isolateModules(() => {
    // Set before `settings` is loaded, as the choice of keys happens during loading. It changes
    // only the isolated copy of `os`.
    require('@/platform/os/os').os.hasRealSdks = true;
    const phone: typeof settings = require('./settings').settings;
    expect([phone.apiKey, phone.przelewy24.cardMerchantId, phone.przelewy24.cardApiKey]).not.toContain('');
    const { tpay, adyen, przelewy24, applePayMerchantId, exponea, codePushKeys, demos } = phone;
    // Only `merchants` is taken from `przelewy24`, because its card fields do keep sandbox keys on
    // a phone.
    const forSdks = JSON.stringify([
      tpay,
      adyen,
      przelewy24.merchants,
      applePayMerchantId,
      exponea,
      codePushKeys,
      demos,
    ]);
    // The quotes make a key match a whole JSON value, not a piece of a longer one.
    expect(Object.values(sandboxKeys).filter((key) => forSdks.includes(`"${key}"`))).toEqual([]);
  });
});
