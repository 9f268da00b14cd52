import { once } from 'es-toolkit';
import { type FinalPatterns, OstrelWebViewHelper } from '@/links/webview/OstrelWebViewHelper';
import { WebViewNavigator } from '@/links/webview/WebViewNavigator';
import type { Attempt } from '@/payments/attempt';

type Callback = () => void;

const CLOSE_DELAY_MS = 300;

/** The payment that opened a page last. */
let latest: Attempt | undefined;

/** Shows a pay page, and calls exactly one of the three handlers once the page has gone. */
export class PaymentWebViewHelper extends OstrelWebViewHelper {
  constructor(
    private readonly attempt: Attempt,
    route = 'payment',
  ) {
    super(route);
  }

  override openUrl(
    address: string,
    patterns: FinalPatterns = [],
    onSuccess?: Callback,
    onCancel?: Callback,
    onError = onCancel,
    closeOnMatch = false,
  ) {
    // The web view would show nothing, and the payment never end.
    if (!WebViewNavigator.checkAllowedUrl({ url: address })) return onError?.();

    const { route, helper_key } = this;
    // An earlier payment's page may lie out of sight, and this one would load there. It may have been paid on.
    if (latest) latest.isInDoubt = true;
    latest = this.attempt;
    WebViewNavigator.close(route);

    let onClose = onCancel;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const end = once((handler?: Callback) => {
      clearTimeout(timer);
      WebViewNavigator.removeEventListeners(route);
      // The page closes right after this, and the handler may open a screen of its own.
      queueMicrotask(() => handler?.());
    });
    const finishSoon = (succeeded: boolean) => {
      // The outcome is known: closing the page in the meantime does not make it a cancellation.
      onClose = succeeded ? onSuccess : onError;
      timer ??= setTimeout(() => this.finishAction(() => end(onClose), true), CLOSE_DELAY_MS);
    };
    const stopAtFinalAddress = ({ url }: { url: string }) => {
      const [success, failure] = Array.isArray(patterns) ? patterns : [patterns];
      const failed = Boolean(failure?.exec(url));
      if (!failed && !success?.exec(url)) return;
      WebViewNavigator.removeEventListener('navigate_aborted', route, helper_key);
      WebViewNavigator.abortNavigation(route, url);
      finishSoon(!failed);
    };

    WebViewNavigator.addEventListener(
      'navigate_aborted',
      () => WebViewNavigator.close(route),
      route,
      helper_key,
    );
    if (closeOnMatch) {
      WebViewNavigator.addEventListener('navigate_start', stopAtFinalAddress, route, helper_key);
      WebViewNavigator.addEventListener(
        'final_url_match',
        (match) => finishSoon(match !== null),
        route,
        helper_key,
      );
    }
    super.openUrl(
      address,
      patterns,
      () => end(onSuccess),
      () => end(onClose),
      () => end(onError),
    );
  }
}
