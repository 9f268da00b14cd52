/*
 * Checks that the opener's `onClose` is called a single time, whether the navigator closes the
 * page first or the screen is simply unmounted.
 */
import { startNavigation } from '@test/navigation';
import { renderHook } from '@testing-library/react-native';
import { getFullUrl } from '@/config/fullUrl';
import { WebViewNavigator } from '@/links/webview/WebViewNavigator';
import { useWebViewSession } from './useWebViewSession';

test.each([true, false])(
  '`onClose` runs once when the screen goes (closed by its handle: %s)',
  async (byHandle) => {
    await startNavigation();
    const onClose = jest.fn();
    const { unmount } = renderHook(() =>
      useWebViewSession({
        componentId: 'page',
        componentName: 'webview_modal',
        routeName: 'article',
        url: getFullUrl('/blog'),
        onClose,
      }),
    );
    // Closing by name comes before the unmount, so a second announcement from either step would
    // show up in the calls.
    if (byHandle) WebViewNavigator.close('article');
    unmount();
    // Comparing the whole list of calls checks the count and the arguments at once.
    expect(onClose.mock.calls).toEqual([['close', 'article']]);
  },
);
