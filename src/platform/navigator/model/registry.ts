/*
 * Holds the registered components and turns layouts into the nodes of the tree. Tabs are built
 * from stacks and stacks from screens, and each screen's options are settled as it is built.
 * Nothing here touches the tree, so a layout that throws halfway changes nothing on show.
 */
import type { ComponentType } from 'react';
import { combineOptions } from '@/platform/navigator/combineOptions';
import type {
  CommandName,
  ComponentLayout,
  OptionProcessor,
  Registration,
  StackLayout,
  TabsLayout,
} from '@/platform/navigator/types';
import type { ScreenNode, StackNode, TabsNode } from './tree';

type HostedComponent = ComponentType<{ componentId: string }>;

export const registrations = new Map<string, Registration>();
export const processors = new Set<OptionProcessor>();

/**
 * Keyed by the registration, not the name, so a name registered anew with another object gets its
 * new component. Keeping the result gives React the same component type each time, without which
 * screens would remount.
 */
const components = new WeakMap<Registration, HostedComponent>();
/**
 * Counts on across all kinds and is never reset, so no key comes twice.
 */
let lastKey = 0;

function registrationOf(name: string) {
  const registration = registrations.get(name);
  if (!registration) throw new Error(`No component is registered as "${name}"`);
  return registration;
}

export function componentOf(name: string) {
  const registration = registrationOf(name);
  // Which props a name takes is the contract of the route types, above this layer.
  const component = components.get(registration) ?? (registration.getComponent() as HostedComponent);
  components.set(registration, component);
  return component;
}

export function staticOptionsOf(name: string) {
  const options = registrations.get(name)?.options;
  return (typeof options === 'function' ? options() : options) ?? {};
}

function identify(kind: string, id: string | undefined) {
  const key = `${kind}${++lastKey}`;
  return { key, id: id ?? key };
}

export function createScreen(
  { name, id, props = {}, options }: ComponentLayout,
  command: CommandName,
): ScreenNode {
  // Called for its error alone: `staticOptionsOf` would take an unknown name for one without
  // options.
  registrationOf(name);
  // The layout's options win over the static ones, and each processor gets the result of the one
  // before.
  const processed = [...processors].reduce(
    (current, process) => process(current, command),
    combineOptions(staticOptionsOf(name), options),
  );
  return { ...identify('Component', id), name, props, options: processed };
}

export function createStack({ id, children, options = {} }: StackLayout, command: CommandName): StackNode {
  const [first, ...rest] = children.map((child) => createScreen(child, command));
  // Other code reads a stack's first screen without a check.
  if (!first) throw new Error('A stack needs a screen');
  return { ...identify('Stack', id), type: 'Stack', screens: [first, ...rest], options };
}

export function createTabs({ id, children, options = {} }: TabsLayout): TabsNode {
  const stacks = children.map((child) => createStack(child, 'setRoot'));
  const index = options.bottomTabs?.currentTabIndex ?? 0;
  // Only the tab that opens first counts as visited.
  return { ...identify('BottomTabs', id), type: 'BottomTabs', stacks, index, visited: [index], options };
}
