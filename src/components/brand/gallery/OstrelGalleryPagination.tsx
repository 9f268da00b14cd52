/*
 * Draws the page dots of a gallery, or nothing when there is too little to page through.
 */
import { PageDots } from '@/components/brand/swiper/PageDots';
import { css } from '@/styles/css';

type Props = { length?: number; currentIndex?: number; showSingle?: boolean };

const { dot, dot_active, dot_size, dot_wrapper } = css.swiper;

export function OstrelGalleryPagination({ length = 0, currentIndex = 0, showSingle }: Props) {
  // A lone image gets its dot just with `showSingle`; an empty gallery gets none either way.
  if (length <= (showSingle ? 0 : 1)) return null;
  return (
    <PageDots
      index={currentIndex}
      total={length}
      dotStyle={dot}
      activeDotStyle={[dot, dot_active]}
      paginationStyle={[dot_wrapper, { top: -2 * dot_size }]}
    />
  );
}
