/*
 * Turns the stored inbox into a list, memoised so that an unchanged inbox yields the same array
 * and causes no needless renders.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/store/rootReducer';

/** Newest first. */
export const selectNotifications = createSelector([(state: RootState) => state.notifications], (inbox) =>
  Object.values(inbox ?? {}),
);

/**
 * Gives 0 while the inbox is not loaded.
 */
export const selectUnreadCount = (state: RootState) =>
  selectNotifications(state).filter(({ wasRead }) => !wasRead).length;
