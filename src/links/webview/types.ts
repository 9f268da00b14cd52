import type { WebViewParams } from '@/navigation/params/web';
import type { PageError, PageRequest, PageState, WebViewHandle } from '@/platform/webView/types';

/** What the navigator needs of the screen that shows a page. */
export type WebViewScreenHandle = {
  /** The address of the page shown. */
  getUrl(): string;
  close(): void;
  reload(): void;
  /** Shows another address in the open screen. */
  load(url: string): void;
  setParams(params: WebViewParams): void;
  onLoadError(cancel: () => void, refresh: () => void, event: PageError): void;
  onNavigationStateChange(state: PageState): void;
  webViewRef(): WebViewHandle | null;
};

export type WebViewScreenRecord = {
  navigation_params: WebViewParams;
  ref?: WebViewScreenHandle;
  /** The failure of the running load, if it has failed. */
  error_details: PageError | null;
  last_request?: PageRequest & { canGoBack?: boolean };
};

/** Where the web view is: `src` follows it. */
export type Page = { readonly src: string | undefined };

export type PagePost = { origin: string; data: unknown };

export type WebViewEvents = {
  open: [];
  close: [];
  navigate_start: [PageState];
  navigate_success: [PageState];
  navigate_fail: [PageError];
  /** Without an argument after an abort. */
  navigate_end: [(PageState | PageError)?];
  navigate_aborted: [url: string, blocked: boolean];
  message: [PagePost];
  final_url_match_success: [];
  final_url_match_error: [];
  /** Null when it was the failure pattern that matched. */
  final_url_match: [RegExpExecArray | null];
};
