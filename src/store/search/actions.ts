/*
 * Creates the actions that change the search history and the search field's focus. The history
 * actions take an optional group key, except removal, which goes by id alone.
 */
import { action } from '@/store/action';
import { APP, SEARCH_HISTORY } from '@/store/actionTypes';
import type { Id } from '@/utils/data/ids';
import type { SearchExtra } from './state';

export const searchActions = {
  // The clock is read here rather than in the reducer, which keeps the reducer's result dependent
  // on its input alone.
  addItem: (str: string, key?: string, extra: SearchExtra = {}) =>
    action(SEARCH_HISTORY.ADD, { str, key, extra, now: Date.now() }),
  updateItem: (id: Id, key?: string, data: SearchExtra = {}) =>
    action(SEARCH_HISTORY.UPDATE, { id, key, data }),
  removeItem: (id: Id) => action(SEARCH_HISTORY.REMOVE, { id }),
  clear: (key?: string) => action(SEARCH_HISTORY.CLEAR, { key }),
  setSearchFocused: (is_focused: boolean) => action(APP.SEARCH_IS_FOCUSED, { is_focused }),
};
