/*
 * Carries out navigation commands on an immutable tree. Each one reads the current tree, builds
 * the next from it and hands that to `run`, which commits it and reports completion. Ids and
 * layouts are checked before the commit, so a refused command leaves the tree as it was. The
 * functions are async, which turns an error thrown on the way into a rejection.
 */
import { combineOptions } from '@/platform/navigator/combineOptions';
import type { Options } from '@/platform/navigator/options';
import type { Command, ComponentLayout, RootLayout, StackLayout } from '@/platform/navigator/types';
import { createScreen, createStack, createTabs } from './registry';
import { commit, events, getTree } from './state';
import { allStacks, holds, replaceStack, selectTab, type Tree, topOf, trimStack, updateScreen } from './tree';

/*
 * A command takes effect at once, so the next one sees its result. It rejects when it cannot be
 * carried out, and otherwise resolves with the id of what it opened or closed.
 */
async function run(command: Command, next: Tree, result = '') {
  // Runs before the first await, so the tree has changed by the time the caller gets its promise.
  // If the commit throws, no completion is reported.
  commit(next, command);
  // Puts the completion event off to a microtask, after the caller's own synchronous code.
  await Promise.resolve();
  events.emit('commandCompleted', { commandName: command.name });
  return result;
}

/**
 * Returning `never` lets it stand after `??`, where the result then counts as found.
 */
function fail(reason: string): never {
  throw new Error(reason);
}

const stackOf = (id: string) =>
  allStacks(getTree()).find((stack) => holds(stack, id)) ?? fail(`No stack holds "${id}"`);

/** Closes the modals of the old root. Overlays stay. */
export async function setRoot(layout: RootLayout) {
  const root = layout.root.type === 'Stack' ? createStack(layout.root, 'setRoot') : createTabs(layout.root);
  const firstScreenIds = (root.type === 'Stack' ? [root] : root.stacks).map(({ screens }) => screens[0].id);
  // Started before the modals below. It empties the list of modals at once, and each `showModal`
  // then adds to the new tree; in the other order the new modals would be lost.
  const done = run(
    { name: 'setRoot', layout: { root: { type: root.type, id: root.id, firstScreenIds } } },
    { ...getTree(), root, modals: [] },
    root.id,
  );
  // Rejects with the first failure, but what the other calls have opened stays open.
  await Promise.all([
    done,
    ...(layout.modals ?? []).map(showModal),
    ...(layout.overlays ?? []).map(showOverlay),
  ]);
  return root.id;
}

export async function setDefaultOptions(options: Options) {
  // The new defaults replace the old ones whole, without merging.
  await run({ name: 'setDefaultOptions', options }, { ...getTree(), defaults: options });
}

/** Options for a screen that has closed meanwhile are dropped: there is nothing left to style. */
export async function mergeOptions(componentId: string, options: Options) {
  const tree = getTree();
  // Laid over what the node has, so options that are not named keep their values.
  const merge = <Node extends { options: Options }>(node: Node) => ({
    ...node,
    options: combineOptions(node.options, options),
  });
  // An id can name the tabs themselves or a screen, and the tabs are tried first.
  const merged =
    tree.root?.type === 'BottomTabs' && tree.root.id === componentId
      ? { ...tree, root: merge(tree.root) }
      : updateScreen(tree, componentId, merge);
  if (!merged) return;

  const tabIndex = options.bottomTabs?.currentTabIndex;
  // The tab changes in the same commit as the options, so listeners and views see one change.
  const next = tabIndex === undefined ? merged : selectTab(merged, tabIndex);
  await run({ name: 'mergeOptions', componentId, options }, next);
}

/** Lays the props over those the component has. */
export async function updateProps(componentId: string, props: object) {
  // Gives nothing when no component has the id, and the command then fails before anything is
  // committed.
  const next = updateScreen(getTree(), componentId, (screen) => ({
    ...screen,
    props: { ...screen.props, ...props },
  }));
  await run({ name: 'updateProps', componentId }, next ?? fail(`No component has the id "${componentId}"`));
}

export async function push(componentId: string, layout: ComponentLayout) {
  const stack = stackOf(componentId);
  const screen = createScreen(layout, 'push');
  // The new screen goes on top of the stack that holds the id, even if the id is that of a screen
  // further down.
  const next = replaceStack(getTree(), { ...stack, screens: [...stack.screens, screen] });
  return run({ name: 'push', componentId }, next, screen.id);
}

/** Pops the top screen of the stack that holds the id. */
export async function pop(componentId: string) {
  const stack = stackOf(componentId);
  if (stack.screens.length === 1) fail('The first screen of a stack cannot be popped');
  const next = trimStack(getTree(), stack, stack.screens.length - 1);
  // `stack` is still the one from before the trim, so its top is the screen that was popped.
  return run({ name: 'pop', componentId }, next, topOf(stack).id);
}

export async function popTo(componentId: string) {
  const stack = stackOf(componentId);
  // The number of screens to keep. In a stack of a, b and c, popping to b finds index 1 and keeps
  // 2.
  const count = stack.screens.findIndex(({ id }) => id === componentId) + 1;
  return run({ name: 'popTo', componentId }, trimStack(getTree(), stack, count), componentId);
}

export async function popToRoot(componentId: string) {
  return run({ name: 'popToRoot', componentId }, trimStack(getTree(), stackOf(componentId), 1), componentId);
}

export async function setStackRoot(componentId: string, layout: ComponentLayout) {
  const stack = stackOf(componentId);
  const screen = createScreen(layout, 'setStackRoot');
  // How a modal is presented is said by its first screen, and must outlive that screen.
  const { modalPresentationStyle } = stack.screens[0].options;
  // Merging skips undefined, so when the first screen names no style the stack keeps its own.
  const options = combineOptions(stack.options, { modalPresentationStyle });
  // The first screen's key changes here, so the old screens are not reported as popped.
  const next = replaceStack(getTree(), { ...stack, options, screens: [screen] });
  return run({ name: 'setStackRoot', componentId }, next, screen.id);
}

export async function showModal(layout: StackLayout) {
  const modal = createStack(layout, 'showModal');
  // The last modal lies on top, and is the first that the back button closes.
  const next = { ...getTree(), modals: [...getTree().modals, modal] };
  return run({ name: 'showModal', layout: { id: modal.id } }, next, modal.id);
}

/** Dismisses the modal that holds the id, wherever it lies among the others. */
export async function dismissModal(componentId: string) {
  const tree = getTree();
  const modal =
    tree.modals.find((stack) => holds(stack, componentId)) ?? fail(`No modal holds "${componentId}"`);
  // Compares the nodes themselves, so only the modal found above goes.
  const modals = tree.modals.filter((other) => other !== modal);
  return run({ name: 'dismissModal', componentId }, { ...tree, modals }, modal.id);
}

export async function dismissAllModals() {
  // Succeeds with no modal open too, unlike `dismissModal`.
  await run({ name: 'dismissAllModals' }, { ...getTree(), modals: [] });
}

export async function showOverlay(layout: ComponentLayout) {
  const overlay = createScreen(layout, 'showOverlay');
  const next = { ...getTree(), overlays: [...getTree().overlays, overlay] };
  return run({ name: 'showOverlay', layout: { id: overlay.id } }, next, overlay.id);
}

export async function dismissOverlay(componentId: string) {
  const tree = getTree();
  const overlays = tree.overlays.filter(({ id }) => id !== componentId);
  // An equal length means that nothing was taken out.
  if (overlays.length === tree.overlays.length) fail(`No overlay has the id "${componentId}"`);
  return run({ name: 'dismissOverlay', componentId }, { ...tree, overlays }, componentId);
}

export async function dismissAllOverlays() {
  await run({ name: 'dismissAllOverlays' }, { ...getTree(), overlays: [] });
}
