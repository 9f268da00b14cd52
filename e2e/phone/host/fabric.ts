/*
 * Stands in for the native side of React Native's renderer. React creates and clones views through
 * `binding`, and `completeRoot` then makes the finished set the current tree. `mounted` keeps the
 * latest view for each tag, so `current`, `parentOf` and the measuring methods can start from an
 * older copy. Events go the other way, through `send` to the handler that React registered, and
 * whatever the checks find on the way is reported to `fault`.
 */
import { noop } from 'es-toolkit';
import type { Fault } from './basics';
import type { Clock } from './clock';
import { createMeasuring, guessFrame } from './layout';
import type { Network } from './network';
import { addressesIn, dropsLabel, faultsOfProps, holdsRawText } from './viewFaults';
import { describe, type Fiber, type Props, View } from './views';

type Dispatch = (target: Fiber, type: string, event: object) => void;
type Surroundings = { clock: Clock; network: Network; fault: Fault; canMake: (name: string) => boolean };

/** React Native's native renderer: it keeps the tree of views, and sends their events to React. */
export function createFabric({ clock, network, fault, canMake }: Surroundings) {
  const mounted = new Map<number, { view: View; parent?: View }>();
  const commands = new Map<string, (view: View, args: unknown[]) => void>();
  let roots: View[] = [];
  let dispatch: Dispatch = noop;

  const current = (view: View) => mounted.get(view.tag)?.view ?? view;
  // `event` is spread last, so a caller can replace the target or the time. Until a handler is
  // registered the event goes nowhere.
  const send = (view: View, type: string, event: object = {}) =>
    dispatch(view.fiber, type, { target: view.tag, timeStamp: clock.elapsed, ...event });

  // `changed` holds just the new props, so a clone does not report again what its earlier copy
  // already did.
  function check(view: View, changed: Props) {
    for (const found of faultsOfProps(view, changed)) fault(`${found} of ${describe(view)}`);
    for (const address of addressesIn(changed)) network.admits(address);
    return view;
  }

  function createNode(tag: number, name: string, _root: number, props: Props | null, fiber: Fiber) {
    const view = new View(tag, name, fiber, { ...props });
    if (!canMake(name)) fault(`No linked package has the native view ${describe(view)}`);
    if (dropsLabel(view)) fault(`The label is dropped by ${describe(view)}`);
    return check(view, view.props);
  }

  // The copy keeps tag and fiber, which is how `mounted` sees it as a new version of the same
  // view.
  const clone = ({ tag, name, fiber, props }: View, children: View[], changed: Props = {}) =>
    check(new View(tag, name, fiber, { ...props, ...changed }, children), changed);

  function mount(view: View, parent?: View) {
    const before = mounted.get(view.tag)?.view;
    mounted.set(view.tag, { view, parent });
    // The same object means an unchanged subtree, so the walk stops here. Its parent may be a new
    // copy, and was stored above.
    if (before === view) return;
    if (holdsRawText(view)) fault(`Text outside a Text in ${describe(view)}`);
    // Sent when a view first mounts with `onLayout` or gains it, not for each copy. Even with 0
    // the clock waits a millisecond, so the event comes after the whole tree is mounted.
    if (view.props.onLayout && !before?.props.onLayout)
      clock.after(0, () => send(view, 'topLayout', { layout: guessFrame(view) }));
    for (const child of view.children) mount(child, view);
  }

  const measuring = { ...createMeasuring(current), setNativeProps: check };

  return {
    roots: () => roots,
    parentOf: (view: View) => mounted.get(view.tag)?.parent,
    current,
    send,
    measuring,
    /** What a view does when the app commands it. Other commands, such as to scroll, do nothing. */
    commands,

    /** The app's `nativeFabricUIManager`. */
    binding: {
      ...measuring,
      createNode,
      cloneNodeWithNewChildren: (view: View) => clone(view, []),
      cloneNodeWithNewProps: (view: View, props: Props) => clone(view, view.children, props),
      cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => clone(view, [], props),
      appendChild: (parent: View, child: View) => parent.children.push(child),
      createChildSet: () => [],
      appendChildToSet: (set: View[], child: View) => set.push(child),
      // Views count as mounted only from here, since React may build nodes that it never commits.
      completeRoot(_root: number, set: View[]) {
        roots = set;
        for (const view of set) mount(view);
      },
      registerEventHandler(handler: Dispatch) {
        dispatch = handler;
      },
      findShadowNodeByTag_DEPRECATED: (tag: number) => mounted.get(tag)?.view,
      configureNextLayoutAnimation: noop,
      dispatchCommand: (view: View, name: string, args: unknown[]) => commands.get(name)?.(view, args),
      sendAccessibilityEvent: noop,
      setIsJSResponder: noop,
      unstable_DefaultEventPriority: 0,
      unstable_DiscreteEventPriority: 1,
      unstable_ContinuousEventPriority: 2,
      unstable_IdleEventPriority: 3,
      unstable_getCurrentEventPriority: () => 0,
    },
  };
}

export type Fabric = ReturnType<typeof createFabric>;
