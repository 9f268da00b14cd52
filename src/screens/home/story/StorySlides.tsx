/*
 * Picks a slide's layout by its element type and passes on the loading events of its video. The
 * loading flag is owned by the parent: the video reports through onLoadingChange, and the flag
 * comes back as a prop that lays a spinner over the slide.
 */
import { useEffect, useRef } from 'react';
import { defaultPoster, pictureSource } from '@/components/home/media';
import { getFullUrl } from '@/config/fullUrl';
import { css } from '@/styles/css';
import { fill } from '@/styles/fragments';
import { Image } from '@/ui/image/Image';
import { FSLoading } from '@/ui/loading/FSLoading';
import { VideoBackground, type VideoBackgroundHandle } from '@/ui/video/VideoBackground';
import { StoryInfoSection } from './StoryInfoSection';
import { StoryProductSlide } from './StoryProductSlide';
import type { Slide } from './storyRules';

type Props = {
  slide: Slide;
  /**
   * A slide may be mounted while another is showing; its video is then held.
   */
  isCurrent: boolean;
  paused: boolean;
  /** Its video is loading. */
  loading: boolean;
  /**
   * Gets true when a video starts to load, and false when it can be displayed or has failed.
   * Without that last call the spinner would stay after an error.
   */
  onLoadingChange: (loading: boolean) => void;
};

function StoryVideo({ slide, isCurrent, paused, onLoadingChange }: Props) {
  const video = useRef<VideoBackgroundHandle>(null);
  // Runs after mounting as well as at each change, so a video mounted before its turn is reset
  // too.
  useEffect(() => {
    if (!isCurrent) video.current?.reset();
  }, [isCurrent]);

  // The video plays only while its slide is current and the story isn't paused. Sound is on, so
  // two playing at once would both be heard. A slide without a poster gets the default one.
  return (
    <VideoBackground
      ref={video}
      source={{ uri: getFullUrl(slide.src) }}
      poster={getFullUrl(slide.poster || defaultPoster())}
      resizeMode="cover"
      paused={paused || !isCurrent}
      muted={false}
      disableFocus={false}
      preventsDisplaySleepDuringVideoPlayback
      style={fill}
      onLoadStart={() => onLoadingChange(true)}
      onReadyForDisplay={() => onLoadingChange(false)}
      // The poster stays, and the story goes on.
      onError={() => onLoadingChange(false)}
    />
  );
}

function StoryFullScreenSlide(props: Props) {
  const { slide, loading } = props;
  return (
    <>
      {slide.elementType === 'video' ? (
        <StoryVideo {...props} />
      ) : (
        <Image source={pictureSource(slide.src)} style={fill} />
      )}
      <StoryInfoSection slide={slide} />
      {loading && <FSLoading alpha={0.25} />}
    </>
  );
}

/**
 * The picture's box comes from the style sheet instead of filling the screen. The loading flag is
 * ignored, as there is no video here to set it.
 */
function StoryHalfScreenSlide({ slide }: Props) {
  return (
    <>
      <Image source={pictureSource(slide.src)} style={css.story.storyVariant3.imageWrapper} />
      <StoryInfoSection slide={slide} />
    </>
  );
}

export function StorySlideContent(props: Props) {
  if (props.slide.elementType === 'product') return <StoryProductSlide slide={props.slide} />;
  if (props.slide.elementType === 'image-half-screen') return <StoryHalfScreenSlide {...props} />;
  // The fallback for the remaining types: "video" gets a player, and anything else is drawn as a
  // picture.
  return <StoryFullScreenSlide {...props} />;
}
