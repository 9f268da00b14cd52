import type { Options } from '@/platform/navigator/options';
import type { ComponentKind } from '@/platform/navigator/types';
import { isIn, new_screens } from './routes';
import type { TabScrollHandler } from './types';

type ActiveComponent = { name: string; type: ComponentKind };
type PendingComponent = { name: string; id: string };

let tabs: string[] = [];
let tab_index = 0;
let modals: string[] = [];
let nav_options: Options = {};
/** In the order in which they appeared. */
const active_components = new Map<string, ActiveComponent>();
const pending_components = new Map<ComponentKind, PendingComponent>();
const nav_quee: (() => unknown)[] = [];
const tab_scroll_refs = new Map<string | undefined, TabScrollHandler | undefined>();

const getCurrentTab = () => tabs[tab_index];
const getCurrentModal = () => modals.at(-1);

/** False while a "root." screen (loading, update, maintenance, invalid country) stands in for the tabs. */
const isReady = () => getCurrentTab()?.startsWith('root.') === false;

const activeEntries = (type?: ComponentKind) =>
  [...active_components]
    .filter(([, component]) => !type || component.type === type)
    .map(([id, component]): [string, ActiveComponent] => [id, { ...component }]);

const getActiveComponents = (type?: ComponentKind) => Object.fromEntries(activeEntries(type));

const getCurrentScreenInfo = () =>
  activeEntries('Component').filter(([, { name }]) => isIn(new_screens, name));

function getPendingComponents(): Partial<Record<ComponentKind, PendingComponent>>;
function getPendingComponents(type: ComponentKind): PendingComponent | null;
function getPendingComponents(type?: ComponentKind) {
  const copies = Object.fromEntries([...pending_components].map(([key, pending]) => [key, { ...pending }]));
  return type ? (copies[type] ?? null) : copies;
}

/** The app's picture of what the navigator shows, kept in step by `Listeners`, and the calls that wait for the tabs. */
export const nav_store = {
  isReady,

  saveOptions(options: Options) {
    nav_options = options;
  },
  getOptions: () => nav_options,

  addToQuee<Args extends unknown[]>(args: Args, fun: (...args: Args) => unknown) {
    nav_quee.push(() => fun(...args));
  },
  /** A call that throws, or that takes the tabs away, leaves those behind it for the next pass. */
  executeQuee() {
    while (nav_quee.length > 0 && isReady()) nav_quee.shift()?.();
  },

  setTabs(ids: string | string[]) {
    tabs = [ids].flat();
    tab_index = 0;
  },
  setTabIndex(index: number | string) {
    tab_index = Number(index) || 0;
  },
  getTabs: () => [...tabs],
  getTabIndex: () => tab_index,
  getCurrentTab,
  getIndexForTab: (id: string) => Math.max(0, tabs.indexOf(id)),

  addModal(id: string) {
    modals = [...modals, id];
  },
  /** Takes the id, since the modal that closed need not be the top one. */
  removeModal(id: string) {
    modals = modals.filter((other) => other !== id);
  },
  clearModals() {
    modals = [];
  },
  hasModals: () => modals.length > 0,
  getModals: () => [...modals],
  getCurrentModal,
  getCurrentStack: () => getCurrentModal() ?? getCurrentTab(),

  getTabScrollRef: (id: string) => tab_scroll_refs.get(id),
  setTabScrollRef(id: string, handler: TabScrollHandler | undefined) {
    tab_scroll_refs.set(id, handler);
  },
  getCurrentTabScrollRef: () => tab_scroll_refs.get(getCurrentTab()),

  setPendingComponent(id: string, name: string, type: ComponentKind) {
    pending_components.set(type, { name, id });
    return getPendingComponents(type);
  },
  getPendingComponents,

  addActiveComponent(id: string, name: string, type: ComponentKind) {
    active_components.delete(id);
    active_components.set(id, { name, type });
    return getActiveComponents(type);
  },
  removeActiveComponent(id: string, _name: string, type: ComponentKind) {
    active_components.delete(id);
    return getActiveComponents(type);
  },
  getActiveComponents,
  isActiveComponent: (id: string) => active_components.has(id),

  getCurrentScreenInfo,
  getCurrentScreen: () => getCurrentScreenInfo().at(-1)?.[0],
  getCurrentScreenName: () => getCurrentScreenInfo().at(-1)?.[1].name,
};

/** Runs the function now, or once the tabs are set; then there is no result. */
export function executeWhenReady<Args extends unknown[], Result>(
  fun: (...args: Args) => Result,
  ...args: Args
) {
  if (isReady()) return fun(...args);
  nav_store.addToQuee(args, fun);
  return undefined;
}
