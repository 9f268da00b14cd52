import { useCallback, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { WebViewScreenHandle } from '@/links/webview/types';
import { WebViewNavigator } from '@/links/webview/WebViewNavigator';
import { NS } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import type { WebViewParams } from '@/navigation/params/web';
import type { PageState, WebViewHandle } from '@/platform/webView/types';
import { setGlobalMe } from '@/utils/debug';
import { isTrusted, titleAfter } from './page';

type Props = ScreenProps<'webview_modal'> & { routeName: string };

/** The page's state, shared with the web view navigator for as long as the screen is open. */
export function useWebViewSession({
  componentId,
  routeName,
  url,
  onClose,
  title,
  leftButtonProps,
  rightButtonProps,
}: Props) {
  // A new attempt is a new web view.
  const [request, setRequest] = useState({ url, attempt: 1 });
  const [page, setPage] = useState({ url, title: '' });
  const [params, setParams] = useState<WebViewParams>({ title, leftButtonProps, rightButtonProps });
  const [status, setStatus] = useState({ loading: true, failed: false });
  const webView = useRef<WebViewHandle | null>(null);

  function load(address = request.url) {
    setRequest(({ attempt }) => ({ url: address, attempt: attempt + 1 }));
    setStatus({ loading: true, failed: false });
  }

  function onNavigationStateChange(state: PageState) {
    setPage((shown) => ({ url: state.url, title: titleAfter(shown.title, state, routeName) }));
  }

  const shownUrl = useEffectEvent(() => page.url);
  const loadAgain = useEffectEvent(load);
  const onPageChange = useEffectEvent(onNavigationStateChange);
  // Once the screen has given up its name, the navigator's event would close whichever page took it.
  const announceClose = useEffectEvent((hadName: boolean) =>
    onClose ? onClose('close', routeName) : hadName && WebViewNavigator.fireEvent('close', routeName),
  );

  useLayoutEffect(() => {
    const update = (change: Partial<typeof status>) => setStatus((current) => ({ ...current, ...change }));
    const isOurs = () => WebViewNavigator.getScreenRef(routeName) === handle;
    const handle: WebViewScreenHandle = {
      getUrl: () => shownUrl(),
      close() {
        // From here on the name is free for the next page, though this screen is still sliding out.
        WebViewNavigator.setScreenRef(routeName, undefined);
        NS.closeModal(componentId);
      },
      reload: () => loadAgain(),
      load: (address) => loadAgain(address),
      setParams: (changes) => setParams((current) => ({ ...current, ...changes })),
      onLoadError: () => update({ failed: true }),
      onNavigationStateChange: (state) => onPageChange(state),
      webViewRef: () => webView.current,
    };
    function leave() {
      const hadName = isOurs();
      if (hadName) WebViewNavigator.setScreenRef(routeName, undefined);
      announceClose(hadName);
    }
    if (!isTrusted(url)) {
      NS.closeModal(componentId);
      return leave;
    }

    WebViewNavigator.setScreenRef(routeName, handle);
    WebViewNavigator.addEventListener('navigate_start', () => update({ loading: true }), routeName);
    WebViewNavigator.addEventListener('navigate_end', () => update({ loading: false }), routeName);
    WebViewNavigator.addEventListener('navigate_success', () => update({ failed: false }), routeName);
    // A shop page may have opened its own screen on top of this one, which would hide the next page.
    WebViewNavigator.addEventListener('open', () => isOurs() && NS.popTo(componentId), routeName);
    setGlobalMe(handle, 'wvs');
    return leave;
  }, [componentId, routeName, url]);

  const webViewRef = useCallback((view: WebViewHandle | null) => {
    webView.current = view;
  }, []);

  /** Opened by a link, the screen has no navigator to tell it how the load went. */
  const ownHandlers = {
    onNavigationStateChange,
    onLoadEnd: () => setStatus((current) => ({ ...current, loading: false })),
    onError: () => setStatus({ loading: false, failed: true }),
    onHttpError: () => setStatus({ loading: false, failed: true }),
  };

  return { request, page, params, ...status, reload: () => load(), webViewRef, ownHandlers };
}
