import type { StoreAction } from '@/store/action';
import { OTHER } from '@/store/actionTypes';

/** How the installed version compares with the one in the app store. */
export type AppVersions = {
  eq?: boolean;
  is_tf?: boolean;
  old?: boolean;
  my_ver?: string;
  as_ver?: string;
  diff?: string | number;
};

export type OtherState = { app_versions: AppVersions };

export function otherReducer(
  state: OtherState = { app_versions: {} },
  { type, payload }: StoreAction,
): OtherState {
  return type === OTHER.SET_APP_VERSIONS ? { ...state, app_versions: payload } : state;
}
