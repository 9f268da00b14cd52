/*
 * Dresses the generic pager in the brand's dot styles and, when `maxDots` is set, swaps its row of
 * dots for a windowed one. Paging itself is left to `Pager`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { css } from '@/styles/css';
import { OstrelSwiperPagination } from './OstrelSwiperPagination';
import { Pager, type PagerProps } from './Pager';

export type OstrelSwiperProps = PagerProps & {
  onSlideChange?: (index: number) => void;
  /** Raises the dots. */
  extraHeight?: number;
  /** Shows only about this many dots, around the current page. */
  maxDots?: number;
  style?: StyleProp<ViewStyle>;
};

const { dot, dot_active, dot_wrapper } = css.swiper;

/** The brand's pager: full-width pages with dots below. */
export function OstrelSwiper({
  onSlideChange,
  extraHeight = 0,
  maxDots,
  style,
  ...props
}: OstrelSwiperProps) {
  // The limit is made odd so that the current page can have equal numbers beside it: 4 and 5 both
  // give 5. Without a limit, `Pager` draws its own dots.
  const windowed: PagerProps['renderPagination'] = maxDots
    ? (index, total, swiper) => (
        <OstrelSwiperPagination
          index={index}
          total={total}
          max={2 * Math.floor(maxDots / 2) + 1}
          swiper={swiper}
        />
      )
    : undefined;

  // The caller's props come after the defaults and replace them, `onIndexChanged` included; only
  // `style` outranks `containerStyle`.
  return (
    <Pager
      dotStyle={dot}
      activeDotStyle={[dot, dot_active]}
      paginationStyle={[dot_wrapper, { bottom: dot_wrapper.bottom + extraHeight }]}
      renderPagination={windowed}
      onIndexChanged={onSlideChange}
      scrollEventThrottle={16}
      {...props}
      containerStyle={style ?? props.containerStyle}
    />
  );
}
