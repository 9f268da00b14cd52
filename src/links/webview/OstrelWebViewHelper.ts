/*
 * Runs a visit to a web page inside the app, from opening to finish. `openUrl` registers listeners
 * under the helper's route and then opens and loads the page; each load goes through
 * `onNavigateSuccess`, which compares the address with the final patterns and sets the header
 * buttons. A final address offers a finish button that runs the caller's callback and resets the
 * screen. Meanwhile messages from the page can send the view to another address, and a failed load
 * offers a retry.
 */
import { noop, once } from 'es-toolkit';
import { openAlert } from '@/components/modals/modalApi';
import { ALLOWED_4_COMUNICATION_ORIGINS } from '@/config/origins';
import { _, translateDynamic } from '@/i18n/translate';
import type { WebViewButton, WebViewParams } from '@/navigation/params/web';
import type { PageError } from '@/platform/webView/types';
import { isRecord } from '@/utils/data/typeTests';
import { urlWithParams } from '@/utils/web/url';
import type { Page, PagePost, WebViewScreenRecord } from './types';
import { type ButtonPosition, WebViewNavigator } from './WebViewNavigator';

/** A regular expression, or anything else that can judge an address. */
export type AddressPattern = Pick<RegExp, 'exec'>;
/**
 * A single pattern means success. In a pair either place may be left empty.
 */
export type FinalPatterns = AddressPattern | [success?: AddressPattern, failure?: AddressPattern];
type Callback = () => void;

/** Shows a page of the shop under one screen name, and watches for the address that ends the visit. */
export class OstrelWebViewHelper {
  /** Each opening's listeners replace those of the one before. */
  readonly helper_key = 'helper';

  constructor(readonly route: string) {}

  /**
   * Without `onError`, a visit that ends in failure calls `onClose`.
   */
  openUrl(
    address: string,
    patterns?: FinalPatterns,
    onSuccess: Callback = noop,
    onClose: Callback = noop,
    onError: Callback = onClose,
  ) {
    const { route, helper_key } = this;
    const navigator = WebViewNavigator;
    const url = urlWithParams(address, { inappview: 1 });
    // Both the close button and the screen's removal announce the close.
    const closeOnce = once(() => {
      navigator.removeEventListener('message', route, helper_key);
      onClose();
    });
    const onLoaded = ({ url: src }: { url: string }) =>
      this.onNavigateSuccess({ src }, patterns, onSuccess, onClose, onError);
    // Page messages are heard only from the "open" event on, and `closeOnce` stops that again.
    const listenToPage = () =>
      navigator.addEventListener('message', (post) => this.catchIframePostMessage(post), route, helper_key);

    this.setInitialBackButton();
    // The listeners come before `open` and `navigate`, so that events fired by those calls find
    // them in place.
    navigator.addEventListener('navigate_success', onLoaded, route, helper_key);
    navigator.addEventListener('navigate_fail', (error) => this.offerRetry(url, error), route, helper_key);
    navigator.addEventListener('open', listenToPage, route, helper_key);
    navigator.addEventListener('close', closeOnce, route, helper_key);
    navigator.open(route);
    navigator.navigate(url, route);
  }

  /** An address that matches both patterns is a failure. */
  onNavigateSuccess(
    { src = '' }: Page,
    patterns: FinalPatterns = [],
    onSuccess?: Callback,
    onClose?: Callback,
    onError = onClose,
  ) {
    // With no patterns at all, every loaded page counts as an ordinary one.
    const [success, failure] = Array.isArray(patterns) ? patterns : [patterns];
    const failed = Boolean(failure?.exec(src));
    const match = failed ? null : (success?.exec(src) ?? null);
    // An ordinary page swaps the initial close button for a back button.
    if (!failed && !match) return this.setStandardBackButton();

    this.removeButton('left');
    this.addButton('right', {
      title: 'actions.finish',
      // The outcome is bound now, but the callback waits until the shopper presses the button.
      onPress: () => this.finishAction(failed ? onError : onSuccess, true),
    });
    WebViewNavigator.fireEvent(failed ? 'final_url_match_error' : 'final_url_match_success', this.route);
    // Fired for both outcomes. After a failure the match is null, so listeners need the event
    // above to tell the two apart.
    WebViewNavigator.fireEvent('final_url_match', this.route, match);
  }

  finishAction(callback?: Callback, reset = false) {
    // The callback runs before the reset, which then clears the route's listeners and closes the
    // screen. A new visit opened on this route by the callback would be closed with it.
    callback?.();
    if (reset) this.reset();
  }

  reset() {
    // Listeners go first, so that the close which follows does not also call the visit's
    // `onClose`.
    WebViewNavigator.removeEventListeners(this.route);
    this.setInitialBackButton();
    this.close();
  }

  goBack() {
    const webView = WebViewNavigator.getScreenRef(this.route)?.webViewRef();
    // With no web view or no page history, going back closes the screen.
    if (webView && this.getScreenOption('last_request')?.canGoBack) webView.goBack();
    else this.close();
  }

  catchIframePostMessage(post: PagePost) {
    const { origin, data } = post;
    // The origin must equal a listed one and is tested before the data is looked at, so a foreign
    // message is refused as "Bad origin" whatever it holds.
    if (!ALLOWED_4_COMUNICATION_ORIGINS.includes(origin))
      this.catchIframePostMessageError('Bad origin', post);
    else if (!isRecord(data)) this.catchIframePostMessageError('Empty data', post);
    else if (typeof data.url !== 'string') this.catchIframePostMessageError('Uncatchable data', post);
    else WebViewNavigator.navigate(data.url, this.route);
  }

  /** For subclasses that care about a refused message. */
  catchIframePostMessageError(_reason: 'Bad origin' | 'Empty data' | 'Uncatchable data', _post: PagePost) {}

  addButton(position: ButtonPosition, value: WebViewButton | string) {
    WebViewNavigator.button(this.route, position, 'add', value);
  }

  removeButton(position: ButtonPosition) {
    WebViewNavigator.button(this.route, position, 'remove');
  }

  setInitialBackButton() {
    // Clears a finish button left by an earlier final page.
    this.removeButton('right');
    this.addButton('left', { title: 'actions.close', iconName: 'x', onPress: () => this.close() });
  }

  setStandardBackButton() {
    this.removeButton('right');
    this.addButton('left', { title: 'actions.back', iconName: 'back', onPress: () => this.goBack() });
  }

  /**
   * The title is set through the same call as the buttons, with a text as its value.
   */
  setTitle(title: string) {
    this.addButton('title', title);
  }

  setDefaultTitle() {
    this.setTitle(translateDynamic(`nav.${this.route}`));
  }

  setNavigationParam<Key extends keyof WebViewParams>(key: Key, value: WebViewParams[Key]) {
    WebViewNavigator.setNavigationParam(this.route, key, value);
  }

  getScreenOption<Key extends keyof WebViewScreenRecord>(key: Key) {
    return WebViewNavigator.getScreen(this.route)[key];
  }

  private close() {
    WebViewNavigator.close(this.route);
  }

  private offerRetry(url: string, error: PageError) {
    const cancel = () => this.close();
    // The time makes the address new, so a cached copy is not served again. A retry loads the
    // address the visit was opened with, even if the failure came on a later page.
    const refresh = () => void WebViewNavigator.navigate(urlWithParams(url, { _t: Date.now() }), this.route);
    // A mounted screen shows the error itself. Without one, an alert offers the same two choices.
    const screen = WebViewNavigator.getScreenRef(this.route);
    if (screen) return screen.onLoadError(cancel, refresh, error);
    openAlert(_('webview.load_iframe_error_confirm'), [
      { title: 'actions.cancel', type: 'cancel', onPress: cancel },
      { title: 'actions.ok', onPress: refresh },
    ]);
  }
}

/**
 * Shared by its importers, so a new visit replaces the listeners of the last. Its route is among
 * those for which `holdsRestart` delays an update.
 */
export const webViewHelper = new OstrelWebViewHelper('webview_modal');
