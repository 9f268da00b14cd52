/*
 * Plays a video in the browser through a plain video element. The `paused` prop and the owner's
 * handle both go through `setPaused`, which copes with a browser that refuses to start with sound.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { CONTENT_FIT, type VideoPlayerProps } from './types';

async function setPaused(video: HTMLVideoElement | null, paused: boolean) {
  if (!video || paused) return video?.pause();
  try {
    await video.play();
  } catch (error) {
    // Before the first gesture a browser plays only without sound. Load failures reach `onError`.
    if (!(error instanceof DOMException) || error.name !== 'NotAllowedError' || video.muted) return;
    // The second try finds the element muted, so another refusal ends at the check above instead
    // of repeating for ever.
    video.muted = true;
    await setPaused(video, false);
  }
}

export function VideoPlayer({
  ref,
  source: { uri },
  paused = false,
  resizeMode = 'contain',
  ...props
}: VideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null);

  useImperativeHandle(
    ref,
    () => ({
      // The element is looked up at each call, so the handle can stay the same for the component's
      // whole life.
      setPaused: (pause) => setPaused(video.current, pause),
      seek(seconds) {
        if (video.current) video.current.currentTime = seconds;
      },
    }),
    [],
  );

  // A new address needs a new start even where `paused` stayed the same. This also puts the prop
  // back in force over an earlier call of the handle.
  useEffect(() => {
    if (uri) setPaused(video.current, paused);
  }, [uri, paused]);

  return (
    <View style={props.style}>
      <video
        ref={video}
        src={uri || undefined}
        style={{ width: '100%', height: '100%', objectFit: CONTENT_FIT[resizeMode] }}
        playsInline
        preload="auto"
        loop={props.repeat}
        muted={props.muted}
        controls={props.controls}
        disableRemotePlayback={!props.allowsExternalPlayback}
        onLoadStart={() => props.onLoadStart?.()}
        onLoadedMetadata={({ currentTarget }) => props.onLoad?.({ duration: currentTarget.duration })}
        onLoadedData={() => props.onReadyForDisplay?.()}
        onEnded={() => props.onEnd?.()}
        onError={({ currentTarget }) => props.onError?.({ message: currentTarget.error?.message ?? '' })}
      />
    </View>
  );
}
