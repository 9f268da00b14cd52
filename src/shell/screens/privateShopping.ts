import type { ScreenTable } from './types';

export const privateShoppingScreens = {} satisfies ScreenTable;
