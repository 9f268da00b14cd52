/*
 * Samples of moving and embedded content: a GIF, web pages, a video, custom HTML and Lottie
 * animations. Addresses come from the configuration and settings, markup and animations from the
 * catalogue's data. Coloured frames mark the room that each piece takes.
 */
import { View } from 'react-native';
import { HtmlView } from '@/components/brand/markup/HtmlView';
import { EmbedVideo } from '@/components/brand/web/EmbedVideo';
import { WebView } from '@/components/brand/web/WebView';
import { config } from '@/config/config';
import { settings } from '@/config/settings';
import { DemoSection } from '@/dev/catalogue/DemoSection';
import { sampleAnimations } from '@/dev/catalogue/data/animations';
import { demoLandingHtml, demoSelectHtml } from '@/dev/catalogue/data/htmlSamples';
import { Row } from '@/dev/catalogue/parts';
import { LottieLoop } from '@/platform/lottie/LottieLoop';
import { css } from '@/styles/css';
import { frame, square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, vw } from '@/styles/units';
import { Image } from '@/ui/image/Image';

export const Gifs = () => (
  <DemoSection
    label="default"
    color={palette.grey}
    containerStyle={{ marginHorizontal: em() }}
    style={{ alignItems: 'center' }}
  >
    <Image source={{ uri: `${settings.demos.mediaUrl}/pulse.gif` }} style={[square(vw(40)), frame('red')]} />
  </DemoSection>
);

/**
 * The outer view sets the height, so the length of the page does not decide how much of the
 * catalogue it takes.
 */
export const ShopWebView = () => (
  <View style={[frame('green'), { height: css.content_fill_height }]}>
    <WebView url={config.app.base_url} />
  </View>
);

/**
 * The same component with markup in place of an address, in a fixed height of 200.
 */
export const HtmlWebView = () => (
  <View style={[frame('red'), { height: 200 }]}>
    <WebView html={demoSelectHtml} />
  </View>
);

export const Video = () => <EmbedVideo vimeo url={settings.demos.videoPageUrl} style={frame('orange')} />;

export const CustomHtml = () => <HtmlView html={demoLandingHtml} />;

/**
 * The key is the name stored in the Lottie data, so two animations with the same name would clash.
 * The border width follows the frame in the array and so replaces the frame's own.
 */
export const Animations = () => (
  <Row style={{ justifyContent: 'space-around' }}>
    {sampleAnimations.map((source) => (
      <LottieLoop
        key={source.nm}
        source={source}
        style={[square(vw(16)), frame('yellow'), { borderWidth: 2 }]}
      />
    ))}
  </Row>
);
