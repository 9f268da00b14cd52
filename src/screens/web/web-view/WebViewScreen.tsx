/*
 * Shows a web page under a cover that is either a placeholder or an error view with a retry. The
 * session hook owns the address, the loading state and the handlers; this component only puts them
 * together. An address outside the allowed origins draws nothing, and the session hook closes the
 * modal.
 */
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { WebView } from '@/components/brand/web/WebView';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { Absolute } from '@/ui/layout/Absolute';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { ScreenView } from '@/ui/screen/ScreenView';
import { guarded, isTrusted, pageSource } from './page';
import { useWebViewSession } from './useWebViewSession';
import { useWebViewTopBar } from './useWebViewTopBar';

/** The in-app browser, for pages of the shop and of its payment providers. */
export function WebViewScreen(screen: ScreenProps<'webview_modal'>) {
  const { routeName = 'webview_modal', showUrl = true, props: handlers } = screen;
  // `routeName` follows the spread so that its default reaches the session too.
  const { request, page, params, loading, failed, reload, webViewRef, ownHandlers } = useWebViewSession({
    ...screen,
    routeName,
  });
  useWebViewTopBar({ ...params, pageTitle: page.title, url: page.url, routeName, showUrl });

  // Stands below the hooks because they must run on each render, whatever the address.
  if (!isTrusted(request.url)) return null;
  // The order of the spreads decides who wins: the opener's handlers replace the screen's own, and
  // the guarded ones replace both while still calling the opener's. Each attempt has a new key, so
  // a retry mounts a new web view. A failed one is moved out of sight, not unmounted.
  return (
    <ScreenView full>
      <WebView
        key={request.attempt}
        source={pageSource(request.url, request.attempt)}
        webViewRef={webViewRef}
        startInLoadingState={false}
        style={failed && { top: '100%' }}
        {...ownHandlers}
        {...handlers}
        {...guarded(handlers)}
      />
      {(failed || loading) && (
        <Absolute>
          {failed ? (
            <WholeScreenError error="webview.load_iframe_error_confirm" onPressRetry={reload} />
          ) : (
            <OstrelPlaceHolder fromTemplate="webview" />
          )}
        </Absolute>
      )}
    </ScreenView>
  );
}
