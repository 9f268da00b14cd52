import type { ScreenTable } from './types';

export const streetwearScreens = {} satisfies ScreenTable;
