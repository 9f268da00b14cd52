/*
 * Reads one group of the search history, the default group unless another is named.
 */
import type { RootState } from '@/store/rootReducer';
import { listItems } from '@/utils/emptyList';
import { DEFAULT_SEARCH_GROUP } from './state';

export const selectSearchHistory = (state: RootState, group = DEFAULT_SEARCH_GROUP) =>
  listItems(state.search[group]);
