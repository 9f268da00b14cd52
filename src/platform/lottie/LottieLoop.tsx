import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LottieLoopProps } from './types';

/** Plays an animation over and over. Import this file on demand: it loads the player. */
export function LottieLoop({ source, style }: LottieLoopProps) {
  const box = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (!box.current) return;
    // The player writes into the record that it is given.
    const player = lottie.loadAnimation({ container: box.current, animationData: structuredClone(source) });
    return () => player.destroy();
  }, [source]);

  return (
    <View style={style}>
      <div ref={box} style={{ width: '100%', height: '100%' }} />
    </View>
  );
}
