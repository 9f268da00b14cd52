/*
 * Sizes the gallery's slides; an item's height follows from its width.
 */
import { img_ratio, vw } from '@/styles/units';

export const gallery_sizes = {
  slider_width: vw(100),
  item_width: vw(95),
  item_height: vw(95) * img_ratio,
};
