import { mapValues, pickBy } from 'es-toolkit';
import { createInitialState, type RootState } from '@/store/rootReducer';
import { type AnyRecord, isArray, isRecord } from '@/utils/data/typeTests';

/** The stored value, with the initial one wherever a field is missing or a list or record is something else. */
function conform(stored: unknown, initial: unknown): unknown {
  if (isArray(initial)) return isArray(stored) ? stored : initial;
  if (!isRecord(initial)) return stored ?? initial;
  if (!isRecord(stored)) return initial;
  return { ...stored, ...mapValues(initial, (value, field) => conform(stored[field], value)) };
}

/** Makes a migrated state safe to read: old app versions wrote fewer fields, and storage can be damaged. */
export function restore(stored: AnyRecord): RootState {
  const state = conform(stored, createInitialState()) as RootState;
  return {
    ...state,
    main: { ...state.main, search_is_focused: false },
    search: pickBy(state.search, isArray) as RootState['search'],
    notifications: isRecord(state.notifications) ? state.notifications : null,
  };
}
