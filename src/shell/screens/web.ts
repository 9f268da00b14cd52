import type { ScreenTable } from './types';

export const webScreens = {} satisfies ScreenTable;
