/*
 * Checks the order of events in the Firebase service's start: when the token is sent, and when
 * set-up counts as ended.
 */
import { apiInstance } from '@/api/client/apiInstance';
import { oneSignal } from '@/platform/oneSignal/oneSignal';
import { firebase_config } from './firebaseService';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

test('the push token waits for the API client, and a refusal is dropped', async () => {
  // Holds the listeners back, so the test decides when the API client is ready.
  const on = jest.spyOn(apiInstance, 'on').mockImplementation();
  const call = jest.spyOn(apiInstance, 'callAfterInit').mockRejectedValue('api.error.offline');
  firebase_config.fcm_token = '';
  firebase_config.fcm_token = 'abc';
  expect(call).not.toHaveBeenCalled();

  // Plays the client's 'init' event to each listener that was registered.
  for (const [, onInit] of on.mock.calls) Reflect.apply(onInit, undefined, []);
  await jest.runAllTimersAsync();
  expect(call.mock.calls).toEqual([['fcmUserInfo:put', { fcm_token: 'abc', notifications_enabled: false }]]);
});

test('a provider that fails to start still reports ready', async () => {
  jest.spyOn(oneSignal, 'getDeviceState').mockRejectedValue(new Error('No SDK'));
  firebase_config.init();
  // Analytics is done within `init` itself, so only the OneSignal step still counts.
  expect(firebase_config.not_ready).toBe(1);
  await jest.runAllTimersAsync();
  expect(firebase_config.not_ready).toBe(0);
});
