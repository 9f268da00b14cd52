import { type LinkParams, prepareParamsFromDeepLink } from '@/links/grammar/read';
import { checkUrlScheme } from '@/links/grammar/schemes';
import { doActionFromPush } from '@/links/push/actions';
import { getDeepLinkInfoFromRawUrl } from '@/links/web/linkFromAddress';
import type { PatternKey } from '@/links/web/patterns';
import { NS } from '@/navigation/NavigationService';
import { isDeveloperRoute, isIn, new_screens, root_screens } from '@/navigation/routes';
import type { QueuedNavResult } from '@/navigation/types';
import { Logger } from '@/utils/logger';
import { openLinkType } from './linkTypes';
import { fromOutside } from './outsideParams';
import { openPaymentStatus } from './shortPages';
import { openStoreLink } from './systemPages';

/** Roots, overlays and top-bar widgets are registered too, but are no places to go. */
function isDestination(route: string) {
  if (isIn(root_screens, route) || route === 'bg_loader') return false;
  return isIn(new_screens, route) || isDeveloperRoute(route);
}

function openRoute(route: string, params: LinkParams) {
  if (!isDestination(route)) return false;
  if (route === 'payment_status') return openPaymentStatus(params);
  if (route === 'webview_modal' && !params.url) return false;
  return NS.navigateByNameWhenReady(route, params);
}

function read(link: string, extra?: string) {
  const [type, params] = prepareParamsFromDeepLink(link, extra);
  return [type, fromOutside(params)] as const;
}

function openByScheme(link: string, extra?: string): QueuedNavResult {
  const [key, scheme] = checkUrlScheme(link);
  const rest = scheme?.getVal(link) ?? '';
  switch (key) {
    case 'FINAL':
      return openLinkType(...read(link, extra));
    case 'UNSAFE_NAVIGATE':
      return openRoute(...read(link, extra));
    case 'ACTION':
      doActionFromPush(rest.split('/')[0] ?? '');
      return true;
    case 'STORE':
      return void openStoreLink(rest);
    case 'URL':
      return void openDeepLink(rest);
    case 'RAW_URL':
      return tryOpenDeepLinkFromRawUrl(link);
    default:
      // The shop's other hosts have no scheme of their own.
      return getDeepLinkInfoFromRawUrl(link).is_valid ? tryOpenDeepLinkFromRawUrl(link) : undefined;
  }
}

/** Opens any link; `extra` holds further segments. Never throws: a link that cannot be read opens nothing. */
export function openDeepLink(link: string, extra?: string): QueuedNavResult {
  try {
    return openByScheme(link, extra);
  } catch (error) {
    Logger.warn('The link was not opened', error);
    return undefined;
  }
}

/** False when the address is no page of the shop that the app recognises. */
export function tryOpenDeepLinkFromRawUrl(address: string, onlyKey?: false): QueuedNavResult;
export function tryOpenDeepLinkFromRawUrl(address: string, onlyKey: true): PatternKey | false;
export function tryOpenDeepLinkFromRawUrl(address: string, onlyKey = false) {
  const info = getDeepLinkInfoFromRawUrl(address);
  if (!info.is_valid) return false;
  return onlyKey ? info.key : openDeepLink(info.url);
}

export const openDeepLinkFromRawUrl = (address: string) => tryOpenDeepLinkFromRawUrl(address);
