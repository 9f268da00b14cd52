import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewSource = { uri?: string; html?: string; headers?: Record<string, string> };

export type PageState = { url: string; title: string; loading: boolean; canGoBack: boolean; target?: number };
export type PageRequest = {
  url: string;
  mainDocumentURL?: string;
  canGoBack?: boolean;
  isTopFrame?: boolean;
};
export type PageError = {
  url: string;
  description: string;
  code?: number;
  statusCode?: number;
  target?: number;
};
/** `url` is the address of the page that posted it. */
export type PageMessage = { url: string; data: string };

export type WebViewHandle = {
  goBack(): void;
  reload(): void;
  stopLoading(): void;
  injectJavaScript(script: string): void;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  source?: WebViewSource;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
  /** Runs in every page once it has loaded. */
  injectedJavaScript?: string;
  originWhitelist?: string[];
  startInLoadingState?: boolean;
  renderLoading?: () => ReactElement;
  /** Answering false keeps the view on its page. */
  onShouldStartLoadWithRequest?: (request: PageRequest) => boolean;
  onNavigationStateChange?: (page: PageState) => void;
  onLoadStart?: (page: PageState) => void;
  onLoad?: (page: PageState) => void;
  onLoadEnd?: (page: PageState | PageError) => void;
  onError?: (error: PageError) => void;
  onHttpError?: (error: PageError) => void;
  onMessage?: (message: PageMessage) => void;

  // Settings that only a device's web view has.
  allowsInlineMediaPlayback?: boolean;
  automaticallyAdjustContentInsets?: boolean;
  bounces?: boolean;
  decelerationRate?: number;
  javaScriptEnabled?: boolean;
  scrollEnabled?: boolean;
  sharedCookiesEnabled?: boolean;
  textZoom?: number;
};
