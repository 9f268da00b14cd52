/*
 * Answers the app's start-up calls: it issues a token, remembers the reported versions for the
 * device and returns them with its country and account.
 */
import { accounts } from '@sandbox/core/accounts';
import { defineArea } from '@sandbox/core/area';
import { type Device, deviceState } from '@sandbox/core/device';

/**
 * Both versions are empty until authHello or authToken reports them.
 */
const versions = deviceState(() => ({ version: '', os_version: '' }));

/**
 * Country and user are read at the time of the call, so a later login shows up here. Either may be
 * null.
 */
const tokenInfo = (device: Device) => ({
  ...versions(device),
  country_id: device.countryId ?? null,
  sf_guard_user_id: accounts(device).current?.id ?? null,
});

export const handshake = defineArea({
  routes: {
    'pingPong:get': () => ({ ping: 'pong' }),

    'authHello:post': ({ device, input }) => {
      versions(device).version = input.record('app').text('version');
      versions(device).os_version = input.record('device').text('version');
      return { auth_token: device.issueToken() };
    },

    'authToken:get': ({ device }) => tokenInfo(device),

    'authToken:post': ({ device, input }) => {
      versions(device).version = input.text('app_version');
      versions(device).os_version = input.text('device_version');
      return tokenInfo(device);
    },

    'reportAppError:post': () => ({ saved: true }),

    'tempSaveOrderDebugInfo:post': () => ({ saved: true }),
  },
});
