/*
 * Holds the version comparison; each new one replaces the old as a whole.
 */
import type { StoreAction } from '@/store/action';
import { OTHER } from '@/store/actionTypes';
import type { OtherState } from './state';

export function otherReducer(
  state: OtherState = { app_versions: {} },
  { type, payload }: StoreAction,
): OtherState {
  return type === OTHER.SET_APP_VERSIONS ? { ...state, app_versions: payload } : state;
}
