/*
 * Adapts React Native's app state and link events to the app's own shape, with unsubscribing as a
 * plain function. The launch link comes from code that also remembers reloads.
 */
import { Linking, AppState as NativeAppState } from 'react-native';
import { getLaunchUrl, setLaunchOpened } from './launch.native';
import type { AppState, AppStatus } from './types';

/**
 * Any state but these two, such as 'unknown' on iOS, counts as active.
 */
const toStatus = (state: string): AppStatus =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const appState: AppState = {
  current: () => toStatus(NativeAppState.currentState),
  subscribe(listener) {
    const subscription = NativeAppState.addEventListener('change', (state) => listener(toStatus(state)));
    return () => subscription.remove();
  },
  getLaunchUrl,
  setLaunchOpened,
  onUrl(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
