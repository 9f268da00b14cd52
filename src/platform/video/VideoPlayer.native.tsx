/*
 * Plays a video on a device through one expo-video player and the view that shows it. Props become
 * player settings in effects, while pausing goes through one handle shared by the owner's ref, the
 * `paused` prop and the return to the foreground. Whichever of prop and handle spoke last is
 * remembered in a ref, so coming back to the app restores that wish.
 */
import { useEventListener } from 'expo';
import { type AudioMixingMode, useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef } from 'react';
import { appState } from '@/platform/appState/appState';
import { os } from '@/platform/os/os';
import { CONTENT_FIT, type VideoHandle, type VideoPlayerProps } from './types';

const IOS_MIXING = { mix: 'mixWithOthers', duck: 'duckOthers', inherit: 'auto' } as const;

/**
 * Each system heeds its own prop: iOS reads `mixWithOthers` ('duck' gives 'duckOthers') and
 * ignores `disableFocus`; elsewhere it is the other way round.
 */
function mixingMode({ disableFocus, mixWithOthers = 'inherit' }: VideoPlayerProps): AudioMixingMode {
  if (os.isIOS) return IOS_MIXING[mixWithOthers];
  return disableFocus ? 'mixWithOthers' : 'auto';
}

export function VideoPlayer(props: VideoPlayerProps) {
  const { paused = false, repeat = false, muted = false, allowsExternalPlayback = false } = props;
  const keepAwake = props.preventsDisplaySleepDuringVideoPlayback ?? false;
  const mixing = mixingMode(props);
  const player = useVideoPlayer(props.source.uri);

  const isPaused = useRef(paused);
  // A new player brings a new handle, which makes the effects below run again and apply the
  // `paused` prop to that player.
  const handle = useMemo<VideoHandle>(
    () => ({
      setPaused(pause) {
        isPaused.current = pause;
        if (pause) player.pause();
        else player.play();
      },
      seek(seconds) {
        player.currentTime = seconds;
      },
    }),
    [player],
  );
  useImperativeHandle(props.ref, () => handle, [handle]);

  // Stands before the effect that starts playback: effects run in order, so a new player is muted
  // and mixed as asked before its first `play()`.
  useEffect(() => {
    player.loop = repeat;
    player.muted = muted;
    player.audioMixingMode = mixing;
    player.keepScreenOnWhilePlaying = keepAwake;
    player.allowsExternalPlayback = allowsExternalPlayback;
  }, [player, repeat, muted, mixing, keepAwake, allowsExternalPlayback]);

  // The player begins to load as it is made, before any listener could hear of it.
  const announceLoading = useEffectEvent(() => props.onLoadStart?.());
  useEffect(() => {
    if (player.status !== 'error') announceLoading();
  }, [player]);
  useEffect(() => handle.setPaused(paused), [handle, paused]);
  // The SDK pauses a video when the app is left, and does not go on with it.
  useEffect(
    () => appState.subscribe((status) => status === 'active' && handle.setPaused(isPaused.current)),
    [handle],
  );

  useEventListener(player, 'sourceLoad', ({ duration }) => props.onLoad?.({ duration }));
  useEventListener(player, 'playToEnd', () => props.onEnd?.());
  // The event tells of every change of status; only one that carries an error is passed on.
  useEventListener(player, 'statusChange', ({ error }) => error && props.onError?.(error));

  return (
    <VideoView
      player={player}
      style={props.style}
      contentFit={CONTENT_FIT[props.resizeMode ?? 'contain']}
      nativeControls={props.controls ?? false}
      // A surface view would hide the poster behind it and ignore the transforms of a slider.
      surfaceType="textureView"
      useExoShutter={false}
      onFirstFrameRender={props.onReadyForDisplay}
    />
  );
}
