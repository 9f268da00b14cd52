/*
 * Wraps the platform's web view with the app's defaults and accepts a page as a plain `url` or
 * `html`. `pageSource` turns these into one source, and the caller's other properties override the
 * defaults one by one. By default a script adds style rules to the loaded page, and messages from
 * the page are logged.
 */
import { memo, useCallback } from 'react';
import { PlatformWebView } from '@/platform/webView/PlatformWebView';
import type { PageMessage, WebViewProps as PlatformProps, WebViewHandle } from '@/platform/webView/types';
import { FSLoading } from '@/ui/loading/FSLoading';
import { setGlobalMe } from '@/utils/log/debug';
import { logWebViewMessage } from '@/utils/web/webViewMessage';

export type WebViewProps = Omit<PlatformProps, 'ref'> & {
  url?: string;
  /** Shown in place of `url`. */
  html?: string;
  webViewRef?: (view: WebViewHandle | null) => void;
};

/**
 * `insertRule` takes a single rule per call, so each entry must hold exactly one. The second gives
 * form fields back the text selection that the first takes from the whole page.
 */
const PAGE_RULES = [
  'body { -webkit-touch-callout: none; -webkit-user-select: none; user-select: none; -webkit-text-size-adjust: none; text-size-adjust: none; }',
  'input, select, textarea { -webkit-touch-callout: default; -webkit-user-select: auto; user-select: auto; }',
  '.wrapper > .promo-text { display: none !important; }',
  'body { --offsetHeader: 0 !important; --offsetWrapper: 0 !important; }',
];

/** Makes a page of the web shop feel part of the app. */
const PAGE_SCRIPT = `(function () {
  var style = document.head.appendChild(document.createElement('style'));
  ${JSON.stringify(PAGE_RULES)}.forEach(function (rule, index) { style.sheet.insertRule(rule, index); });
})(); true;`;

/**
 * A caller who passes `injectedJavaScript` replaces the page script instead of adding to it.
 */
const DEFAULTS: PlatformProps = {
  allowsInlineMediaPlayback: true,
  automaticallyAdjustContentInsets: false,
  bounces: false,
  decelerationRate: 0.998,
  injectedJavaScript: PAGE_SCRIPT,
  javaScriptEnabled: true,
  onMessage: (nativeEvent: PageMessage) => logWebViewMessage({ nativeEvent }),
  onShouldStartLoadWithRequest: () => true,
  originWhitelist: ['https://*', 'http://*'],
  renderLoading: () => <FSLoading />,
  sharedCookiesEnabled: true,
  startInLoadingState: true,
  textZoom: 100,
};

/**
 * A document in `source` comes before `html`, and either comes before `url`. An empty string still
 * counts as a document, because only undefined is skipped. Other fields of `source` are kept.
 */
function pageSource({ url, html, source }: WebViewProps) {
  const document = source?.html ?? html;
  if (document !== undefined) return { ...source, html: document };
  return url === undefined ? source : { ...source, uri: url };
}

export const WebView = memo(function WebView({ url, html, source, webViewRef, ...props }: WebViewProps) {
  // React calls a ref again, with null and then the view, whenever the function changes. The
  // stable callback avoids that on each render, provided that `webViewRef` is stable as well.
  const handOver = useCallback(
    (view: WebViewHandle | null) => {
      webViewRef?.(view);
      setGlobalMe(view, 'iframe');
    },
    [webViewRef],
  );
  // `ref` and `source` come last, so neither the defaults nor the caller's properties can replace
  // them.
  return (
    <PlatformWebView {...DEFAULTS} {...props} ref={handOver} source={pageSource({ url, html, source })} />
  );
});
