/*
 * Shows a page in the device's own web view. It translates between the app's types and those of
 * react-native-webview: sources on the way in, events on the way out.
 */
import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebViewProps, WebViewSource } from './types';

/**
 * A missing handler stays undefined, so the view is not given an empty one.
 */
const unwrap = <Event,>(handler?: (event: Event) => void) =>
  handler && (({ nativeEvent }: { nativeEvent: Event }) => handler(nativeEvent));

/**
 * Text wins over an address, even when it is empty; with neither, the view gets no source.
 */
function toNativeSource({ html, uri, headers }: WebViewSource = {}) {
  if (html !== undefined) return { html };
  return uri === undefined ? undefined : { uri, headers };
}

export function PlatformWebView({ ref, source, ...props }: WebViewProps) {
  const view = useRef<WebView>(null);

  useImperativeHandle(
    ref,
    () => ({
      goBack: () => view.current?.goBack(),
      reload: () => view.current?.reload(),
      stopLoading: () => view.current?.stopLoading(),
      injectJavaScript: (script) => view.current?.injectJavaScript(script),
    }),
    [],
  );

  // The spread comes first so that the unwrapped handlers replace the bare ones. The request and
  // navigation handlers pass as they are, since the library calls them without an event around the
  // data.
  return (
    <WebView
      {...props}
      ref={view}
      // Android would load a link that asks for a new window into one that is never shown.
      setSupportMultipleWindows={false}
      source={toNativeSource(source)}
      onLoadStart={unwrap(props.onLoadStart)}
      onLoad={unwrap(props.onLoad)}
      onLoadEnd={unwrap(props.onLoadEnd)}
      onError={unwrap(props.onError)}
      onHttpError={unwrap(props.onHttpError)}
      onMessage={unwrap(props.onMessage)}
    />
  );
}
