/*
 * Sends events to Firebase, which is loaded only on a configured start. The shared promise holds
 * the sender: events logged while it loads wait for it, and those logged before the start are
 * dropped.
 */
import { noop } from 'es-toolkit';
import { Logger } from '@/utils/log/logger';
import type { Analytics } from './types';

let send: Promise<Analytics['logEvent']> | undefined;

async function startFirebase(): Promise<Analytics['logEvent']> {
  const [{ getAnalytics, logEvent }, { getCrashlytics }] = await Promise.all([
    import('@react-native-firebase/analytics'),
    import('@react-native-firebase/crashlytics'),
  ]);
  // Creating the instance is what makes Crashlytics catch uncaught errors.
  getCrashlytics();
  return (name, params) => logEvent(getAnalytics(), name, params);
}

export const analytics: Analytics = {
  start({ configured }) {
    // A second start changes nothing, even after a failed one, because the rejected promise stays
    // in place.
    if (!configured || send) return;
    send = startFirebase();
    send.catch((error) => Logger.error('Firebase did not start', error));
  },
  crash: () =>
    void send
      ?.then(() => import('@react-native-firebase/crashlytics'))
      .then(({ crash, getCrashlytics }) => crash(getCrashlytics())),
  // The failed start has been logged once already, so each event's share of it is swallowed.
  logEvent: (name, params) => void send?.then((log) => log(name, params)).catch(noop),
};
