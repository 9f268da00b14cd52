/*
 * Layers a still picture, a video and the children in one view, and gives the parent a small set
 * of playback commands. The player's handle is kept in a ref that the commands read when called.
 * The playback defaults come before the caller's props and can be overridden; the player's ref and
 * layer style come after them and cannot.
 */
import { type ReactNode, type Ref, useCallback, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { VideoHandle, VideoPlayerProps } from '@/platform/video/types';
import { VideoPlayer } from '@/platform/video/VideoPlayer';
import { fill } from '@/styles/fragments';
import { Image } from '@/ui/image/Image';
import type { ImageSource } from '@/ui/image/imageSource';

export type VideoBackgroundHandle = Record<'pause' | 'play' | 'reset' | 'stop', () => void>;

export type VideoBackgroundProps = Omit<VideoPlayerProps, 'ref'> & {
  ref?: Ref<VideoBackgroundHandle>;
  /** The address of the still picture behind the video. */
  poster?: string;
  /** The still picture when there is no poster. */
  defaultSource?: ImageSource;
  /**
   * An empty text takes the video's own `resizeMode`; leaving the prop out gives `cover`.
   */
  posterResizeMode?: VideoPlayerProps['resizeMode'] | '';
  videoStyle?: StyleProp<ViewStyle>;
  videoRef?: (player: VideoHandle) => void;
  children?: ReactNode;
};

const styles = StyleSheet.create({ layer: { ...fill, pointerEvents: 'none' } });

/** A video behind its children: by default looping, silent and no disturbance to other apps. */
export function VideoBackground({
  ref,
  style,
  poster,
  defaultSource,
  posterResizeMode = 'cover',
  videoStyle,
  videoRef,
  children,
  ...props
}: VideoBackgroundProps) {
  const player = useRef<VideoHandle>(null);
  // A new `videoRef` function changes this callback, so React detaches the old one with null and
  // attaches again, which calls `videoRef` once more. Pass a stable function to be told only of a
  // new player.
  const attach = useCallback(
    (attached: VideoHandle | null) => {
      player.current = attached;
      if (attached) videoRef?.(attached);
    },
    [videoRef],
  );

  // Built once, which is enough because each command looks up the current player. Without a player
  // attached, a command does nothing.
  useImperativeHandle(ref, () => {
    const pause = () => player.current?.setPaused(true);
    const reset = () => player.current?.seek(0);
    return {
      pause,
      reset,
      play: () => player.current?.setPaused(false),
      stop() {
        pause();
        reset();
      },
    };
  }, []);

  const still = poster ? { uri: poster } : defaultSource;
  return (
    <View style={style}>
      {still ? <Image source={still} resizeMode={posterResizeMode || props.resizeMode} style={fill} /> : null}
      <VideoPlayer
        repeat
        muted
        disableFocus
        mixWithOthers="mix"
        {...props}
        ref={attach}
        style={[styles.layer, videoStyle]}
      />
      {children}
    </View>
  );
}
