import type { ScreenTable } from './types';

export const giftCardsScreens = {} satisfies ScreenTable;
