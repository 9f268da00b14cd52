/*
 * Runs the update helper against a simulated update service and counts the restarts it asks for. A
 * test scripts the statuses of the next sync, calls `syncPackage`, then reads the `restarts` array
 * or the result. The cases cover the choice of deployment key, the conditions that hold a restart
 * back, and a failing service.
 */
import { TestModalHost } from '@test/modals';
import { startNavigation } from '@test/navigation';
import { act, render } from '@testing-library/react-native';
import { openAlert } from '@/components/modals/modalApi';
import { DeviceInfoMerged } from '@/config/deviceInfo';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { forgetArrival } from '@/links/arrival';
import { handleOpenURL } from '@/links/open/handleOpenURL';
import { openDeepLinkFromPush } from '@/links/push/openDeepLinkFromPush';
import { NS } from '@/navigation/NavigationService';
import { appStateControls } from '@/platform/appState/simulated';
import { codePush, simulatedUpdates } from '@/platform/codePush/codePush';
import { restarts } from '@/platform/restart/restart.fake';
import { switchDevMode } from '@/runtime/devMode';
import { asPayment } from '@/runtime/paymentsUnderWay';
import { CODEPUSH_LC_KEY, loadCodePushConfigs, syncPackage } from './codePushHelper';

beforeEach(async () => {
  // The array is shared between tests, so it is emptied in place. A remembered arrival would also
  // hold back restarts in later tests.
  restarts.length = 0;
  forgetArrival();
  await startNavigation();
});

// Each row has "dev" in storage, so the first two show that the saved choice is ignored without
// developer mode, and the third that it then wins over the email.
test.each([
  ['anna@mail.example', false, 'sandbox_production'],
  ['anna@staff.ostrel.example', false, 'sandbox_staging'],
  ['anna@mail.example', true, 'sandbox_dev'],
])('%s with developer mode %p syncs with %s', async (email, devMode, key) => {
  jest.spyOn(DeviceInfoMerged, 'getUniqueID').mockReturnValue('sandbox-developer');
  await switchDevMode(devMode);
  // Must come before `loadCodePushConfigs`, which copies the stored value into the helper's state.
  await LocalStorage.setItem(CODEPUSH_LC_KEY, 'dev');
  await loadCodePushConfigs(email);
  await syncPackage();
  expect(simulatedUpdates.askedKeys.at(-1)).toBe(key);
});

// Two rows navigate on to "orders", because a route that is covered but still open must hold the
// restart too.
test.each([
  ['the cart', () => NS.navigate('cart') && NS.navigate('orders')],
  ['a modal', () => NS.navigate('private_shopping')],
  ['a form on a tab, since covered,', () => NS.navigate('register') && NS.navigate('orders')],
  ['a product page', () => NS.navigate('product_show', { prod: { id: 1 } })],
  ['a dialog', () => act(() => void openAlert('Are you sure?'))],
  ["a link's products", () => handleOpenURL({ url: 'ostrel://open/products/is_new:1' })],
  ["a push's products", () => openDeepLinkFromPush({ data: { payload: 'new:378' } })],
])('an update restarts the app, unless %s opened during the download', async (_what, open) => {
  render(<TestModalHost />);
  simulatedUpdates.statuses = ['DOWNLOADING_PACKAGE', 'UPDATE_INSTALLED'];
  expect(await syncPackage()).toEqual({ status: 'ok', code: 1, name: 'UPDATE_INSTALLED' });
  // This first run, with nothing opened, proves that the restart does happen. The second run must
  // then leave the count at one.
  expect(restarts).toHaveLength(1);

  simulatedUpdates.statuses = ['DOWNLOADING_PACKAGE', 'UPDATE_INSTALLED'];
  // Not awaited yet, so that `open` runs after the sync has begun and before its outcome is
  // handled.
  const syncing = syncPackage();
  open();
  await syncing;
  expect(restarts).toHaveLength(1);
});

test("an update does not restart the app under a provider's payment sheet", async () => {
  simulatedUpdates.statuses = ['DOWNLOADING_PACKAGE', 'UPDATE_INSTALLED'];
  // `syncPackage` is called first and its promise is then passed on as the payment, so the payment
  // begins after the sync has.
  expect(await asPayment(syncPackage())).toMatchObject({ name: 'UPDATE_INSTALLED' });
  expect(restarts).toHaveLength(0);
});

test('an update that is installed out of sight restarts the app only after the return', async () => {
  for (const status of ['background', 'active'] as const) {
    appStateControls.setStatus(status);
    // On the second pass this shows that the sync in the background restarted nothing. The one
    // restart comes from the new sync in the active state.
    expect(restarts).toHaveLength(0);
    simulatedUpdates.statuses = ['UPDATE_INSTALLED'];
    await syncPackage();
  }
  expect(restarts).toHaveLength(1);
});

test('a failure of the service is an error result', async () => {
  // The rejection is a plain string, so it appears in the name without an "Error:" prefix.
  jest.spyOn(codePush, 'sync').mockRejectedValueOnce('no route');
  expect(await syncPackage()).toEqual({ status: 'error', code: -1, name: 'Catched error: no route' });
});
