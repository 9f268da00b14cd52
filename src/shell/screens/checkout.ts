import type { ScreenTable } from './types';

export const checkoutScreens = {} satisfies ScreenTable;
