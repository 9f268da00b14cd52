import { screen } from '@/styles/units';

export const WIDTH = screen.width;
export const BTN_WIDTH = Number((0.2 * WIDTH).toFixed(3));
/** A swipe this long arms the side's first action. */
export const ACTION_DISTANCE = 3 * BTN_WIDTH;
/** By default a side's buttons cover about half of the row. */
export const MAX_ACTIONS = Math.round(WIDTH / BTN_WIDTH / 2);

export const ACTION_TYPES = { CANCELED: 'dismissed', PRESSED: 'pressed' } as const;
