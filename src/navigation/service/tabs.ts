/*
 * Switches, resets, retitles and decorates the bottom tabs. A tab id such as "tab.home" doubles as
 * the component id that the navigator calls take, and the list of tabs comes from nav_store. Most
 * work is issued without waiting, so a returned true says nothing about how it ended. Screens take
 * part through scroll handlers kept in the store, which a press on the open tab calls.
 */
import { executeWhenReady, nav_store } from '@/navigation/navStore';
import { shellPort } from '@/navigation/ports';
import { TABS_ROOT_ID, type TabId, type TabName } from '@/navigation/routes';
import type { TabAudience, TabScrollHandler } from '@/navigation/types';
import { combineOptions } from '@/platform/navigator/combineOptions';
import { navigator } from '@/platform/navigator/navigator';
import { Logger } from '@/utils/log/logger';
import { nextID } from '@/utils/secrets/tokens';
import { onNavError } from './failures';
import { createTabStack, tabIconName } from './layouts';
import { closeAllModals } from './modals';
import { updateScreenOptions } from './screenUpdates';
import { popToRoot } from './stacks';

/** Lets the switch finish before the tab's screen starts on its new props. */
const PROPS_DELAY_MS = 250;

export function navToTab(tabId: TabId, resetStack = false, props: object = {}): true {
  const reset = resetStack && popToRoot(tabId);
  if (nav_store.hasModals()) closeAllModals();
  const currentTabIndex = nav_store.getIndexForTab(tabId);
  // False when the tab is already in front, in which case the reset and the new props still go
  // ahead.
  const switched =
    nav_store.getCurrentTab() !== tabId &&
    navigator.mergeOptions(TABS_ROOT_ID, { bottomTabs: { currentTabIndex } }).catch(onNavError);

  // Both promises catch their own rejections, so the props are sent even when the reset or the
  // switch failed.
  Promise.all([reset, switched]).then(() => {
    setTimeout(() => navigator.updateProps(tabId, props).catch(onNavError), PROPS_DELAY_MS);
  });
  return true;
}

export const home = () => navToTab('tab.home', true);

export function resetAllTabs(): true {
  for (const id of nav_store.getTabs()) popToRoot(id);
  return true;
}

function retitleTab(id: string, audience: TabAudience) {
  // The title sits partly on the stack and partly on its first screen, so both sets of options are
  // joined and merged into the tab's id in one call.
  const { children, options } = createTabStack(id, audience);
  navigator.mergeOptions(id, combineOptions(children[0]?.options, options)).catch(onNavError);
}

export function retitleAllTabs(audience: TabAudience) {
  for (const id of nav_store.getTabs()) retitleTab(id, audience);
}

/** Returns every tab to its first screen, retitles it and makes it load again. */
export function reloadAllTabs(audience: TabAudience = {}) {
  for (const id of nav_store.getTabs()) {
    try {
      // Rejections go to onNavError, so the catch below sees just what is thrown on the spot, such
      // as an error while the tab's layout is built. The loop then carries on with the next tab.
      navigator.popToRoot(id).catch(onNavError);
      retitleTab(id, audience);
      // A fresh keyId makes the props differ at each reload, even if loading was still true.
      navigator.updateProps(id, { keyId: nextID(), loading: true }).catch(onNavError);
    } catch (error) {
      Logger.warn('Tab not reloaded', id, error);
      shellPort.get().resetRoot();
    }
  }
}

export function setBadge(tab: TabName, count = 0) {
  // The badge is a text: 3 becomes "3", while 0 gives an empty one that overwrites the earlier
  // count.
  updateScreenOptions(`tab.${tab}`, { bottomTab: { badge: count ? String(count) : '' } });
}

export function setTabbarUserIcon(sexId: TabAudience['sex_id']) {
  // The icon is looked up when the call runs: it may not have loaded when the call is queued.
  executeWhenReady(() => {
    updateScreenOptions('tab.user', { bottomTab: shellPort.get().getTabIcon(tabIconName('user', sexId)) });
  });
}

/** Does nothing for a screen that is not a tab's first. */
export function bindRootTabScroll(handler: TabScrollHandler | undefined, componentId: string) {
  if (nav_store.getTabs().includes(componentId)) nav_store.setTabScrollRef(componentId, handler);
}

export function onSameTabPressed(tabId: string) {
  nav_store.getTabScrollRef(tabId)?.onSameTabPressed?.();
}

/**
 * Taken off the store unbound, so isReady must not rely on `this`.
 */
export const isHomeRootSet = nav_store.isReady;

/**
 * Runs the function now or drops the call. Unlike executeWhenReady, it queues nothing for later.
 */
export function ensureHomeRootIsSet<Args extends unknown[]>(fun: (...args: Args) => unknown, ...args: Args) {
  if (isHomeRootSet()) fun(...args);
}
