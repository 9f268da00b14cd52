import type { ScreenTable } from './types';

export const clubScreens = {} satisfies ScreenTable;
