/*
 * Builds an opener that logs each address in one shared array before acting on it. An address of
 * the app's own scheme goes back in as a link, the rest to the callback.
 */
import { noop } from 'es-toolkit';
import { appStateControls } from '@/platform/appState/simulated';
import type { Opener } from './types';

export const openedUrls: string[] = [];

export function createSimulatedOpener(leaveApp: (url: string) => void): Opener {
  async function open(url: string) {
    openedUrls.push(url);
    if (url.startsWith('ostrel://')) appStateControls.deliverLink(url);
    else leaveApp(url);
  }
  return {
    start: noop,
    // Asks only for a scheme: "tel:1" passes, "/cart" does not.
    canOpen: async (url) => /^[a-z][a-z\d+.-]*:/i.test(url),
    open,
    openInAppBrowser: open,
    openAppSettings: () => open('app-settings:'),
    openNotificationSettings: () => open('app-settings:notifications'),
  };
}
