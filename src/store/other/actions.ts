/*
 * Creates the action that carries the version comparison to the store.
 */
import { action } from '@/store/action';
import { OTHER } from '@/store/actionTypes';
import type { AppVersions } from './state';

export const otherActions = {
  setAppVersions: (versions: AppVersions) => action(OTHER.SET_APP_VERSIONS, versions),
};
