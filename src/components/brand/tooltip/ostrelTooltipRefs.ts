import type { ReactNode } from 'react';

export type TooltipOverlayHandle = {
  /** Shows a text or an element next to a box given in window units. */
  show(content: ReactNode, x: number, y: number, w: number, h: number): void;
  close(): void;
};

/** How a tooltip button reaches the app's one overlay. */
export const ostrelTooltipRefs: { tooltip?: TooltipOverlayHandle } = {};
