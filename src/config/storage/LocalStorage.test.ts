/*
 * Seeds and inspects storedEntries, the map behind the fake key-value store, while calling
 * LocalStorage as the app would. Each test compares the keys and raw texts in that map, the value
 * an operation gives back, or the reports in crashLog. Failures are staged by making single
 * keyValue methods reject, which leads through the healing in heal.ts. The map and the report list
 * are shared by all tests, so they are emptied before each one.
 */
import { crashLog } from '@/platform/crashReporter/crashReporter';
import { keyValue, storedEntries } from '@/platform/keyValue/keyValue.fake';
import { LocalStorage } from './LocalStorage';

/**
 * Has to equal the configured local_storage_prefix, since the expected keys are built from it.
 */
const PREFIX = '@ostrelapprn:';
/**
 * The wording matters: it contains one of the signs that heal.ts searches for, whereas 'Disk full'
 * below does not and so heals nothing.
 */
const DAMAGED = new Error('Failed to read storage file.');
const stored = () => Object.fromEntries(storedEntries);

// Spies sit on the shared keyValue object, so one left in place would make later tests fail.
// Setting the length to 0 empties the imported array in place.
beforeEach(() => {
  jest.restoreAllMocks();
  storedEntries.clear();
  crashLog.reports.length = 0;
});

test("values are stored as JSON under the prefix; the persisted store's entries stay raw", async () => {
  await LocalStorage.write('a', [1, 2]);
  // The lone value goes to the first key. The second is paired with undefined, which has no JSON
  // text, so nothing is written for it. A key that already has the prefix does not get it twice.
  await LocalStorage.write([`${PREFIX}b`, 'left out'], 'text');
  await LocalStorage.setItem('persist:root', '{"cart":1}');
  await LocalStorage.setItem('bare', 1, false);
  // There is no text to store for undefined, so the result is false and the store is not called.
  expect(await LocalStorage.setItem('absent', undefined)).toBe(false);

  expect(stored()).toEqual({
    [`${PREFIX}a`]: '[1,2]',
    [`${PREFIX}b`]: '"text"',
    'persist:root': '{"cart":1}',
    bare: '1',
  });
  expect(await LocalStorage.read('a')).toEqual([1, 2]);
  expect(await LocalStorage.read('absent')).toBeNull();
  expect(await LocalStorage.getItem('persist:root')).toBe('{"cart":1}');
});

test('several values come under both forms of their keys, and a text that is not JSON as it is', async () => {
  storedEntries.set(`${PREFIX}a`, '1').set(`${PREFIX}b`, '{cut').set('foreign', '2');
  const own = { a: 1, b: '{cut', [`${PREFIX}a`]: 1, [`${PREFIX}b`]: '{cut' };
  expect(await LocalStorage.read('a', 'b')).toEqual(own);
  // Without keys, read lists the app's own entries, which is why 'foreign' is missing here and
  // appears only with getAllItems(false).
  expect(await LocalStorage.read()).toEqual(own);
  expect(await LocalStorage.getAllItems(false)).toEqual({ ...own, foreign: 2 });
});

// Each row gives a name, the call, and the keys left of the three seeded ones. Removing 'a' takes
// the prefixed entry and spares the bare 'a', while the false argument does the reverse.
test.each([
  ['remove', () => LocalStorage.remove(['a', 'b']), ['persist:root', 'a']],
  ['removeItems unprefixed', () => LocalStorage.removeItems('a', 'persist:root', false), [`${PREFIX}a`]],
  ['remove of no key', () => LocalStorage.remove([]), [`${PREFIX}a`, 'persist:root', 'a']],
  ['clear', () => LocalStorage.clear(), ['a']],
  ['destroy', () => LocalStorage.destroy(), []],
])('%s leaves the right entries', async (_name, run, left) => {
  // A Map keeps insertion order, so the expected lists above must follow the order of these calls.
  storedEntries.set(`${PREFIX}a`, '1').set('persist:root', '1').set('a', '1');
  await run();
  expect([...storedEntries.keys()]).toEqual(left);
});

test('an ordinary failure heals nothing and reaches the callback, or else the caller', async () => {
  const failure = new Error('Disk full');
  const callback = jest.fn();
  storedEntries.set('kept', '1');
  jest.spyOn(keyValue, 'setItem').mockRejectedValue(failure);

  await expect(LocalStorage.setItem('a', 1)).rejects.toBe(failure);
  await expect(LocalStorage.setItem('a', 1, callback)).resolves.toBeUndefined();
  expect(callback.mock.calls).toEqual([[failure]]);
  expect(stored()).toEqual({ kept: '1' });
});

describe('a damaged store', () => {
  // The void drops the Map that set returns, because Jest accepts only a promise or undefined from
  // a hook.
  beforeEach(() => void storedEntries.set(`${PREFIX}a`, '1').set('foreign', '2'));

  test('is cleared and the operation retried', async () => {
    // Only the first read fails. The retry runs on the emptied store and therefore finds null.
    jest.spyOn(keyValue, 'getItem').mockRejectedValueOnce(DAMAGED);
    expect(await LocalStorage.read('a')).toBeNull();
    expect(stored()).toEqual({});
    expect(crashLog.reports).toEqual([]);
  });

  test("loses the app's own entries when it cannot be cleared, and is retried only once", async () => {
    // Rejecting every time makes the retry fail too, so two calls in all show that no second
    // healing starts.
    const getItem = jest.spyOn(keyValue, 'getItem').mockRejectedValue(DAMAGED);
    jest.spyOn(keyValue, 'clear').mockRejectedValue(new Error('Locked'));
    await expect(LocalStorage.read('a')).rejects.toBe(DAMAGED);
    expect(getItem).toHaveBeenCalledTimes(2);
    // The fallback removes keys by prefix, which spares 'foreign'.
    expect(stored()).toEqual({ foreign: '2' });
    expect(crashLog.reports).toMatchObject([{ context: 'LocalStorage.retryAfterHeal' }]);
  });

  test('that cannot be healed reports and passes on the first failure', async () => {
    jest.spyOn(keyValue, 'getItem').mockRejectedValueOnce(DAMAGED);
    jest.spyOn(keyValue, 'clear').mockRejectedValue(new Error('Locked'));
    jest.spyOn(keyValue, 'getAllKeys').mockRejectedValue(new Error('Locked'));
    await expect(LocalStorage.read('a')).rejects.toBe(DAMAGED);
    // Healing reports its own failure first, so the report on the original error is the last one.
    expect(crashLog.reports.at(-1)).toMatchObject({
      context: 'LocalStorage.permissionError',
      metadata: { local_storage: { op: 'getItem', key: 'a', healMethod: 'failed' } },
    });
  });
});
