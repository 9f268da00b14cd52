import type { ScreenTable } from './types';

export const inboxScreens = {} satisfies ScreenTable;
