/*
 * Keeps the connection state in a variable that starts as connected; setConnected changes it and
 * then tells the subscribers.
 */
import { createSignal } from '@/utils/async/emitter';
import type { Network } from './types';

const changed = createSignal<[boolean]>();
let current = true;

export const network: Network = { isConnected: async () => current, subscribe: changed.subscribe };

export const networkControls = {
  setConnected(connected: boolean) {
    current = connected;
    changed.emit(connected);
  },
};
