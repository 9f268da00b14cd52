/*
 * Reads the permission and the position through `expo-location`, loaded on first use. Checks and
 * requests both pass through `announce`, which tells the listeners each answer, changed or not.
 */
import { withTimeout } from 'es-toolkit';
import { AppState } from 'react-native';
import { Emitter } from '@/utils/async/emitter';
import type { DeviceLocation } from './types';

/**
 * In milliseconds: a known position up to a minute old is good enough.
 */
const FRESH_FOR = 60_000;

const sdk = () => import('expo-location');
const events = new Emitter<{ permission: [granted: boolean] }>();

async function announce(answer: Promise<{ granted: boolean }>) {
  const { granted } = await answer;
  events.emit('permission', granted);
  return granted;
}

export const location: DeviceLocation = {
  checkPermission: async () => announce((await sdk()).getForegroundPermissionsAsync()),
  requestPermission: async () => announce((await sdk()).requestForegroundPermissionsAsync()),

  onPermissionChange(listener) {
    const stop = events.on('permission', listener);
    // The system tells nobody of a change made in its settings.
    const returns = AppState.addEventListener('change', (status) => {
      // A check that succeeds reaches the listener through the emitter, so only a failure is
      // passed on directly, as not granted.
      if (status === 'active') location.checkPermission().catch(() => listener(false));
    });
    return () => {
      stop();
      returns.remove();
    };
  },

  getLatestLocation: (timeout) =>
    withTimeout(async () => {
      // The last known position is null when none is fresh enough, and only then is a new one
      // measured. The timeout also covers loading the module, and ends the wait but not the
      // measuring.
      const { getLastKnownPositionAsync, getCurrentPositionAsync } = await sdk();
      const { coords } =
        (await getLastKnownPositionAsync({ maxAge: FRESH_FOR })) ?? (await getCurrentPositionAsync());
      return { latitude: coords.latitude, longitude: coords.longitude };
    }, timeout),
};
