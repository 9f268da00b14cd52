import { executeWhenReady, nav_store } from '@/navigation/navStore';
import { isTab } from '@/navigation/routes';
import { navigator } from '@/platform/navigator/navigator';
import { bindMe } from './bindMe';
import { flatMap } from './componentMap';
import { addGlobalListeners, removeGlobalListeners } from './globalListeners';
import { createStackChild, createTabStack } from './layouts';
import {
  backOrClose,
  closeAllModals,
  closeModal,
  closeModalsForRoute,
  openModal,
  reopenModal,
} from './modals';
import * as navigation from './navigate';
import { getObjectId } from './pageViews';
import * as screenUpdates from './screenUpdates';
import { pop, popTo, popToRoot, replaceRoot } from './stacks';
import * as tabs from './tabs';

/** Turns route names into the navigator's commands. No member uses `this`, so each can be handed on alone. */
export const NativeNavService = {
  ...nav_store,
  ...navigation,
  ...tabs,
  ...screenUpdates,
  Store: nav_store,
  executeWhenReady,
  isTab,

  pop,
  prev: pop,
  back: pop,
  backFrom: pop,
  popTo,
  backTo: popTo,
  popToRoot,
  popToTop: popToRoot,
  backOrClose,
  replaceRoot,

  openModal,
  reopenModal,
  reOpenModal: reopenModal,
  closeModal,
  closeAllModals,
  closeModals: closeAllModals,
  closeModalsForRoute,

  createStackChild,
  createTabStack,
  bindMe,
  addGlobalListeners,
  removeGlobalListeners,

  flatMap,
  getMap: flatMap,
  getNavigationTree: flatMap,
  getObjectId,
  /** Routes have no parents here, so the answer is always the one for "no". */
  getIfIsChildOf: (_route: string, _yes: unknown, no: unknown = false) => no,
  getConstants: async () => navigator.getConstants(),
  getConstantsSync: navigator.getConstants,
};
