/*
 * Holds the current tree and tells the world of its changes. `commit` checks the next tree, swaps
 * it in, queues the command and the differences as events, signals the views and then empties the
 * queue. The queue is shared by nested commits, which keeps events in the order of the changes.
 */
import { differenceBy } from 'es-toolkit';
import type { Command, ComponentEvent, NavigatorEvents } from '@/platform/navigator/types';
import { createSignal, Emitter } from '@/utils/async/emitter';
import { allScreens, allStacks, EMPTY_TREE, type ScreenNode, shownScreens, type Tree } from './tree';

export const events = new Emitter<NavigatorEvents>();
export const treeChanged = createSignal();

let tree = EMPTY_TREE;
const reports: (() => void)[] = [];
let isReporting = false;

export const getTree = () => tree;

function report<Name extends keyof NavigatorEvents>(name: Name, ...args: NavigatorEvents[Name]) {
  reports.push(() => events.emit(name, ...args));
}

/** A listener may issue a command; its events wait behind those of the change under way. */
function flushReports() {
  // A commit made by a listener leaves its events to the loop that is already running.
  if (isReporting) return;
  isReporting = true;
  try {
    while (reports.length > 0) reports.shift()?.();
  } finally {
    // Without this, an error out of the loop would block all later events.
    isReporting = false;
  }
}

const keyOf = (node: { key: string }) => node.key;

const eventOf = ({ id, name }: ScreenNode): ComponentEvent => ({
  componentId: id,
  componentName: name,
  componentType: 'Component',
});

function reportChanges(before: Tree, after: Tree) {
  // Compared by key, so a screen with new options or props neither leaves nor appears.
  const appearing = differenceBy(shownScreens(after), shownScreens(before), keyOf);
  const leaving = differenceBy(shownScreens(before), shownScreens(after), keyOf);

  for (const screen of leaving) report('didDisappear', eventOf(screen));
  for (const stack of allStacks(after)) {
    const old = allStacks(before).find(({ key }) => key === stack.key);
    // Skips stacks that are new and those whose first screen was replaced, as neither is a pop.
    if (old?.screens[0].key !== stack.screens[0].key) continue;
    // From the top down: going from a, b, c to a reports c, then b. A push leaves nothing to
    // slice.
    for (const { id } of old.screens.slice(stack.screens.length).reverse()) {
      report('screenPopped', { componentId: id });
    }
  }
  for (const { id, screens } of differenceBy(before.modals, after.modals, keyOf).reverse()) {
    report('modalDismissed', { modalId: id, componentId: screens[0].id });
  }
  for (const screen of appearing) {
    report('willAppear', eventOf(screen));
    report('didAppear', eventOf(screen));
  }
}

/** The one way the tree changes. Listeners have heard of the change by the time this returns. */
export function commit(next: Tree, command?: Command) {
  const ids = allScreens(next).map(({ id }) => id);
  const repeated = ids.find((id, index) => ids.indexOf(id) !== index);
  // Thrown before the swap, so the old tree stays in place.
  if (repeated) throw new Error(`A component with the id "${repeated}" is already open`);

  const before = tree;
  tree = next;
  if (command) report('command', command);
  reportChanges(before, next);
  if (next !== before) treeChanged.emit();
  flushReports();
}
