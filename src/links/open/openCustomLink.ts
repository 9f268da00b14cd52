import { ALLOWED_ORIGINS } from '@/config/origins';
import { webViewHelper } from '@/links/webview/OstrelWebViewHelper';
import { NS } from '@/navigation/NavigationService';
import type { NavOptions, QueuedNavResult } from '@/navigation/types';
import { isAllowedOrigin } from '@/utils/web/origin';
import { tryOpenDeepLinkFromRawUrl } from './openDeepLink';
import { openInSystem } from './systemPages';

function openShopAddress(address: string) {
  if (/\.pdf(\?.*)?$/.test(address)) return openInSystem(address);
  // Once the tabs are up nothing is queued, so an absent result can only mean that the page has no screen.
  NS.executeWhenReady(() => {
    const opened = tryOpenDeepLinkFromRawUrl(address);
    if (opened === false || opened === undefined) webViewHelper.openUrl(address);
  });
  return true;
}

/** Opens a link inside a text by its kind. */
export function openCustomLink(kind: string, value: string, options?: NavOptions): QueuedNavResult {
  const isOurs = isAllowedOrigin(value, ALLOWED_ORIGINS);
  switch (kind) {
    case 'URL':
      return NS.navigateWhenReady('website_modal', { slug: value }, options);
    case 'RAWURL':
      return isOurs && openShopAddress(value);
    case 'EXTERNALURL':
      return isOurs ? openShopAddress(value) : openInSystem(value);
    case 'INBROWSER':
      return openInSystem(value);
    default:
      return kind === 'NONE';
  }
}
