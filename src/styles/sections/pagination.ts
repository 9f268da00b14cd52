/*
 * Styles two sets of page dots, one of a fixed size and one whose active dot widens. Sizes are
 * exported beside the styles as bare numbers.
 */
import { centered, circle, row, square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

/**
 * Half of it on each side makes the gap between two dots one dot wide.
 */
const SWIPER_DOT = em(0.5);
/**
 * Rounded to a whole number, so 7.4 becomes 7.
 */
const ANIMATED_DOT = Math.round(em(0.7));
/**
 * Replaces only the width; the height stays that of a normal dot.
 */
const ACTIVE_DOT = em(2);

export const pagination = {
  swiper: {
    dot_size: SWIPER_DOT,
    dot: {
      ...square(SWIPER_DOT),
      borderRadius: SWIPER_DOT,
      marginHorizontal: SWIPER_DOT / 2,
      backgroundColor: palette.light,
    },
    dot_active: { backgroundColor: palette.black },
    dot_wrapper: { ...row, ...centered, height: SWIPER_DOT, bottom: em(0.85) },
    base: { wrapper: { position: 'absolute', left: 0, right: 0, bottom: 25, ...row, ...centered } },
  },
  animated_pagination: {
    dot_size: ANIMATED_DOT,
    active_dot_size: ACTIVE_DOT,
    dot: { ...circle(ANIMATED_DOT), marginHorizontal: ANIMATED_DOT / 2 },
    dot_active: { width: ACTIVE_DOT },
    wrapper: { ...row, ...centered, height: ANIMATED_DOT },
  },
} as const;
