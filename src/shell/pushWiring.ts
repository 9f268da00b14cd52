import { settings } from '@/config/settings';
import type { LinkCarrier } from '@/links/push/openDeepLinkFromPush';
import { pageViewPort } from '@/navigation/ports';
import { analytics } from '@/platform/analytics/analytics';
import { storeMarketing } from '@/store/ports';
import { noop } from '@/utils/callbacks';

/** Where the shell's life cycle calls on push, marketing and the rate-app prompt. */
type PushWiring = {
  /** Called with each start-up root, so it must bear repeating. */
  initFirebase(): unknown;
  listen?(): unknown;
  removeListeners?(): unknown;
  configureExponea?(): unknown;
  /** The app has returned to the foreground. */
  maybeReInit?(): unknown;
  resetRateAppTrigger?(): unknown;
  getInitialNotification?(): Promise<LinkCarrier | null | undefined>;
  /** Takes the launch notification as one that the shopper opened. */
  processNotification?(notification: LinkCarrier): unknown;
  /** The notification that was opened a moment ago, if any. */
  getLastNotification?(): LinkCarrier | null | undefined;
  getTags?(): Promise<Record<string, string>>;
  saveTag?(tags: Record<string, string>): unknown;
};

export const pushWiring: PushWiring = {
  initFirebase: () => analytics.start({ configured: !settings.usesSandbox }),
};

export function providePushPorts() {
  const logFirebaseEvent = analytics.logEvent;
  pageViewPort.provide({ logFirebaseEvent, addOnesignalTrigger: noop });
  storeMarketing.provide({
    logFirebaseEvent,
    login: noop,
    checkFavDesignerEvent: noop,
    checkCartEvent: noop,
    checkFavsEvent: noop,
    checkRateAppPopup: noop,
  });
}
