import type { ScreenTable } from './types';

export const ordersScreens = {} satisfies ScreenTable;
