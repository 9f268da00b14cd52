/*
 * Answers from the browser's geolocation and permissions. A request for permission is made by
 * asking for a position, and counts as granted when one arrives.
 */
import { noop } from 'es-toolkit';
import { listen } from '@/platform/browser/listen';
import type { Coordinates, DeviceLocation } from './types';

const FRESH_FOR = 60_000;
const PROMPT_TIMEOUT = 15_000;

const permission = async () => navigator.permissions.query({ name: 'geolocation' });

const getLatestLocation = (timeout: number) =>
  new Promise<Coordinates>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      reject,
      { timeout, maximumAge: FRESH_FOR },
    ),
  );

export const location: DeviceLocation = {
  getLatestLocation,
  // The state `prompt`, where the user has not decided yet, counts as not granted.
  checkPermission: async () => (await permission()).state === 'granted',

  // A browser asks for the permission only when a position is wanted.
  requestPermission: () =>
    getLatestLocation(PROMPT_TIMEOUT).then(
      () => true,
      () => false,
    ),

  onPermissionChange(listener) {
    // When the query fails, `noop` takes the place of the stop function and the listener hears
    // nothing.
    const listening = permission().then(
      (status) => listen(status, { change: () => listener(status.state === 'granted') }),
      () => noop,
    );
    // The caller gets its stop function at once, although the query may still be running; the real
    // stop follows when that settles.
    return () => void listening.then((stop) => stop());
  },
};
