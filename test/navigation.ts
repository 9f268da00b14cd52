import type { ComponentType } from 'react';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { pageViewPort, shellPort } from '@/navigation/ports';
import { new_screens, type RouteName, TABS_ROOT_ID, tab_screens } from '@/navigation/routes';
import { addGlobalListeners } from '@/navigation/service/globalListeners';
import { createTabStack } from '@/navigation/service/layouts';
import { ROOT_OVERLAYS } from '@/navigation/service/rootOverlays';
import { getTree } from '@/platform/navigator/model/state';
import { frontStack, topOf } from '@/platform/navigator/model/tree';
import { navigator, resetNavigator } from '@/platform/navigator/navigator';

type Screens = { [Route in RouteName]?: ComponentType<ScreenProps<Route>> };

const Blank = () => null;

export function setTabsRoot() {
  const children = tab_screens.map((tab) => createTabStack(tab));
  return navigator.setRoot({ root: { type: 'BottomTabs', id: TABS_ROOT_ID, children } });
}

/** Real navigation on the home tab, every route blank but the given ones. Render `NavigatorRoot` to see it. */
export async function startNavigation(screens: Screens = {}) {
  const services = { logFirebaseEvent: jest.fn(), addOnesignalTrigger: jest.fn() };
  pageViewPort.provide(services);
  shellPort.provide({ getTabIcon: () => undefined, resetRoot: jest.fn() });

  resetNavigator();
  for (const name of new_screens)
    navigator.registerComponent(name, { getComponent: () => screens[name] ?? Blank });
  for (const name of ROOT_OVERLAYS) navigator.registerComponent(name, { getComponent: () => Blank });
  addGlobalListeners();
  await setTabsRoot();
  return services;
}

/** The route names of the current tab's stack, then of each modal's. */
export function openRoutes() {
  const tree = getTree();
  const stacks = [frontStack({ ...tree, modals: [] }), ...tree.modals];
  return stacks.map((stack) => stack?.screens.map(({ name }) => name));
}

/** The screen in front, with its id, name, props and options. */
export function frontScreen() {
  const stack = frontStack(getTree());
  if (!stack) throw new Error('Nothing is open');
  return topOf(stack);
}
