/*
 * Runs the real service against a sandboxed server and a test store, and watches it through the
 * start-up checklist, the recorded requests and the current root. Each test prepares faults, holds
 * or seeds first and then calls startService, because the load may send its requests at once. A
 * held request freezes a load midway, so that a test can change something during it. The checklist
 * then tells when the service has settled.
 */
import { startNavigation } from '@test/navigation';
import { createTestStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { waitFor } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { getLang, setLocale } from '@/i18n/language';
import { initChecklist } from '@/navigation/initChecklist';
import { nav_store } from '@/navigation/navStore';
import { appStateControls } from '@/platform/appState/simulated';
import { restarts } from '@/platform/restart/restart.fake';
import { pushCenter } from '@/push/center/pushCenter';
import { preferencesActions } from '@/store/main/preferencesActions';
import { getStore } from '@/store/store';
import { AppService } from './AppService';
import { routeStartUp } from './startUpRouting';

/**
 * Shared by all tests; faults, holds and seeds are set on it before the service starts.
 */
const sandbox = setUpSandbox();
let service: AppService;

/**
 * Accepts any truthy mark, so an item that holds a failure text counts as marked too.
 */
const untilMarked = (item: string) => waitFor(() => expect(initChecklist.getChecklist()[item]).toBeTruthy());

/**
 * The order matters: the service takes its store when it is constructed, so the test store has to
 * exist by then, and the checklist is reset before init so that marks come from this run.
 */
async function startService(state?: Parameters<typeof createTestStore>[0]) {
  await apiInstance.init();
  // Answers cached by an earlier test would otherwise keep requests from reaching the sandbox, and
  // the counts below would be off.
  apiInstance.flushCache('*');
  await startNavigation();
  initChecklist.reset();
  createTestStore(state);
  service = new AppService();
  service.init();
}

afterEach(async () => {
  // Lets the first load end before the subscriptions go, so that it does not run on into the next
  // test.
  await untilMarked('main_app');
  service.destroy();
  jest.restoreAllMocks();
});

test('a step that fails marks the items that it leaves open', async () => {
  // The configuration still succeeds, so the chain breaks at the step after it.
  await sandbox.fault('translation:get', { status: 404 });
  await startService();
  await untilMarked('main_app');

  // One failure text is expected on both open items: it names config as the last step that was
  // completed, while config itself keeps true.
  const failure = expect.stringMatching(/^Error: after 'config' step: /);
  expect(initChecklist.getChecklist()).toMatchObject({
    config: true,
    translations: failure,
    codepush: failure,
  });
});

test('a change of language during a load runs it once more, in the new language', async () => {
  // Only the first request is held; the one of the second pass goes through.
  await sandbox.hold('translation:get', { times: 1 });
  await startService();
  await sandbox.waitForRequest('translation:get');
  // Both changes arrive while the load is held. Each calls update, which returns early because a
  // load is running.
  getStore().dispatch(preferencesActions.setLang('de'));
  getStore().dispatch(preferencesActions.setLang('pl'));
  await sandbox.release('translation:get');
  await untilMarked('main_app');

  const requests = await sandbox.requests('translation:get');
  // The state is read again only when the first pass ends, by which time it says pl, so de is
  // never asked for.
  expect(requests.map(({ headers }) => headers['x-user-lang'])).toEqual(['en', 'pl']);
});

test('the configurations and the texts are asked for together, once each, and applied in their order', async () => {
  // With the main configuration held back, the other two requests can arrive only if they do not
  // wait for it.
  await sandbox.hold('appMainConfig:get');
  await startService();
  await Promise.all([sandbox.waitForRequest('appConfig:get'), sandbox.waitForRequest('translation:get')]);
  // The requests are out, but nothing is applied before the main configuration is there.
  expect(initChecklist.getChecklist()).toMatchObject({ config: false, translations: false });
  await sandbox.release('appMainConfig:get');
  await untilMarked('main_app');

  expect(await sandbox.requests('appConfig:get')).toHaveLength(1);
  expect(await sandbox.requests('translation:get')).toHaveLength(1);
});

test('a reset of the root during a load runs it once more', async () => {
  await sandbox.hold('translation:get', { times: 1 });
  await startService();
  // At this point the configuration is applied and the texts are held, so the load is surely
  // midway.
  await untilMarked('config');
  await sandbox.waitForRequest('translation:get');
  apiInstance.flushCache('*');
  // Forgets the key of the running load. The watched state is unchanged, so only this makes a
  // second pass due.
  service.update(true);
  await sandbox.release('translation:get');
  await untilMarked('main_app');

  // One request for each pass; the cache was flushed in between so that the second pass has to ask
  // again.
  expect(await sandbox.requests('appConfig:get')).toHaveLength(2);
});

test('the shopper is logged out when the server says so, though the request fails', async () => {
  await sandbox.seed('loggedIn', 'member');
  await sandbox.fault('authLogout:post', { status: 404 });
  await startService({ user: { authenticated: true } });
  await untilMarked('main_app');
  initChecklist.reset();
  apiInstance._trigger('do_logout');

  // The checklist was reset, so this mark comes from a new load: logging out turns the last part
  // of the watched key from 1 to 0.
  await untilMarked('codepush');
  expect(getStore().getState().user.authenticated).toBe(false);
  // The service marks this item only after the API's init event, which does not come again here,
  // and afterEach waits for it.
  initChecklist.mark('main_app');
});

test('the update screen wins over the maintenance screen, in either order', async () => {
  await startService();
  // The root is read right after each event, so the switch has to happen synchronously.
  const roots = (['server_unavailable', 'update_app', 'server_unavailable'] as const).map((event) => {
    apiInstance._trigger(event);
    return nav_store.getCurrentTab();
  });
  // The third event reports the maintenance screen again, yet the update screen stays because it
  // ranks first.
  expect(roots).toEqual(['root.unavailable', 'root.update', 'root.update']);
});

test('a return looks for an update after more than ten seconds, and restarts after more than six hours', async () => {
  await startService();
  await untilMarked('main_app');
  const now = jest.spyOn(Date, 'now');
  // The item was already marked by the first load, so the test watches for new calls and not for
  // the checklist's content.
  const marks = jest.spyOn(initChecklist, 'mark');
  // Goes inactive at the start, to the background halfway and active at the end. A second call
  // starts from the mocked time at which the first one ended.
  function stayAway(ms: number) {
    const leftAt = Date.now();
    now.mockReturnValue(leftAt);
    appStateControls.setStatus('inactive');
    now.mockReturnValue(leftAt + ms / 2);
    appStateControls.setStatus('background');
    now.mockReturnValue(leftAt + ms);
    appStateControls.setStatus('active');
  }

  // Exactly six hours, 6 × 60 × 60 × 1000 ms: long enough to look for an update, but not more than
  // the limit for a restart.
  stayAway(21_600_000);
  await waitFor(() => expect(marks).toHaveBeenCalledWith('codepush', 'UP_TO_DATE'));
  expect(restarts).toEqual([]);

  const data = { deep_link: 'ostrel://navigate/feedback' };
  await pushCenter.processNotification(
    { __provider: 'onesignal', notification: { additionalData: data } },
    { opened: true },
  );
  // One millisecond over the limit. Time has to count from the inactive status: counted from the
  // background status it would be about three hours, and no restart would follow.
  stayAway(21_600_001);
  await waitFor(() => expect(restarts).toEqual(['hard']));
  // A window that opened meanwhile must leave the push for the restarted code.
  await routeStartUp();
  // The push is still stored after the restart was requested and the routing ran, so neither of
  // them used it up.
  expect(await LocalStorage.read('last_notification')).toMatchObject({ data });
});

test('open tabs go on in a language that the server withdraws', async () => {
  setLocale('de');
  await sandbox.seed('mainConfig', { app: { langs: ['en', 'pl'] } });
  // The locale and the stored preference both say de, while the seeded configuration offers only
  // en and pl.
  await startService({ main: { preferences: { lang: 'de' } } });
  await untilMarked('translations');
  expect(getLang()).toBe('de');
});
