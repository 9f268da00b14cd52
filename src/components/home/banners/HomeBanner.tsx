/*
 * Shows a picture or video in a box of given size, which becomes a link when it has something to
 * open. The media falls back step by step, from video to alternative text or picture, and
 * remembers a failure until its source changes. Children lie inside the pressable face, and
 * controls lie outside it.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { defaultPoster, type Picture, pictureSource } from '@/components/home/media';
import { getFullUrl } from '@/config/fullUrl';
import { _ } from '@/i18n/translate';
import { useIsScreenShown } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { fill } from '@/styles/fragments';
import { imageAssets } from '@/styles/imageAssets';
import { Image } from '@/ui/image/Image';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { VideoBackground } from '@/ui/video/VideoBackground';
import type { Size } from './measures';

export type HomeBannerProps = {
  widthHeight: Size;
  uri?: Picture;
  videoSrc?: string;
  alt?: string;
  altBg?: string;
  /** Names a pressable banner. */
  label?: string;
  /** Wins over `link`. */
  onPress?: () => unknown;
  link?: string;
  rounded?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Drawn over the media, and pressed with it. */
  children?: ReactNode;
  /** Drawn over the banner, with presses of their own. */
  controls?: ReactNode;
};

const { banner } = css.home;

/**
 * Pauses while the screen is not shown. The block's picture serves as the poster, or else the
 * default one.
 */
function BannerVideo({ src, poster, onError }: { src: string; poster?: Picture; onError: () => void }) {
  const isShown = useIsScreenShown();
  return (
    <VideoBackground
      source={{ uri: getFullUrl(src) }}
      defaultSource={pictureSource(poster || defaultPoster())}
      resizeMode="cover"
      paused={!isShown}
      style={fill}
      onError={onError}
    />
  );
}

/**
 * A video is tried first. Once it fails, `alt` is shown if there is one, even when there is a
 * picture; without `alt` the picture is drawn. With no video, `alt` stands in for a picture that
 * is missing or fails to load.
 */
function Media({ uri, videoSrc, alt }: HomeBannerProps) {
  // Cleared only by mounting anew, which the `key` in `HomeBanner` brings about when the picture
  // or the video changes.
  const [failed, setFailed] = useState(false);
  const fail = () => setFailed(true);

  if (videoSrc && !failed) return <BannerVideo src={videoSrc} poster={uri} onError={fail} />;
  if (alt && (failed || !uri)) {
    return (
      <OstrelTextTranslated upper fs30>
        {alt.replaceAll('/', ' ')}
      </OstrelTextTranslated>
    );
  }
  // Without `alt` there is nothing to put in the picture's place, so no error handler is attached.
  return (
    <Image
      source={pictureSource(uri)}
      alt={alt}
      defaultSource={imageAssets.nophoto.src}
      style={banner.img}
      {...(alt ? { onError: fail } : null)}
    />
  );
}

/** One picture or video. */
export function HomeBanner(props: HomeBannerProps) {
  const { widthHeight, alt, altBg, label, link, rounded, style, children, controls } = props;
  // Stays undefined without a handler or a link, and the banner is then a plain view with no link
  // role.
  const onPress = props.onPress ?? (link ? () => NavigationService.openDeepLink(link) : undefined);
  const content = (
    <>
      <Media key={`${props.uri} ${props.videoSrc}`} {...props} />
      {children}
    </>
  );

  // `altBg` comes last and so wins over a background in `style`. The controls are siblings of the
  // pressable face, so pressing one does not open the banner too.
  return (
    <View style={[widthHeight, rounded && banner.rounded, style, altBg ? { backgroundColor: altBg } : null]}>
      {onPress ? (
        <TouchableNiceBase
          role="link"
          aria-label={label || alt || _('actions.see_all')}
          activeOpacity={1}
          style={styles.face}
          onPress={onPress}
        >
          {content}
        </TouchableNiceBase>
      ) : (
        <View style={styles.face}>{content}</View>
      )}
      {controls}
    </View>
  );
}

const styles = StyleSheet.create({ face: { ...banner.full, flex: 1 } });
