import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoHandle = {
  /** Holds until the `paused` prop next changes. */
  setPaused(paused: boolean): void;
  seek(seconds: number): void;
};

export type VideoPlayerProps = {
  ref?: Ref<VideoHandle>;
  source: { uri: string };
  style?: StyleProp<ViewStyle>;
  resizeMode?: 'cover' | 'contain' | 'stretch';
  paused?: boolean;
  repeat?: boolean;
  muted?: boolean;
  controls?: boolean;
  preventsDisplaySleepDuringVideoPlayback?: boolean;
  /** Leaves the audio focus with other apps (Android). */
  disableFocus?: boolean;
  /** How the sound meets that of other apps (iOS). */
  mixWithOthers?: 'mix' | 'duck' | 'inherit';
  allowsExternalPlayback?: boolean;
  onLoadStart?(): void;
  onLoad?(video: { duration: number }): void;
  onReadyForDisplay?(): void;
  onEnd?(): void;
  onError?(error: { message: string }): void;
};

export const CONTENT_FIT = { cover: 'cover', contain: 'contain', stretch: 'fill' } as const;
