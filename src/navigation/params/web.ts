import type { WebViewProps } from '@/platform/webView/types';

export type WebViewButton = { title?: string; iconName?: 'x' | 'back'; onPress?: () => void };

/** Null removes; absent leaves as it is. */
export type WebViewParams = {
  title?: string | null;
  leftButtonProps?: WebViewButton | null;
  rightButtonProps?: WebViewButton | null;
  hasHistory?: boolean;
};

export type WebParams = {
  /** `raw` sends the slug as it is, not as one of the named pages. */
  website_modal: { slug: string; raw?: boolean };
  webview_modal: WebViewParams & {
    url: string;
    /** The name under which the web view navigator knows this browser. */
    routeName?: string;
    /** The navigator's handlers for the web view. */
    props?: WebViewProps;
    showUrl?: boolean;
    onClose?: (event: 'close', routeName: string) => void;
  };
};
