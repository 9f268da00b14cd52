import { PURE_OSTREL_ORIGINS } from '@/config/origins';
import { noteArrival, noteOpened } from '@/links/arrival';
import { NS } from '@/navigation/NavigationService';
import { opener } from '@/platform/opener/opener';
import { os } from '@/platform/os/os';
import { Logger } from '@/utils/log/logger';
import { isAllowedOrigin } from '@/utils/web/origin';
import { parseUriQuery, urlWithParams } from '@/utils/web/url';
import { openCustomLink } from './openCustomLink';
import { openDeepLink } from './openDeepLink';

const APP_SOURCE = 'ostrel-app';

/** A full web page goes to a browser; one made for the app's web view stays in the app. */
async function openAsWebPage(address: string) {
  // The browser has handed the address back; opening it again would loop.
  if (parseUriQuery(address.split('#')[0] ?? '').utm_source === APP_SOURCE) return;

  const probe = await fetch(urlWithParams(address, { noheader: 1, inappview: 1 }));
  const isFullPage = /<(header|footer)/.test(await probe.text());
  const target = urlWithParams(address, { utm_source: APP_SOURCE });
  if (isFullPage && os.isAndroid) await opener.openInAppBrowser(target);
  else openCustomLink(isFullPage ? 'INBROWSER' : 'RAWURL', target);
}

function openIncoming(url: string) {
  const opened = openDeepLink(url, undefined, 'anyone');
  if (opened !== true && opened !== 0 && isAllowedOrigin(url, PURE_OSTREL_ORIGINS))
    openAsWebPage(url).catch(Logger.warn);
  else noteOpened(() => handleOpenURL({ url }));
}

/** The entry for the launch link and every link that arrives later. It waits for the tabs. */
export function handleOpenURL({ url }: { url: string; initial?: boolean }) {
  noteArrival(url);
  NS.executeWhenReady(openIncoming, url);
}
