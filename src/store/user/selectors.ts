/*
 * Reads the user slice; `selectIsLoggedIn` is false for a guest.
 */
import type { RootState } from '@/store/rootReducer';

export const selectUser = (state: RootState) => state.user;
export const selectIsLoggedIn = (state: RootState) => state.user.authenticated;
