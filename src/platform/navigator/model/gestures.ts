import { combineOptions } from '@/platform/navigator/combineOptions';
import { commit, events, getTree } from './state';
import { allStacks, frontStack, modalTraits, selectTab, topOf, trimStack } from './tree';

/* What the shopper does to the bars and cards. These report events, but no command. */

/** Takes away the screen with the key and all that lies above it. */
export function leaveScreen(key: string) {
  const tree = getTree();
  for (const stack of allStacks(tree)) {
    const index = stack.screens.findIndex((screen) => screen.key === key);
    if (index > 0) commit(trimStack(tree, stack, index));
  }
}

/** By a swipe, which a sheet may refuse. */
export function leaveModal(key: string) {
  const tree = getTree();
  const modal = tree.modals.find((candidate) => candidate.key === key);
  if (!modal) return;
  const { presentation, dismissible } = modalTraits(tree, modal);
  if (presentation === 'pageSheet' && !dismissible) {
    events.emit('modalAttemptedToDismiss', { modalId: modal.id, componentId: topOf(modal).id });
  } else {
    commit({ ...tree, modals: tree.modals.filter((other) => other !== modal) });
  }
}

export function pressTab(index: number) {
  const { root, defaults } = getTree();
  const stack = root?.type === 'BottomTabs' ? root.stacks[index] : undefined;
  if (root?.type !== 'BottomTabs' || !stack) return;

  // Reported first, so that listeners see which screen was on show when the tab was pressed.
  events.emit('bottomTabSelected', { selectedTabIndex: index, unselectedTabIndex: root.index });
  const { bottomTab } = combineOptions(defaults, root.options, stack.options, stack.screens[0].options);
  const second = stack.screens[1];
  if (index !== root.index) commit(selectTab(getTree(), index));
  else if (bottomTab?.popToRoot && second) leaveScreen(second.key);
}

/** Answers false when there is nowhere to go back to, which leaves the press to the system. */
export function pressBack() {
  const tree = getTree();
  const stack = frontStack(tree);
  if (!stack) return false;

  const { root, defaults, modals } = tree;
  const returnsToFirstTab =
    root?.type === 'BottomTabs' &&
    root.index > 0 &&
    combineOptions(defaults, root.options, stack.options).hardwareBackButton?.bottomTabsOnPress === 'first';

  if (stack.screens.length > 1) leaveScreen(topOf(stack).key);
  else if (modals.length > 0) commit({ ...tree, modals: modals.slice(0, -1) });
  else if (returnsToFirstTab) pressTab(0);
  else return false;
  return true;
}
