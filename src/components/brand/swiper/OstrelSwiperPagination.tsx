/*
 * Draws the dots `windowedDots` selects, adding the base wrapper style that `Pager` gives only to
 * its own dots; the swiper's style follows and wins.
 */
import { css } from '@/styles/css';
import { type DotStyles, PageDots } from './PageDots';
import { windowedDots } from './windowedDots';

type Props = {
  index: number;
  total: number;
  /** An odd number. */
  max: number;
  swiper: DotStyles;
};

export function OstrelSwiperPagination({ index, total, max, swiper }: Props) {
  return (
    <PageDots
      {...swiper}
      index={index}
      total={total}
      dots={windowedDots(index, total, max)}
      paginationStyle={[css.swiper.base.wrapper, swiper.paginationStyle]}
    />
  );
}
