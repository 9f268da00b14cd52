/*
 * Changes the options and props of screens that exist already. Each change goes through
 * executeWhenReady, and a rejected one ends in onNavError, so callers get no result.
 */
import { executeWhenReady, nav_store } from '@/navigation/navStore';
import { navigator } from '@/platform/navigator/navigator';
import type { Options } from '@/platform/navigator/options';
import { onNavError } from './failures';

/* All of these wait for the tabs. */

export function updateScreenOptions(componentId: string, options: Options) {
  executeWhenReady(() => navigator.mergeOptions(componentId, options).catch(onNavError));
}

export function updateProps(componentId: string, props: object) {
  executeWhenReady(() => navigator.updateProps(componentId, props).catch(onNavError));
}

const setBottomTabsVisible =
  (visible: boolean) =>
  (componentId?: string, animated = true) => {
    executeWhenReady(() => {
      // Looked up inside the queued call: without an id, the bar changes for the screen that is
      // current when the call runs, not when it was made.
      const id = componentId ?? nav_store.getCurrentScreen();
      if (id) updateScreenOptions(id, { bottomTabs: { visible, animated } });
    });
  };

export const hideBottomTabs = setBottomTabsVisible(false);
export const showBottomTabs = setBottomTabsVisible(true);
