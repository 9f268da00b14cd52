import type { ScreenTable } from './types';

export const productScreens = {} satisfies ScreenTable;
