/*
 * Sizes a box from the given or the full padded width and loads the player page in it through
 * `WebView`.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { css } from '@/styles/css';
import { getFullWidthWithPad } from '@/styles/units';
import { WebView } from './WebView';

type Props = { url: string; vimeo?: boolean; width?: number; style?: StyleProp<ViewStyle> };

/** A player page at a fixed ratio, whose links lead nowhere. */
export function EmbedVideo({ url, vimeo, width = getFullWidthWithPad(css.view.padding), style }: Props) {
  // The height is 9/16 of the width for `vimeo` and 3/4 otherwise: a width of 320 gives 180 or
  // 240.
  const size = { width: Math.round(width), height: Math.round(width * (vimeo ? 0.5625 : 0.75)) };
  return (
    <View style={[size, style]}>
      <WebView url={url} onShouldStartLoadWithRequest={(request) => request.url.startsWith(url)} />
    </View>
  );
}
