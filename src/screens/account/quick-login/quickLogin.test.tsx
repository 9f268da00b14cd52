/*
 * Tests the biometric login against the sandbox and a simulated sensor: the prompt, the remembered
 * password, the switch, and what a form login does to them. Each test starts with a working FaceID
 * sensor, a prompt that recognises the shopper and the member's login in the keychain, then
 * changes the part it is about. The sensor and the prompt log are shared objects, so the setup
 * before each test is what keeps one from leaking into the next.
 */
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { createTestStore, renderWithStore, storeWrapper } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { prompts } from '@/platform/biometrics/biometrics.fake';
import { simulatedBiometrics } from '@/platform/biometrics/simulated';
import { LOCKED_OUT } from '@/platform/biometrics/types';
import { rememberFormLogin } from '@/screens/account/login/rememberFormLogin';
import { useQuickLogin } from '@/screens/account/login/useQuickLogin';
import { preferencesActions } from '@/store/main/preferencesActions';
import { userActions } from '@/store/user/actions';
import { forgetLogin, isRememberedAccount, rememberedLogin, rememberLogin } from '@/store/user/keychain';
import { QuickLoginSwitch } from './QuickLoginSwitch';
import { unlockLogin } from './unlockLogin';

setUpSandbox();
const { email, password } = sampleAccounts.member;
const { useBiometricalLogin: setQuickLogin } = preferencesActions;

beforeEach(async () => {
  simulatedBiometrics.sensor = { available: true, biometryType: 'FaceID' };
  Object.assign(prompts, { shown: [], recognises: true });
  await rememberLogin(email, password);
});

// Neither sensor tells its type. With LOCKED_OUT the stored 'TouchID' names the prompt; with -7
// the type stays undefined and unlockLogin returns before it prompts, so the list is empty.
test.each([
  [
    'a locked sensor, named as before',
    { available: false, errorCode: LOCKED_OUT },
    ['Log in with fingerprint'],
  ],
  ['a sensor with another fault', { available: false, errorCode: -7 }, []],
])('the prompts for %s', async (_case, sensor, shown) => {
  simulatedBiometrics.sensor = sensor;
  await unlockLogin('TouchID');
  expect(prompts.shown).toEqual(shown);
});

test('the password is given only after a passed prompt, and none is shown without an entry', async () => {
  expect(await unlockLogin(null)).toMatchObject({ login: email, password });
  // The entry is still there, so the undefined that follows comes from the failed prompt alone.
  prompts.recognises = false;
  expect(await unlockLogin(null)).toBeUndefined();
  await forgetLogin();
  expect(await unlockLogin(null)).toBeUndefined();
  // Three calls but two prompts: the last call found no entry and stopped before asking.
  expect(prompts.shown).toHaveLength(2);
});

test('a password that was changed elsewhere is reported, and frees the form', async () => {
  await apiInstance.init();
  // Replaces the entry from the setup. With the preference on, the hook then tries this password
  // on mount, without a call from the test.
  await rememberLogin(email, 'an old password');
  const store = createTestStore();
  store.dispatch(setQuickLogin(true));
  const { result } = renderHook(useQuickLogin, { wrapper: storeWrapper(store) });

  await waitFor(() => expect(result.current.error).toMatch(/^Login with Face ID failed: .*incorrect/));
  expect(result.current.logging).toBe(false);
});

test('quick login works when it was switched off and on again, and cannot be switched on without a sensor', async () => {
  const { store } = renderWithStore(<QuickLoginSwitch />);
  const control = await screen.findByLabelText('Log in with Face ID');
  const flip = () => act(async () => fireEvent(control, 'valueChange'));
  // The second true is the point of the loop: it needs the remembered login to have outlived the
  // switching off.
  for (const isOn of [true, false, true, false]) {
    await flip();
    await waitFor(() => expect(store.getState().main.preferences.biometrical_login).toBe(isOn));
  }
  expect(await rememberedLogin()).toMatchObject({ login: email });

  // The loop ends with the preference off, so this flip tries to switch it on and meets a sensor
  // that is no longer available.
  simulatedBiometrics.sensor = { available: false };
  await flip();
  await waitFor(() => expect(screen.queryByLabelText('Log in with Face ID')).toBeNull());
  expect(store.getState().main.preferences.biometrical_login).toBe(false);
});

// The columns after the name are the login typed, whether a password is held beforehand, and
// whether quick login stays on. The upper-case address must still count as the owner's.
test.each([
  ['its owner', email.toUpperCase(), true, true],
  ['its owner, with no password held', email, false, true],
  ['somebody else', sampleAccounts.customer.email, true, false],
  ['somebody else, with no password held', sampleAccounts.customer.email, false, false],
])('quick login after a form login by %s', async (_who, login, isHeld, staysOn) => {
  await apiInstance.init();
  if (!isHeld) await forgetLogin();
  const { dispatch, getState } = createTestStore({ user: { authenticated: true, email_address: email } });
  dispatch(setQuickLogin(true));
  await dispatch(userActions.logOut(true));
  // Expected even where no password is held, so the account is remembered apart from its password.
  await waitFor(async () => expect(await isRememberedAccount(email)).toBe(true));

  await dispatch(rememberFormLogin(login, password));
  expect(getState().main.preferences.biometrical_login).toBe(staysOn);
  await dispatch(userActions.logOut(true));
  // Where quick login stayed on, the entry holds the login as it was typed, upper case included;
  // for somebody else nothing may be left.
  await waitFor(async () => expect((await rememberedLogin())?.login).toBe(staysOn ? login : undefined));
});
