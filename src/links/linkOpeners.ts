import type { LinkOpeners } from '@/navigation/ports';
import { openCustomLink } from './open/openCustomLink';
import { openDeepLink, openDeepLinkFromRawUrl } from './open/openDeepLink';
import { getRouteFromShortPageName } from './open/shortPages';
import { navToNotificationsSettings, openStoreLink } from './open/systemPages';
import { doActionFromPush } from './push/actions';
import { openDeepLinkFromPush } from './push/openDeepLinkFromPush';

/** What the navigation facade's `linksPort` is given. */
export const linkOpeners: LinkOpeners = {
  openDeepLink,
  openDeepLinkFromPush,
  openStoreLink,
  openCustomLink,
  tryOpenDeepLinkFromRawUrl: openDeepLinkFromRawUrl,
  openDeepLinkFromRawUrl,
  getRouteFromShortPageName,
  doActionFromPush,
  navToNotificationsSettings,
};
