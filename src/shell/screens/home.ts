import type { ScreenTable } from './types';

export const homeScreens = {} satisfies ScreenTable;
