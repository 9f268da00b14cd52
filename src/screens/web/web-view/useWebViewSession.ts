import { useCallback, useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { WebViewNavigator } from '@/links/webview/WebViewNavigator';
import { NS } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import type { WebViewHandle } from '@/platform/webView/types';
import { joinNavigator } from './joinNavigator';
import { isTrusted } from './page';
import { newSession, sessionChanges } from './session';

type Props = ScreenProps<'webview_modal'> & { routeName: string };

/** The page's state, shared with the web view navigator for as long as the screen is open. */
export function useWebViewSession(props: Props) {
  const { componentId, routeName, url, onClose, title, leftButtonProps, rightButtonProps } = props;
  const [session, setSession] = useState(() => newSession(url, { title, leftButtonProps, rightButtonProps }));
  const changes = useMemo(() => sessionChanges(setSession, routeName), [routeName]);
  const webView = useRef<WebViewHandle | null>(null);
  const webViewRef = useCallback((view: WebViewHandle | null) => {
    webView.current = view;
  }, []);

  const shownUrl = useEffectEvent(() => session.page.url);
  const announceClose = useEffectEvent((hadName: boolean) => {
    if (onClose) onClose('close', routeName);
    // Once the screen has given up its name, the navigator's event would close whichever page took it.
    else if (hadName) WebViewNavigator.fireEvent('close', routeName);
  });

  useLayoutEffect(() => {
    if (!isTrusted(url)) {
      NS.closeModal(componentId);
      return () => announceClose(false);
    }
    const screen = { componentId, routeName, getUrl: () => shownUrl(), webViewRef: () => webView.current };
    const leave = joinNavigator(screen, changes);
    return () => announceClose(leave());
  }, [componentId, routeName, url, changes]);

  const { reload, setStatus, onNavigationStateChange } = changes;
  const onError = () => setStatus({ loading: false, failed: true });
  /** Opened by a link, the screen has no navigator to tell it how the load went. */
  const ownHandlers = {
    onNavigationStateChange,
    onLoadEnd: () => setStatus({ loading: false }),
    onError,
    onHttpError: onError,
  };

  return { ...session, reload, webViewRef, ownHandlers };
}
