import { listen } from '@/platform/browser/listen';
import type { Unsubscribe } from '@/utils/async/emitter';
import type { PageError, PageState, WebViewHandle, WebViewProps, WebViewSource } from './types';

type PageWindow = Window & typeof globalThis & { ReactNativeWebView?: { postMessage(data: string): void } };

const PAGE_RIGHTS = 'allow-scripts allow-forms allow-same-origin';
/** HTML handed over as text gets an origin of its own, so it can never reach the app. */
const HTML_RIGHTS = 'allow-scripts';
/** A frame whose page is cut off midway reports nothing at all, so a load that never ends counts as failed. */
const LOAD_TIMEOUT_MS = 30_000;
const NOT_LOADED = 'The page could not be loaded';

/**
 * Drives an iframe as a phone's web view. Pages of the app's own origin, which is the sandbox's, get scripts,
 * the message bridge and the request check; a browser lets a foreign page only be shown and post messages.
 */
export class PageFrame implements WebViewHandle {
  private readonly stops: Unsubscribe[];
  private readonly visited: string[] = [];
  private requested?: string;
  private timeout?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly frame: HTMLIFrameElement,
    private readonly props: () => WebViewProps,
    private readonly onSettled: () => void,
  ) {
    this.stops = [
      listen(frame, { load: () => this.onLoaded() }),
      listen(window, {
        message: ({ source, origin, data }) => {
          if (source !== frame.contentWindow || typeof data !== 'string') return;
          this.props().onMessage?.({ url: this.page()?.location.href ?? origin, data });
        },
      }),
    ];
  }

  dispose() {
    clearTimeout(this.timeout);
    for (const stop of this.stops) stop();
  }

  show({ uri, html }: WebViewSource) {
    this.frame.setAttribute('sandbox', html === undefined ? PAGE_RIGHTS : HTML_RIGHTS);
    if (html === undefined) return this.open(uri);
    this.begin('about:blank');
    this.frame.srcdoc = html;
  }

  goBack() {
    if (this.visited.length > 1) this.open(this.visited.splice(-2)[0]);
  }

  reload() {
    this.open(this.requested);
  }

  stopLoading() {
    clearTimeout(this.timeout);
    this.page()?.stop();
  }

  injectJavaScript(script: string) {
    const document = this.page()?.document;
    document?.head.append(Object.assign(document.createElement('script'), { text: script }));
  }

  private page() {
    return this.frame.contentDocument?.defaultView as PageWindow | null | undefined;
  }

  /** Replacing, not assigning, keeps the frame's pages out of the browser's Back button. */
  private open(url?: string) {
    if (!url || !this.allows(url)) return;
    this.begin(url);
    this.frame.contentWindow?.location.replace(url);
  }

  private allows(url: string) {
    const wanted = this.props().onShouldStartLoadWithRequest?.({ url, isTopFrame: true }) ?? true;
    return wanted && /^https?:\/\//i.test(url);
  }

  private stateOf(url: string, loading: boolean): PageState {
    return {
      url,
      loading,
      title: this.frame.contentDocument?.title ?? '',
      canGoBack: this.visited.length > 1,
    };
  }

  private begin(url: string) {
    this.requested = url;
    clearTimeout(this.timeout);
    this.timeout = setTimeout(() => this.fail({ url, description: NOT_LOADED }), LOAD_TIMEOUT_MS);
    const state = this.stateOf(url, true);
    this.props().onLoadStart?.(state);
    this.props().onNavigationStateChange?.(state);
  }

  private onLoaded() {
    const { requested } = this;
    const page = this.page();
    if (!requested || page?.location.href === 'about:blank') return;
    const failure = this.failureOf(requested, page);
    if (failure) return this.fail(failure);
    this.settle();

    const url = page?.location.href ?? requested;
    // A redirect by the server shows only now.
    const redirected = page && url !== new URL(requested).href;
    if (redirected && !this.allows(url)) return;
    this.requested = url;
    if (this.visited.at(-1) !== url) this.visited.push(url);
    if (page) this.equip(page);

    const state = this.stateOf(url, false);
    this.props().onLoad?.(state);
    this.props().onLoadEnd?.(state);
    this.props().onNavigationStateChange?.(state);
  }

  private settle() {
    clearTimeout(this.timeout);
    this.onSettled();
  }

  private fail(failure: PageError) {
    this.settle();
    this.props()[failure.statusCode ? 'onHttpError' : 'onError']?.(failure);
    this.props().onLoadEnd?.(failure);
  }

  private failureOf(url: string, page?: PageWindow | null): PageError | undefined {
    // The browser's own error page is foreign, which gives it away where a page of ours was asked for.
    if (!page && new URL(url).origin === location.origin) return { url, description: NOT_LOADED };
    const [load] = (page?.performance.getEntriesByType('navigation') ?? []) as PerformanceNavigationTiming[];
    if (!load || load.responseStatus < 400) return undefined;
    return { url, description: `HTTP ${load.responseStatus}`, statusCode: load.responseStatus };
  }

  private equip(page: PageWindow) {
    page.ReactNativeWebView = {
      postMessage: (data) => this.props().onMessage?.({ url: page.location.href, data }),
    };
    page.navigation?.addEventListener('navigate', (event) => {
      const { url, sameDocument } = event.destination;
      if (sameDocument || (url === this.requested && event.navigationType === 'replace')) return;
      if (this.allows(url)) this.begin(url);
      else event.preventDefault();
    });
    const { injectedJavaScript } = this.props();
    if (injectedJavaScript) this.injectJavaScript(injectedJavaScript);
  }
}
