import type { LayoutRectangle, ViewStyle } from 'react-native';
import { css } from '@/styles/css';

export type Anchor = { x: number; y: number; w: number; h: number };
export type Area = { width: number; height: number };

export type Placement = {
  anchor: Anchor;
  area: Area;
  /** The bubble grows to the right from the anchor's left edge. */
  left: boolean;
  /** The bubble is below the anchor. */
  bottom: boolean;
  maxWidth: number;
  /** 0: not measured, 1: widened and to be measured again, 2: placed. */
  calculationsProgress: 0 | 1 | 2;
};

const { description, overlay, arrow_size, arrow_margin } = css.tooltip;
const middleOf = ({ x, w }: Anchor) => x + w / 2;

export const firstPlacement = (anchor: Anchor, area: Area): Placement => ({
  anchor,
  area,
  left: middleOf(anchor) < description.maxWidth,
  bottom: anchor.y < overlay.min_top,
  maxWidth: description.maxWidth,
  calculationsProgress: 0,
});

/** Widens a bubble that came out taller than wide, then moves one that reaches the top below its anchor. */
export function afterMeasuring(placement: Placement, box: LayoutRectangle): Placement {
  const { anchor, area, left, bottom, calculationsProgress } = placement;
  if (calculationsProgress === 2) return placement;
  if (calculationsProgress === 0 && box.height > box.width) {
    const room = left ? area.width - middleOf(anchor) : middleOf(anchor);
    const maxWidth = Math.floor(Math.min(0.75 * area.width, room));
    if (maxWidth > placement.maxWidth) return { ...placement, maxWidth, calculationsProgress: 1 };
  }
  const reachesTop = box.y < css.status_bar_height + arrow_size + arrow_margin;
  return { ...placement, bottom: bottom || reachesTop, calculationsProgress: 2 };
}

export function bubbleStyle({
  anchor,
  area,
  left,
  bottom,
  maxWidth,
  calculationsProgress,
}: Placement): ViewStyle {
  return {
    position: 'absolute',
    maxWidth,
    opacity: calculationsProgress === 2 ? 1 : 0,
    ...(left ? { left: anchor.x } : { right: area.width - anchor.x - anchor.w }),
    ...(bottom ? { top: anchor.y + anchor.h } : { bottom: area.height - anchor.y }),
  };
}
