/*
 * Keeps one record for each screen name and carries traffic both ways between callers and the web
 * view. navigate checks an address, then loads it into the mounted screen or opens the shared
 * route with handlers bound to the name. Those handlers store the failure and the last request in
 * the record, announce progress under the name, and stop a load that leaves the allowed origins or
 * that the app has a screen for. A screen has to hand itself in through setScreenRef first; until
 * then calls such as reload and setNavigationParam pass without effect.
 */
import { ALLOWED_4_COMUNICATION_ORIGINS } from '@/config/origins';
import { NavigationService } from '@/navigation/NavigationService';
import type { WebViewButton, WebViewParams } from '@/navigation/params/web';
import type { PageError, PageMessage, PageState, WebViewProps } from '@/platform/webView/types';
import { isDevMode } from '@/runtime/devMode';
import { isRecord } from '@/utils/data/typeTests';
import { setGlobalMe } from '@/utils/log/debug';
import { isAllowedOrigin, originOf } from '@/utils/web/origin';
import { destructureWebViewMessage, logWebViewMessage } from '@/utils/web/webViewMessage';
import type { Page, WebViewScreenHandle, WebViewScreenRecord } from './types';
import { WebViewBus } from './WebViewBus';

const BUTTON_FIELDS = { left: 'leftButtonProps', right: 'rightButtonProps', title: 'title' } as const;

export type ButtonPosition = keyof typeof BUTTON_FIELDS;

/** Stands between whoever wants a page shown and the screen that shows it, and decides what that may load. */
class Navigator extends WebViewBus {
  /**
   * Closing a screen leaves its record here, so its stored parameters are there at the next
   * opening.
   */
  private readonly screens = new Map<string, WebViewScreenRecord>();
  /** The name last opened. */
  current?: string;

  /**
   * Replaces a record already held under the name, and with it the screen reference, the buttons
   * and the failure.
   */
  createScreen(name: string) {
    const screen: WebViewScreenRecord = { navigation_params: {}, error_details: null };
    this.screens.set(name, screen);
    return screen;
  }

  /**
   * Creates the record when the name is new, so callers never get undefined. Without an argument
   * it takes the name last opened.
   */
  getScreen(name = this.current ?? '') {
    return this.screens.get(name) ?? this.createScreen(name);
  }

  setScreenRef(name: string, ref: WebViewScreenHandle | undefined) {
    this.getScreen(name).ref = ref;
  }

  getScreenRef(name?: string) {
    return this.getScreen(name).ref;
  }

  /**
   * The getter asks the screen at each read, so src changes as the web view moves on and is
   * undefined while no screen is attached. It holds on to this record: after createScreen for the
   * same name it still reads the old one.
   */
  getIframe(name?: string): Page {
    const screen = this.getScreen(name);
    return {
      get src() {
        return screen.ref?.getUrl();
      },
    };
  }

  open(name: string) {
    this.current = name;
    // The failure and the last request belong to the previous visit. The reference and the
    // parameters stay, because buttons may be set before the screen exists.
    Object.assign(this.getScreen(name), { error_details: null, last_request: undefined });
    if (isDevMode()) setGlobalMe(this, 'scr_manager');
    this.announce('open', name);
  }

  close(name: string) {
    // Listeners hear of the close while the screen is still attached and current still names it.
    this.announce('close', name);
    this.getScreenRef(name)?.close();
    this.current = undefined;
  }

  /** Shows the address in the screen of that name, opening it if need be. A foreign address shows nowhere. */
  navigate(url: string, name: string): Page {
    // Nothing loads here, and the caller gets the page of the screen last opened instead of one
    // for this address.
    if (!this.checkAllowedUrl({ url })) return this.getIframe();
    const { ref, navigation_params } = this.getScreen(name);
    if (ref) ref.load(url);
    else {
      const props = this.handlersFor(name);
      // All names share one route, so a payment page must be able to open above an article.
      const canOpenTwice = [...this.screens.values()].some((screen) => screen.ref);
      // The stored parameters are spread last, so a key set there beforehand wins over the values
      // given here.
      NavigationService.navigate(
        'webview_modal',
        { url, routeName: name, props, showUrl: false, ...navigation_params },
        { canOpenTwice },
      );
    }
    return { src: url };
  }

  /**
   * The address of the main document decides when there is one, so a frame is judged by the page
   * around it and not by its own address.
   */
  checkAllowedUrl({ url, mainDocumentURL }: { url: string; mainDocumentURL?: string }) {
    return isAllowedOrigin(mainDocumentURL ?? url, ALLOWED_4_COMUNICATION_ORIGINS);
  }

  /**
   * Stops the load, then announces the end without a page, then the abort. With blocked true the
   * address was not allowed; with false the app has opened a screen of its own for it.
   */
  abortNavigation(name: string, url = '', blocked = false) {
    this.getScreenRef(name)?.webViewRef()?.stopLoading();
    this.announce('navigate_end', name);
    this.announce('navigate_aborted', name, url, blocked);
  }

  reload(name?: string) {
    this.getScreenRef(name)?.reload();
  }

  button(
    name: string,
    position: ButtonPosition,
    action: 'add' | 'remove' | 'delete',
    value?: WebViewButton | string,
  ) {
    const screen = this.getScreen(name);
    // Stores null for a removed button instead of dropping the key, so the update sent to the
    // screen overrides the button it has. Without a screen the stored value waits for navigate to
    // pass it on.
    screen.navigation_params = {
      ...screen.navigation_params,
      [BUTTON_FIELDS[position]]: action === 'add' ? value : null,
    };
    this.setNavigationParams(name, screen.navigation_params);
  }

  setNavigationParams(name: string, params: WebViewParams) {
    this.getScreenRef(name)?.setParams(params);
  }

  /**
   * Reaches the mounted screen only and is not stored, unlike what button sets.
   */
  setNavigationParam<Key extends keyof WebViewParams>(name: string, key: Key, value: WebViewParams[Key]) {
    this.setNavigationParams(name, { [key]: value });
  }

  tryOpenDeepLink(url: string) {
    return NavigationService.tryOpenDeepLinkFromRawUrl(url);
  }

  /** A script for a host page that shows its pages in a frame. */
  initialLoadSnippet(url: string) {
    return `setTimeout(function () {
      var frame = document.querySelector('iframe');
      frame.src = ${JSON.stringify(url)};
      window.ReactNativeWebView.postMessage(frame.src + ' after timeout');
      if (/^https?:/.test(frame.src)) checkLoading();
    }, 0);`;
  }

  private handlersFor(name: string): WebViewProps {
    const onError = (error: PageError) => {
      // Stored before the announcement, so a listener that reads the record finds the failure
      // there.
      this.getScreen(name).error_details = { ...error };
      this.announce('navigate_fail', name, error);
    };
    return {
      onError,
      onHttpError: onError,
      onLoadStart: (page) => this.onLoadStart(name, page),
      onLoad: (page) => this.onLoad(name, page),
      onLoadEnd: (page) => this.onLoadEnd(name, page),
      onMessage: (message) => this.onMessage(name, message),
      // The answer tells the web view whether to go on. An allowed request is remembered, so that
      // onLoadEnd can tell a redirect from the page asked for.
      onShouldStartLoadWithRequest: (request) => {
        const isAllowed = this.checkAllowedUrl(request);
        if (isAllowed) this.remember(name, request);
        else this.abortNavigation(name, request.mainDocumentURL ?? request.url, true);
        return isAllowed;
      },
      onNavigationStateChange: (page) => {
        if (this.checkAllowedUrl(page)) this.getScreenRef(name)?.onNavigationStateChange(page);
      },
    };
  }

  private remember(name: string, request: WebViewScreenRecord['last_request']) {
    this.getScreen(name).last_request = request;
    this.setNavigationParam(name, 'hasHistory', request?.canGoBack);
  }

  private leaveForAppScreen(name: string, url: string) {
    if (this.tryOpenDeepLink(url)) this.abortNavigation(name, url, false);
  }

  private onLoadStart(name: string, page: PageState) {
    // Must be cleared at the start of each load, or a later good load in the same view would still
    // count as failed.
    this.getScreen(name).error_details = null;
    this.announce('navigate_start', name, page);
    if (this.checkAllowedUrl(page)) this.leaveForAppScreen(name, page.url);
    else this.abortNavigation(name, page.url, true);
  }

  /** A web view reports its own error page as loaded; the screen's listeners must not take that for success. */
  private onLoad(name: string, page: PageState) {
    const failure = this.getScreen(name).error_details;
    if (failure && failure.target === page.target) this.fireEvent('navigate_success', undefined, page);
    else this.announce('navigate_success', name, page);
  }

  /** A redirect by the server first shows here. */
  private onLoadEnd(name: string, page: PageState | PageError) {
    this.announce('navigate_end', name, page);
    if (!this.checkAllowedUrl(page)) return;
    // Has to be compared before remember overwrites the last request. If /a was requested and the
    // server sent the view to /b, the two differ and the app gets a chance to open /b itself.
    const isNew = page.url !== this.getScreen(name).last_request?.url;
    this.remember(name, page);
    if (isNew) this.leaveForAppScreen(name, page.url);
  }

  private onMessage(name: string, nativeEvent: PageMessage) {
    const { is_event, msg } = destructureWebViewMessage({ nativeEvent });
    if (!is_event) return logWebViewMessage({ nativeEvent });
    // The origin comes from the address of the posting page, not from the message, so a listener
    // can judge the sender by it.
    this.announce('message', name, {
      origin: originOf(nativeEvent.url) ?? '',
      data: isRecord(msg) ? msg.info : undefined,
    });
  }
}

export const WebViewNavigator = new Navigator();
