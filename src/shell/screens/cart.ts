import type { ScreenTable } from './types';

export const cartScreens = {} satisfies ScreenTable;
