/*
 * Runs answers through the real fetching, validating, storing and applying, with a fake key-value
 * store underneath. The stored entries and the overlay are emptied before each test, so a test
 * builds up its own earlier state by receiving an answer first. The last test joins this to
 * `ConfigChecker`, which notices a change by the stored token.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { config } from '@/config/config';
import { constants } from '@/config/constants';
import { setConfigs } from '@/config/overlay';
import { keyValue, storedEntries } from '@/platform/keyValue/keyValue.fake';
import { configCheckerHost } from '@/runtime/ports';
import { createSignal } from '@/utils/async/emitter';
import { ConfigChecker } from './ConfigChecker';
import { initRemoteMainConfig } from './remoteMainConfig';

const receive = (app: object, CONSTANTS = {}, warning?: string) =>
  initRemoteMainConfig(async () => ({ app, CONSTANTS, warning }));

beforeEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  storedEntries.clear();
  setConfigs({});
});

test('an answer applies at once, is stored once, and survives a restart with the server down', async () => {
  const answer = [{ langs: ['en', 'pl'] }, { DELIVERY_METHODS: { INPOST: 12 } }] as const;
  await receive(...answer);
  const setItem = jest.spyOn(keyValue, 'setItem');
  // The warning is dropped before the token is made, so this answer has the stored token and
  // returns before any write.
  await receive(...answer, 'a warning');
  expect(setItem).not.toHaveBeenCalled();

  // Emptying the overlay stands for the restart. The failed fetch is swallowed, and the values
  // come back from storage.
  setConfigs({});
  await initRemoteMainConfig(() => Promise.reject('api.error.offline'));
  expect(config.app.langs).toEqual(['en', 'pl']);
  // The server sent `INPOST` alone; the other two methods come from the template.
  expect(constants.DELIVERY_METHODS).toEqual({ FOR_COD: [1], INPOST: 12, EMAIL: 9 });
});

// Each of these fails a plain-object check, on the answer itself or on its `app`, before storage
// is touched.
test.each([undefined, '<html>', {}, { app: [], CONSTANTS: 1 }])(
  'the answer %p changes nothing',
  async (bad) => {
    await receive({ lang: 'pl' });
    await initRemoteMainConfig(async () => bad);
    expect(config.app.lang).toBe('pl');
  },
);

test("a faulty answer keeps its good values only, and the server's rollback is taken", async () => {
  await receive({ lang: 'pl' });
  // `base_url` is not in the template, and `null` is no list of languages, while the good `lang`
  // beside them is kept.
  await receive({ lang: 'de', langs: null, base_url: 'https://other.example' }, { PAYMENT_COD: { ID: 1 } });
  expect(config.app).toMatchObject({ lang: 'de', langs: expect.arrayContaining(['cn']) });
  expect(config.app.base_url).not.toContain('other');
  expect(constants.PAYMENT_COD.ID).toBe(1006);

  // This repeats the first answer. Had its token outlived the storing of 'de', the answer would
  // pass for unchanged and 'de' would stay.
  await receive({ lang: 'pl' });
  expect(config.app.lang).toBe('pl');
});

test('a reloaded tab is covered until the next check or for 20 seconds, and rebuilt only on a change', async () => {
  jest.useFakeTimers();
  const marked = createSignal();
  const built = jest.fn();
  configCheckerHost.provide({ onConfigMarked: marked.subscribe, Loading: () => <Text>Loading</Text> });
  function Content() {
    useEffect(() => void built(), []);
    return null;
  }
  const tab = (keyId: number) => (
    <ConfigChecker loading keyId={keyId}>
      <Content />
    </ConfigChecker>
  );
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

  render(tab(1));
  await pass(0);
  expect(screen.queryByText('Loading')).toBeNull();
  // The first check already rebuilt the content once, when the token replaced 'loading...' as its
  // key.
  built.mockClear();

  screen.rerender(tab(2));
  // 19,999 ms and then 1 ms make up the checker's limit of 20,000. The token read at that moment
  // is the same, so the content keeps its key and is not rebuilt.
  await pass(19_999);
  expect(screen.getByText('Loading')).toBeTruthy();
  await pass(1);
  expect(screen.queryByText('Loading')).toBeNull();
  expect(built).not.toHaveBeenCalled();

  screen.rerender(tab(3));
  await receive({ lang: 'pl' });
  // The answer has written a new token by now, so the check that the signal starts changes the
  // key.
  await act(async () => marked.emit());
  expect(screen.queryByText('Loading')).toBeNull();
  expect(built).toHaveBeenCalledTimes(1);
});
