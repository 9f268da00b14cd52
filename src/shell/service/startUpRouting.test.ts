/*
 * Checks which source a start-up follows: what was saved before a restart, a launch notification
 * or the launch link. The tests fill the storage and replace the platform's answers, run the
 * routing, then compare the open routes or the notifications processed. Each startNavigation
 * stands for a new root. The routing's note that the launch link is taken outlives a test, and
 * beginLaunch is what clears it.
 */
import { openRoutes, startNavigation } from '@test/navigation';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { forgetArrival } from '@/links/arrival';
import { handleOpenURL } from '@/links/open/handleOpenURL';
import { openDeepLinkFromPush } from '@/links/push/openDeepLinkFromPush';
import { appState } from '@/platform/appState/appState';
import { pushCenter } from '@/push/center/pushCenter';
import { beginLaunch, routeStartUp } from './startUpRouting';

beforeEach(forgetArrival);

test('a saved notification is opened once, and the launch link never after it', async () => {
  await startNavigation();
  jest.spyOn(appState, 'getLaunchUrl').mockResolvedValue('ostrel://navigate/feedback');
  await LocalStorage.write('last_notification', { data: { deep_link: 'ostrel://navigate/region' } });

  // The saved notification wins, yet the launch link is marked as taken in the same run. The
  // second run then finds the storage emptied and no link, and stays on 'home'.
  await routeStartUp();
  expect(openRoutes()).toEqual([['home', 'region']]);

  await startNavigation();
  await routeStartUp();
  expect(openRoutes()).toEqual([['home']]);
});

test('a restart keeps the link that came with a push, and opens a link that both carry once', async () => {
  const feedback = 'ostrel://navigate/feedback';
  for (const deep_link of [undefined, feedback]) {
    await startNavigation();
    // In the first round the notification has no link, so 'feedback' can come only from
    // 'last_link'. In the second both hold it, and it must still open one screen.
    await LocalStorage.write(['last_notification', 'last_link'], [{ data: { deep_link } }, feedback]);
    await routeStartUp();
    expect(openRoutes()).toEqual([['home', 'feedback']]);
  }
});

test("a link that opens the app's window anew is followed, though the code was still running", async () => {
  const getLaunchUrl = jest.spyOn(appState, 'getLaunchUrl');
  for (const route of ['feedback', 'region']) {
    getLaunchUrl.mockResolvedValue(`ostrel://navigate/${route}`);
    await startNavigation();
    beginLaunch();
    await routeStartUp();
    // The second call stands for a reset of the root within the same window: the link is already
    // taken, so no second 'feedback' is opened.
    await routeStartUp();
    expect(openRoutes()).toEqual([['home', route]]);
    // The next round's beginLaunch reopens a remembered arrival, so this round's must be gone by
    // then.
    forgetArrival();
  }
});

test.each([
  ['link', () => handleOpenURL({ url: 'ostrel://navigate/feedback' })],
  ['push', () => openDeepLinkFromPush({ data: { deep_link: 'ostrel://navigate/feedback' } })],
])(
  "a %s that came a moment before the app's new window opens there, and in no later one",
  async (_, arrive) => {
    await startNavigation();
    arrive();
    // The new root replaces the tabs on which the link has just opened, so beginLaunch has to open
    // it again.
    await startNavigation();
    beginLaunch();
    expect(openRoutes()).toEqual([['home', 'feedback']]);

    forgetArrival();
    await startNavigation();
    beginLaunch();
    expect(openRoutes()).toEqual([['home']]);
  },
);

test('a launch notification is processed once, and two without ids are told apart', async () => {
  const sale = { message: 'Sale', data: { message_id: 1 } };
  const [first, second] = [{ message: 'First' }, { message: 'Second' }];
  const processNotification = jest.fn();

  // Only the last identity is stored, so each item is compared with the one processed before it.
  // The second sale shares message_id 1 and is skipped despite its new text; the repeated 'First'
  // is skipped by its whole content, and 'Second' differs from it.
  for (const notification of [sale, { ...sale, message: 'Sale, again' }, first, first, second]) {
    Object.assign(pushCenter, { getInitialNotification: async () => notification, processNotification });
    await routeStartUp();
  }
  expect(processNotification.mock.calls.map(([routed]) => routed)).toEqual([sale, first, second]);
});
