import type { BottomTabOptions } from '@/platform/navigator/options';
import { createPort } from '@/utils/ports/createPort';
import type { TabName } from './routes';
import type { QueuedNavResult } from './types';

/** What decides, at the moment of navigating, whether the resale and gift-card routes open. */
export const shopperPort =
  createPort<() => { countryId: string | null | undefined; isResaleParticipant: boolean }>(
    'navigation.shopper',
  );

/** Sends a change of page to the analytics and push services. */
export const pageViewPort = createPort<{
  logFirebaseEvent(name: string, params: Record<string, unknown>): void;
  addOnesignalTrigger(key: string, value: string): void;
}>('navigation.pageView');

export type TabIconName = TabName | 'me_man' | 'me_woman';

export const shellPort = createPort<{
  /** Absent until the icons have loaded. */
  getTabIcon(name: TabIconName): BottomTabOptions | undefined;
  resetRoot(): unknown;
}>('navigation.shell');

/** The link openers, for the layers below `links/`. */
export type LinkOpeners = {
  openDeepLink(url: string, extra?: string): QueuedNavResult;
  openDeepLinkFromPush(notification: { data?: unknown; message?: unknown }): unknown;
  openStoreLink(kind?: string): unknown;
  openCustomLink(type: string, target: string, passProps?: object): QueuedNavResult;
  tryOpenDeepLinkFromRawUrl(url: string): QueuedNavResult;
  openDeepLinkFromRawUrl(url: string): QueuedNavResult;
  getRouteFromShortPageName(name: string): string | undefined;
  doActionFromPush(action: string): unknown;
  navToNotificationsSettings(): Promise<void>;
};

export const linksPort = createPort<LinkOpeners>('navigation.links');
