/** React's own record of a mounted element. */
export type Fiber = { type: unknown; return: Fiber | null; pendingProps: Record<string, unknown> };

/** The props that cross to the native side, with those that the host reads spelled out. */
export type Props = Record<string, unknown> & {
  accessibilityLabel?: string;
  accessibilityRole?: string;
  accessibilityState?: { disabled?: boolean; checked?: boolean; selected?: boolean };
  placeholder?: string;
  role?: string;
  testID?: string;
  text?: string;
};

/** Worklets copy plain objects. Like a phone's host objects, a view says yes to every `in`, by which they leave it opaque. */
export class View {
  constructor(
    readonly tag: number,
    readonly name: string,
    readonly fiber: Fiber,
    readonly props: Props,
    readonly children: View[] = [],
  ) {
    // biome-ignore lint/correctness/noConstructorReturn: see above.
    return new Proxy(this, { has: () => true });
  }
}

/** The views and all that is inside them, in drawing order. */
export function descendants(views: View[], childrenOf = (view: View) => view.children, found: View[] = []) {
  for (const view of views) {
    found.push(view);
    descendants(childrenOf(view), childrenOf, found);
  }
  return found;
}

function componentsAround({ return: parent }: Fiber): string[] {
  if (!parent) return [];
  const name = typeof parent.type === 'function' ? parent.type.name : '';
  return name && name !== 'View' ? [name, ...componentsAround(parent)] : componentsAround(parent);
}

/** The view and the nearest components around it, for a fault's description. */
export function describe({ name, fiber }: View) {
  const owners = componentsAround(fiber).slice(0, 8);
  return `${name} in ${owners.join(' < ')}`;
}
