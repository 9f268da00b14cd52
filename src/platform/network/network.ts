import { listen } from '@/platform/browser/listen';
import { createSignal } from '@/utils/async/emitter';
import type { Network } from './types';

const FLIGHT_MODE = 'ostrel-flight-mode';
const switched = createSignal();

const isConnected = () => navigator.onLine && sessionStorage.getItem(FLIGHT_MODE) === null;

export const network: Network = {
  isConnected: async () => isConnected(),
  subscribe(listener) {
    const report = () => listener(isConnected());
    const stops = [listen(window, { online: report, offline: report }), switched.subscribe(report)];
    return () => {
      for (const stop of stops) stop();
    };
  },
};

export const networkControls = {
  /** Outlasts a reload, and unlike the browser's own switch leaves the app's code reachable, as on a phone. */
  setConnected(connected: boolean) {
    if (connected) sessionStorage.removeItem(FLIGHT_MODE);
    else sessionStorage.setItem(FLIGHT_MODE, 'on');
    switched.emit();
  },
};
