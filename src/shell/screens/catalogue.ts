import type { ScreenTable } from './types';

export const catalogueScreens = {} satisfies ScreenTable;
