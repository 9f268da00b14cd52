import { BaseNavigationService } from './legacy';
import { type LinkOpeners, linksPort } from './ports';
import { NativeNavService } from './service/NativeNavService';
import { shortcuts } from './shortcuts';

/** The facade without its shortcuts and link openers: what the link openers themselves navigate with. */
export const NS = { ...BaseNavigationService, ...NativeNavService };

const linkOpeners: LinkOpeners = {
  openDeepLink: (...args) => linksPort.get().openDeepLink(...args),
  openDeepLinkFromPush: (...args) => linksPort.get().openDeepLinkFromPush(...args),
  openStoreLink: (...args) => linksPort.get().openStoreLink(...args),
  openCustomLink: (...args) => linksPort.get().openCustomLink(...args),
  tryOpenDeepLinkFromRawUrl: (...args) => linksPort.get().tryOpenDeepLinkFromRawUrl(...args),
  openDeepLinkFromRawUrl: (...args) => linksPort.get().openDeepLinkFromRawUrl(...args),
  getRouteFromShortPageName: (...args) => linksPort.get().getRouteFromShortPageName(...args),
  doActionFromPush: (...args) => linksPort.get().doActionFromPush(...args),
  navToNotificationsSettings: () => linksPort.get().navToNotificationsSettings(),
};

/** The one way from one screen to another. */
export const NavigationService = { ...NS, ...shortcuts, ...linkOpeners };
