import { packageInfo } from '@/config/packageInfo';
import { nav_store } from '@/navigation/navStore';
import { TABS_ROOT_ID } from '@/navigation/routes';
import { createTabStack } from '@/navigation/service/layouts';
import { closeAllModals } from '@/navigation/service/modals';
import { isHomeRootSet, retitleAllTabs, setBadge } from '@/navigation/service/tabs';
import { applyHeaderIcons, setRoot } from '@/navigation/setup/appOptions';
import { tabs } from '@/navigation/setup/navIcons';
import { navigator } from '@/platform/navigator/navigator';
import { getStore } from '@/store/store';
import { Logger } from '@/utils/log/logger';

export type BlockingRoot = 'update' | 'unavailable' | 'country404';

const setSingleScreen = (id: string, name: string) =>
  setRoot({ type: 'Stack', children: [{ id, name, options: { topBar: { visible: false } } }] });

const START_UP_ROOT_ID = 'root.default';

export const setStartUpRoot = () => setSingleScreen(START_UP_ROOT_ID, packageInfo.name);

/** From here on, whatever waits for the tabs waits for new ones. */
export const forgetTabs = () => nav_store.setTabs(START_UP_ROOT_ID);

/** Goes back through the loading screen, which builds the tabs anew. */
export async function resetRoot() {
  forgetTabs();
  await navigator.dismissAllOverlays();
  return setStartUpRoot();
}

export async function setHomeRoot(lang?: string) {
  const { user, favs, psr } = getStore().getState();
  const children = tabs.map((tab) => createTabStack(tab, { lang, sex_id: user.sex_id }));
  // The back button's label is in the language that may just have changed.
  void applyHeaderIcons();
  const setting = setRoot({ type: 'BottomTabs', id: TABS_ROOT_ID, children });
  // New tabs have no badges, and the store reports only changes.
  setBadge('favs', (Number(favs.count) || 0) + (Number(psr.favs.count) || 0));
  setBadge('user', psr.items_badge);
  await setting;
}

/** The bars take their words when they are set, so texts that come later must be handed to them. */
export function rewordBars() {
  if (!isHomeRootSet()) return;
  retitleAllTabs({ sex_id: getStore().getState().user.sex_id });
  void applyHeaderIcons();
}

/** Puts a screen in place of the whole app. Only a reload leaves it. */
export function setNavRoot(name: BlockingRoot) {
  const route = `root.${name}`;
  if (nav_store.getCurrentTab() === route) return;
  void closeAllModals();
  setSingleScreen(route, route).catch(Logger.warn);
}
