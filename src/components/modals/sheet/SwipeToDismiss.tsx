import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, type ViewStyle } from 'react-native';
import { useNativeDriver } from '@/platform/os/nativeDriver';
import { os } from '@/platform/os/os';
import { setGlobalMe } from '@/utils/log/debug';
import { useLatest } from '@/utils/react/hooks';
import { isSwipedOut, type SwipeLimits } from './swipe';

const OUT_DURATION = 100;
const BACK_DURATION = 200;

/** Left alone, a browser takes a drag for a scroll of the page or a selection of text. */
const draggable = (os.isBrowser ? { touchAction: 'none', userSelect: 'none' } : {}) as ViewStyle;

type Props = SwipeLimits & { isVisible: boolean; onSwipeComplete: () => void; children: ReactNode };

/** Lets its content be dragged down and away. Touchables and lists inside keep their own touches. */
export function SwipeToDismiss(props: Props) {
  const [offset] = useState(() => new Animated.Value(0));
  const [swipes, setSwipes] = useState(0);
  const height = useRef(0);
  const latest = useLatest(props);

  const [{ panHandlers }] = useState(() => {
    let base = 0;
    const slideTo = (toValue: number, duration: number) =>
      Animated.timing(offset, { toValue, duration, useNativeDriver });
    const slideBack = () => slideTo(0, BACK_DURATION).start();

    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onShouldBlockNativeResponder: () => false,
      onPanResponderGrant: () =>
        offset.stopAnimation((value) => {
          base = value;
        }),
      onPanResponderMove: (_event, { dy }) => offset.setValue(Math.max(0, base + dy)),
      onPanResponderTerminate: slideBack,
      onPanResponderRelease: (_event, { dy, vy }) => {
        const release = { offset: base + dy, height: height.current, velocity: vy };
        if (!isSwipedOut(release, latest.current)) return slideBack();
        slideTo(height.current, OUT_DURATION).start(({ finished }) => {
          if (!finished) return;
          latest.current.onSwipeComplete();
          setSwipes((count) => count + 1);
        });
      },
    });
  });

  // Still open after a swipe: whatever is shown now must not be left below the screen.
  useEffect(() => {
    if (swipes > 0 && props.isVisible) offset.setValue(0);
  }, [swipes, props.isVisible, offset]);

  useEffect(() => {
    setGlobalMe({ offset, height }, 'swipe_to_dismiss');
    return () => offset.stopAnimation();
  }, [offset]);

  return (
    <Animated.View
      {...panHandlers}
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
      }}
      style={[draggable, { transform: [{ translateY: offset }] }]}
    >
      {props.children}
    </Animated.View>
  );
}
