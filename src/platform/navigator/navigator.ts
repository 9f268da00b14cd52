import { os } from '@/platform/os/os';
import type { Unsubscribe } from '@/utils/async/emitter';
import * as commands from './model/commands';
import { onClosed, onLaunched } from './model/launch';
import { processors, registrations, staticOptionsOf } from './model/registry';
import { commit, events, getTree } from './model/state';
import { allScreens, EMPTY_TREE, frontStack, shownScreens } from './model/tree';
import type { BarHeights, NavigatorEvents, OptionProcessor, Registration, Registry } from './types';
import { TAB_BAR_HEIGHT, TOP_BAR_HEIGHT } from './views/look';

/** Opens and closes registered components by id. `NavigatorRoot` draws what it holds. */
export const navigator = {
  ...commands,
  onLaunched,
  onClosed,
  getStaticOptions: staticOptionsOf,

  on<Name extends keyof NavigatorEvents>(name: Name, listener: (...args: NavigatorEvents[Name]) => void) {
    return events.on(name, listener);
  },

  registerComponent(name: string, registration: Registration) {
    registrations.set(name, registration);
  },

  addOptionProcessor(processor: OptionProcessor): Unsubscribe {
    processors.add(processor);
    return () => {
      processors.delete(processor);
    };
  },

  getRegistry: (): Registry => ({
    componentsByName: Object.fromEntries(registrations),
    componentsInstancesById: Object.fromEntries(
      allScreens(getTree()).map(({ id, name }) => [id, { componentName: name }]),
    ),
  }),

  /** Whether the component is the screen in front, or an overlay. */
  isShown: (componentId: string) => shownScreens(getTree()).some(({ id }) => id === componentId),

  /** The screen with which the stack in front began. */
  getFirstInFront: () => frontStack(getTree())?.screens[0],

  getConstants(): BarHeights {
    const { topBar, bottomTabs } = getTree().defaults;
    return {
      statusBarHeight: os.insets.top,
      topBarHeight: topBar?.height ?? TOP_BAR_HEIGHT,
      bottomTabsHeight: (bottomTabs?.height ?? TAB_BAR_HEIGHT) + os.insets.bottom,
    };
  },
};

/** Closes everything and forgets every registration, as between two tests. */
export function resetNavigator() {
  commit(EMPTY_TREE);
  registrations.clear();
  processors.clear();
}
