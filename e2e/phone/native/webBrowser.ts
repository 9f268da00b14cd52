import { sandboxSeenFrom } from '../host/network';
import type { Host } from '../host/types';

/** Whether an address that is opened for any app to take goes to the shop's own, which has it in its manifest. */
export const isTakenByApp = ({ platform }: Pick<Host, 'platform'>, url: string) =>
  url.startsWith('ostrel:') || (platform === 'android' && url.startsWith(sandboxSeenFrom(platform)));

/** The system's browser, over the app. Android can be told which one to take. */
export function webBrowser({ platform, clock, emit }: Host) {
  const opened: string[] = [];
  const ExpoWebBrowser = {
    ...(platform === 'android' && {
      getCustomTabsSupportingBrowsersAsync: async () => ({ preferredBrowserPackage: 'example.browser' }),
    }),
    async openBrowserAsync(url: string, { browserPackage }: { browserPackage?: string }) {
      if (!browserPackage && isTakenByApp({ platform }, url)) clock.after(0, () => emit('url', { url }));
      else opened.push(url);
      return { type: 'opened' };
    },
  };
  return { opened, expoModules: { ExpoWebBrowser } };
}
