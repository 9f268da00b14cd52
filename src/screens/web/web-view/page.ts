import { ALLOWED_4_COMUNICATION_ORIGINS } from '@/config/origins';
import { settings } from '@/config/settings';
import { getLang } from '@/i18n/language';
import type { PageState, WebViewProps } from '@/platform/webView/types';
import { isAllowedOrigin } from '@/utils/web/origin';
import { urlWithParams } from '@/utils/web/url';
import { logWebViewMessage } from '@/utils/web/webViewMessage';

export const isTrusted = (url: unknown) => isAllowedOrigin(url, ALLOWED_4_COMUNICATION_ORIGINS);

/** Asks for the page in the app's language and without the web shop's header. */
export function pageSource(url: string, attempt: number) {
  const lang = getLang();
  return {
    uri: urlWithParams(url, { cache_control_key: attempt, sf_culture: lang, noheader: 1 }),
    headers: {
      'Accept-Language': lang,
      'X-User-Lang': lang,
      'In-App-View': 'true',
      Cookie: `${settings.languageCookie}=${lang}`,
    },
  };
}

/** A page without a title of its own reports its address as one. */
export function titleAfter(current: string, { title, url }: PageState, routeName: string) {
  if (routeName === 'payment') return '';
  const isAddress = /^https?:/i.test(title) || url.replace(/^https?:\/\/(www\.)?/i, '') === title;
  return isAddress ? current : title;
}

/** The screen's own guard, which holds whoever opened it and whatever handlers came along. */
export function guarded({ onShouldStartLoadWithRequest, onMessage }: WebViewProps = {}): WebViewProps {
  return {
    onShouldStartLoadWithRequest: (request) =>
      (onShouldStartLoadWithRequest?.(request) ?? true) && isTrusted(request.mainDocumentURL ?? request.url),
    onMessage(message) {
      if (!isTrusted(message.url)) return;
      if (onMessage) onMessage(message);
      else logWebViewMessage({ nativeEvent: message });
    },
  };
}
