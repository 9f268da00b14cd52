import { noop } from 'es-toolkit';
import { useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { VideoPlayerProps } from './types';

/** Plays nothing. A test finds it as "video", reads its props and fires its events. */
export function VideoPlayer({ ref, ...props }: VideoPlayerProps) {
  useImperativeHandle(ref, () => ({ setPaused: noop, seek: noop }), []);
  return <View testID="video" {...props} />;
}
