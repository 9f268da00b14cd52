/*
 * Holds the simulated phone's status and passes changes and links to subscribers through signals;
 * the controls drive it from outside.
 */
import { noop } from 'es-toolkit';
import { createSignal } from '@/utils/async/emitter';
import type { AppState, AppStatus } from './types';

const changed = createSignal<[AppStatus]>();
const linked = createSignal<[string]>();
let current: AppStatus = 'active';

export const simulatedAppState: Omit<AppState, 'getLaunchUrl'> = {
  current: () => current,
  subscribe: changed.subscribe,
  onUrl: linked.subscribe,
  setLaunchOpened: noop,
};

export const appStateControls = {
  setStatus(status: AppStatus) {
    // A repeated status tells nobody. The new one is stored before the emit, so a listener that
    // calls current() already sees it.
    if (status === current) return;
    current = status;
    changed.emit(status);
  },
  deliverLink: linked.emit,
};
