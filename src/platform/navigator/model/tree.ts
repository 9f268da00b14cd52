import { combineOptions } from '@/platform/navigator/combineOptions';
import type { Options } from '@/platform/navigator/options';

/** An id may come back with a new root; a `key` never does, so the new node mounts afresh. */
type Node = { id: string; key: string; options: Options };

export type ScreenNode = Node & { name: string; props: object };
export type StackNode = Node & { type: 'Stack'; screens: [ScreenNode, ...ScreenNode[]] };
export type TabsNode = Node & { type: 'BottomTabs'; stacks: StackNode[]; index: number; visited: number[] };

/** Everything that is open. Never changed in place, so a view redraws only for the node that changed. */
export type Tree = {
  root?: StackNode | TabsNode;
  modals: StackNode[];
  overlays: ScreenNode[];
  defaults: Options;
};

export const EMPTY_TREE: Tree = { modals: [], overlays: [], defaults: {} };

export const topOf = (stack: StackNode) => stack.screens.at(-1) ?? stack.screens[0];

export const holds = (stack: StackNode, id: string) =>
  stack.id === id || stack.screens.some((screen) => screen.id === id);

export function allStacks({ root, modals }: Tree) {
  if (!root) return modals;
  return [...(root.type === 'Stack' ? [root] : root.stacks), ...modals];
}

export const allScreens = (tree: Tree) => [
  ...allStacks(tree).flatMap((stack) => stack.screens),
  ...tree.overlays,
];

export function frontStack({ root, modals }: Tree) {
  return modals.at(-1) ?? (root?.type === 'BottomTabs' ? root.stacks[root.index] : root);
}

/** The one screen in front, and the overlays above it. */
export function shownScreens(tree: Tree) {
  const stack = frontStack(tree);
  return stack ? [topOf(stack), ...tree.overlays] : tree.overlays;
}

export function modalTraits(tree: Tree, modal: StackNode) {
  const first = combineOptions(tree.defaults, modal.options, modal.screens[0].options);
  return {
    presentation: first.modalPresentationStyle ?? 'fullScreen',
    dismissible: combineOptions(first, topOf(modal).options).modal?.swipeToDismiss !== false,
  };
}

export function replaceStack(tree: Tree, next: StackNode): Tree {
  const swap = (stack: StackNode) => (stack.key === next.key ? next : stack);
  const { root, modals } = tree;
  if (!root || holdsKey(modals, next.key)) return { ...tree, modals: modals.map(swap) };
  return { ...tree, root: root.type === 'Stack' ? swap(root) : { ...root, stacks: root.stacks.map(swap) } };
}

const holdsKey = (nodes: Node[], key: string) => nodes.some((node) => node.key === key);

/** Changes the screen or overlay with the id; a stack's id stands for its top screen. */
export function updateScreen(tree: Tree, id: string, change: (screen: ScreenNode) => ScreenNode) {
  const stack = allStacks(tree).find((candidate) => holds(candidate, id));
  const targetId = stack?.id === id ? topOf(stack).id : id;
  const apply = (screen: ScreenNode) => (screen.id === targetId ? change(screen) : screen);
  if (stack) {
    const [first, ...rest] = stack.screens;
    return replaceStack(tree, { ...stack, screens: [apply(first), ...rest.map(apply)] });
  }
  const isOverlay = tree.overlays.some((overlay) => overlay.id === id);
  return isOverlay ? { ...tree, overlays: tree.overlays.map(apply) } : undefined;
}

/** Keeps the first `count` screens, and always the first. */
export function trimStack(tree: Tree, stack: StackNode, count: number) {
  if (count >= stack.screens.length) return tree;
  return replaceStack(tree, { ...stack, screens: [stack.screens[0], ...stack.screens.slice(1, count)] });
}

export function selectTab(tree: Tree, index: number): Tree {
  const { root } = tree;
  if (root?.type !== 'BottomTabs' || root.index === index || !root.stacks[index]) return tree;
  return { ...tree, root: { ...root, index, visited: [...new Set([...root.visited, index])] } };
}
