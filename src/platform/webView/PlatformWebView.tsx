/*
 * Shows a page in the browser by handing an iframe to a `PageFrame`, which lives as long as the
 * component and does the loading.
 */
import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useLatest } from '@/utils/react/hooks';
import { PageFrame } from './PageFrame';
import type { WebViewHandle, WebViewProps } from './types';

const FRAME_STYLE = { flex: 1, width: '100%', border: 0 };

/** A frame cannot send request headers; the shop's pages also take the language from their address. */
export function PlatformWebView({ ref, ...props }: WebViewProps) {
  const iframe = useRef<HTMLIFrameElement>(null);
  const frame = useRef<PageFrame>(null);
  // The driver is made once but must call the handlers of the newest render, so it reads the props
  // through this.
  const latest = useLatest(props);
  const [firstLoad, setFirstLoad] = useState(true);
  const { uri, html } = props.source ?? {};

  // A layout effect, declared before the handle, so that the driver exists when the ref is filled
  // and when the later effect calls `show`.
  useLayoutEffect(() => {
    if (!iframe.current) return;
    const driver = new PageFrame(
      iframe.current,
      () => latest.current,
      () => setFirstLoad(false),
    );
    frame.current = driver;
    return () => driver.dispose();
  }, []);

  useImperativeHandle(ref, () => frame.current as WebViewHandle, []);

  // Depends on the two values, not on `source`, so an equal source in a new object does not load
  // the page again.
  useEffect(() => frame.current?.show({ uri, html }), [uri, html]);

  return (
    <View style={[{ flex: 1, overflow: 'hidden' }, props.style]}>
      <iframe ref={iframe} title={props['aria-label'] ?? 'Web page'} style={FRAME_STYLE} />
      {firstLoad && props.startInLoadingState && props.renderLoading?.()}
    </View>
  );
}
