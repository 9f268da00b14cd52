/*
 * Draws one dot per position and animates the dots from a shared scroll offset. For each dot an
 * animated style turns the offset into a fractional position through positionAt, and that into a
 * width, shift and colour through dotShape. This happens in a worklet, so scrolling needs no React
 * render.
 */
import { range } from 'es-toolkit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { alphaColor } from '@/utils/color/colors';
import { dotShape, positionAt, type Track } from './carouselMath';

export type DotColors = { dotColor?: string; activeDotColor?: string };

type Props = Track &
  DotColors & {
    /** The horizontal scroll offset; null before any scrolling, when `initialIndex` is shown. */
    scrollValue: SharedValue<number | null>;
    initialIndex?: number;
    /**
     * Keeps the dot when there is only one position.
     */
    showSingle?: boolean;
    style?: StyleProp<ViewStyle>;
  };

const look = css.animated_pagination;
const PLAIN = alphaColor(palette.dark, 0.2);

function Dot({
  dot,
  scrollValue,
  initialIndex = 0,
  dotColor = PLAIN,
  activeDotColor = palette.dark,
  ...track
}: Omit<Props, 'style'> & { dot: number }) {
  const shape = useAnimatedStyle(() => {
    const offset = scrollValue.get();
    // Falls back to initialIndex in two cases: no offset yet, or a track that positionAt cannot
    // place because its content is unmeasured.
    const position = (offset === null ? undefined : positionAt(offset, track)) ?? initialIndex;
    const { width, shift, active } = dotShape(dot, position);
    return {
      width,
      left: shift,
      backgroundColor: interpolateColor(active, [0, 1], [dotColor, activeDotColor]),
    };
  });
  return <Animated.View testID="pagination-dot" style={[look.dot, shape]} />;
}

/** Dots that follow a scroll view, the active one stretching from position to position. */
export function OstrelPagination({ style, ...props }: Props) {
  const { length, showSingle, scrollValue } = props;
  // Stays above the early return, since hooks must run in the same order on every render.
  useDebugName('pagin', scrollValue);
  if (length <= 1 && !showSingle) return null;

  return (
    <View aria-hidden style={[look.wrapper, style]}>
      {range(length).map((dot) => (
        <Dot key={dot} dot={dot} {...props} />
      ))}
    </View>
  );
}
