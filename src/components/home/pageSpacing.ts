import { css } from '@/styles/css';

/** How a page spaces its blocks: above each but the first. */
export const pageSpacing = {
  wrapperStyle: css.new_lp.home_item,
  firstWrapperStyle: css.new_lp.home_item_first,
};
