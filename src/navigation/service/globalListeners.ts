/*
 * Connects the navigator's events to `Listeners`. Each event passes through `dispatchNavEvent`,
 * which checks its name against two patterns, for the repeat guard and for breadcrumbs, and then
 * runs the handler if there is one. The live subscriptions are kept in `cmd_listeners`, which
 * adding fills and removing empties.
 */
import { nav_store } from '@/navigation/navStore';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { navigator } from '@/platform/navigator/navigator';
import type { Unsubscribe } from '@/utils/async/emitter';
import { setGlobalMe } from '@/utils/log/debug';
import { getNavStore } from './componentMap';
import { Listeners } from './Listeners';
import { trackPageView } from './pageViews';
import { forgetLastNavigation } from './repeatGuard';

/**
 * The verbs must start the name and `Completed` must end it: `showModal` and `setRootCompleted`
 * match, `setRoot` and `dismissModal` do not.
 */
const LEAVES_BREADCRUMB = /^(push|pop|show|open)|Completed$/;
/**
 * `root` may stand anywhere and case is ignored, so `setRoot` and `popToRoot` match, as does
 * `dismissedModal`; `push` does not.
 */
const ALLOWS_A_REPEAT = /^pop|^dismiss.*modal|root|tabSwitched/i;

let cmd_listeners: Record<string, Unsubscribe> = {};

function dispatchNavEvent(name: string, handle?: () => unknown) {
  // Forgotten first: a navigation that the handler makes must be remembered.
  if (ALLOWS_A_REPEAT.test(name)) forgetLastNavigation();
  if (LEAVES_BREADCRUMB.test(name)) crashReporter.leaveBreadcrumb(name);
  handle?.();
}

/**
 * Without a handler, an event such as `popped` still gets both name checks.
 */
const forward =
  <Event>(name: string, handler?: (event: Event) => unknown) =>
  (event: Event) =>
    dispatchNavEvent(name, () => handler?.(event));

const trackTabView = (tabId: string) => trackPageView('tab.switched', tabId);

export function addGlobalListeners() {
  // A second call thus replaces the subscriptions; otherwise the earlier ones could no longer be
  // ended and each event would be handled twice.
  removeGlobalListeners();
  const { on } = navigator;
  cmd_listeners = {
    standard: on('command', (command) => dispatchNavEvent(command.name, () => Listeners.command(command))),
    completed: on('commandCompleted', ({ commandName }) =>
      dispatchNavEvent(
        `${commandName}Completed`,
        () => commandName === 'setRoot' && Listeners.setRootCompleted(),
      ),
    ),
    tabs: on('bottomTabSelected', ({ selectedTabIndex, unselectedTabIndex }) =>
      dispatchNavEvent('tabSwitched', () =>
        Listeners.tabSwitched(selectedTabIndex, unselectedTabIndex, trackTabView),
      ),
    ),
    pop: on('screenPopped', forward('popped')),
    buttons: on('buttonPressed', forward('btnPressed', Listeners.btnPressed)),
    sheets: on('modalAttemptedToDismiss', forward('modalAttemptedToDismiss')),
    dismissedModal: on('modalDismissed', forward('dismissedModal', Listeners.dismissedModal)),
    willAppear: on('willAppear', forward('willAppear', Listeners.willAppear)),
    didAppear: on('didAppear', forward('didAppear', Listeners.didAppear)),
    didDisappear: on('didDisappear', forward('didDisappear', Listeners.didDisappear)),
  };
  setGlobalMe(getNavStore, 'getNavStore');
  setGlobalMe(nav_store, 'nav_store');
}

export function removeGlobalListeners() {
  for (const unsubscribe of Object.values(cmd_listeners)) unsubscribe();
  cmd_listeners = {};
}
