import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { vh } from '@/styles/units';

const HIDDEN_SHIFT = vh(50);
const MAKE_WAY_DURATION = 150;

/** The style of a bar that is up while it has content. Before other content it first slides out of the way. */
export function useSlideUp(content: object | undefined, duration: number) {
  const shift = useSharedValue(HIDDEN_SHIFT);

  useEffect(() => {
    const slideTo = (target: number, ms = duration) => withTiming(target, { duration: ms });
    const isInView = shift.get() < HIDDEN_SHIFT;
    if (!content) shift.set(slideTo(HIDDEN_SHIFT));
    else if (isInView) shift.set(withSequence(slideTo(HIDDEN_SHIFT, MAKE_WAY_DURATION), slideTo(0)));
    else shift.set(slideTo(0));
  }, [content, shift, duration]);

  return useAnimatedStyle(() => ({
    opacity: shift.get() < HIDDEN_SHIFT ? 1 : 0,
    transform: [{ translateY: shift.get() }],
  }));
}
