import { noop } from 'es-toolkit';
import { useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from './types';

/** Loads nothing: a test finds it by the id "web-view" and fires its handlers. */
export function PlatformWebView({ ref, ...props }: WebViewProps) {
  useImperativeHandle(
    ref,
    () => ({ goBack: noop, reload: noop, stopLoading: noop, injectJavaScript: noop }),
    [],
  );
  return <View testID="web-view" {...props} />;
}
