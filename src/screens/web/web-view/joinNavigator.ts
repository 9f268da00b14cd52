import type { WebViewScreenHandle } from '@/links/webview/types';
import { WebViewNavigator } from '@/links/webview/WebViewNavigator';
import { NS } from '@/navigation/NavigationService';
import { navigator } from '@/platform/navigator/navigator';
import { setGlobalMe } from '@/utils/log/debug';
import type { SessionChanges } from './session';

type Screen = Pick<WebViewScreenHandle, 'getUrl' | 'webViewRef'> & { componentId: string; routeName: string };

/** Lets the web view navigator drive the screen under its route name. `leave` tells whether it still had that name. */
export function joinNavigator(
  { componentId, routeName, ...readers }: Screen,
  { setStatus, ...commands }: SessionChanges,
) {
  const hasName = () => WebViewNavigator.getScreenRef(routeName) === handle;
  const freeName = () => WebViewNavigator.setScreenRef(routeName, undefined);
  const handle: WebViewScreenHandle = {
    ...readers,
    ...commands,
    onLoadError: () => setStatus({ failed: true }),
    close() {
      // From here on the name is the next page's, though this screen is still sliding out.
      freeName();
      NS.closeModal(componentId);
    },
  };

  WebViewNavigator.setScreenRef(routeName, handle);
  WebViewNavigator.addEventListener('navigate_start', () => setStatus({ loading: true }), routeName);
  WebViewNavigator.addEventListener('navigate_end', () => setStatus({ loading: false }), routeName);
  WebViewNavigator.addEventListener('navigate_success', () => setStatus({ failed: false }), routeName);
  // A shop page may have opened its own screen on top of this one, which would hide the next page.
  function comeToFront() {
    if (!hasName()) return;
    void NS.popTo(componentId);
    // Another modal lies above, so the next page gets a screen of its own.
    if (!navigator.isShown(componentId)) handle.close();
  }
  WebViewNavigator.addEventListener('open', comeToFront, routeName);
  setGlobalMe(handle, 'wvs');

  return function leave() {
    const hadName = hasName();
    if (hadName) freeName();
    return hadName;
  };
}
