/*
 * Renders the regulations as HTML and, when the address qualifies, a video player beneath them
 * that is sized to the space it gets.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { HtmlView } from '@/components/brand/markup/HtmlView';
import { EmbedVideo } from '@/components/brand/web/EmbedVideo';
import { css } from '@/styles/css';

type Props = { html?: string; video?: string };

/** A text with an optional video, which is embedded only from a secure address. */
export function SWCRegulations({ html, video }: Props) {
  // Undefined until the first layout, so the player is first rendered without a width and gets the
  // rounded one afterwards.
  const [width, setWidth] = useState<number>();
  return (
    <View style={css.custom.pad_em}>
      <HtmlView center html={html} />
      {typeof video === 'string' && /^https:\/\//i.test(video) && (
        <View
          testID="regulations-video"
          style={{ marginTop: css.custom.spacer.normal }}
          onLayout={({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width))}
        >
          <EmbedVideo url={video} vimeo={video.includes('vimeo.com')} width={width} />
        </View>
      )}
    </View>
  );
}
