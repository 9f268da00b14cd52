/*
 * Opens a link by the scheme it begins with: as a type, a named route, an action, a store page, a
 * link wrapped in another or a shop address. A shop address is first turned into an app link and
 * then passes through openDeepLink again, so the functions here call each other. The sender
 * travels along to actions and wrapped links.
 */
import { type LinkParams, prepareParamsFromDeepLink } from '@/links/grammar/read';
import { checkUrlScheme } from '@/links/grammar/schemes';
import { doActionFromPush, type Sender } from '@/links/push/actions';
import { getDeepLinkInfoFromRawUrl } from '@/links/web/linkFromAddress';
import type { PatternKey } from '@/links/web/patterns';
import type { QueuedNavResult } from '@/navigation/types';
import { Logger } from '@/utils/log/logger';
import { openLinkType } from './linkTypes';
import { openRoute } from './openRoute';
import { openPaymentStatus } from './shortPages';
import { openStoreLink } from './systemPages';

/**
 * The payment screen must not take its order and status from the link as they stand, so this route
 * shares the opener of the "payment_status" type.
 */
function openNamedRoute(route: string, params: LinkParams) {
  return route === 'payment_status' ? openPaymentStatus(params) : openRoute(route, params);
}

function openByScheme(link: string, extra: string | undefined, sender: Sender): QueuedNavResult {
  const [key, scheme] = checkUrlScheme(link);
  const rest = scheme?.getVal(link) ?? '';
  switch (key) {
    case 'FINAL':
      return openLinkType(...prepareParamsFromDeepLink(link, extra));
    case 'UNSAFE_NAVIGATE':
      return openNamedRoute(...prepareParamsFromDeepLink(link, extra));
    case 'ACTION':
      doActionFromPush(rest.split('/')[0] ?? '', sender);
      return true;
    case 'STORE':
      return void openStoreLink(rest);
    case 'URL':
      // The inner link keeps the sender, but its result is not passed on: undefined comes back
      // even when a screen opened.
      return void openDeepLink(rest, undefined, sender);
    case 'RAW_URL':
      return tryOpenDeepLinkFromRawUrl(link);
    default:
      // The shop's other hosts have no scheme of their own.
      return getDeepLinkInfoFromRawUrl(link).is_valid ? tryOpenDeepLinkFromRawUrl(link) : undefined;
  }
}

/** Opens any link; `extra` holds further segments. Never throws: a link that cannot be read opens nothing. */
export function openDeepLink(link: string, extra?: string, sender: Sender = 'shop'): QueuedNavResult {
  try {
    return openByScheme(link, extra, sender);
  } catch (error) {
    Logger.warn('The link was not opened', error);
    return undefined;
  }
}

/** False when the address is no page of the shop that the app recognises. */
export function tryOpenDeepLinkFromRawUrl(address: string, onlyKey?: false): QueuedNavResult;
/**
 * With onlyKey the address is recognised but not opened.
 */
export function tryOpenDeepLinkFromRawUrl(address: string, onlyKey: true): PatternKey | false;
export function tryOpenDeepLinkFromRawUrl(address: string, onlyKey = false) {
  const info = getDeepLinkInfoFromRawUrl(address);
  if (!info.is_valid) return false;
  return onlyKey ? info.key : openDeepLink(info.url);
}

/**
 * Takes a single argument, so further ones from a callback cannot be mistaken for onlyKey.
 */
export const openDeepLinkFromRawUrl = (address: string) => tryOpenDeepLinkFromRawUrl(address);
