import type { ScreenTable } from './types';

export const resaleScreens = {} satisfies ScreenTable;
