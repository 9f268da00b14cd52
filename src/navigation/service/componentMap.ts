/*
 * Answers which names are registered and which instances are open. Each function reads the
 * navigator's registry when called, so a result does not follow later changes.
 */
import { navigator } from '@/platform/navigator/navigator';

/** A name's one open instance, or all of them, oldest first. */
type Instances = Record<string, string | string[]>;

export const getNavStore = navigator.getRegistry;

export const isRegistered = (name: string) => Object.hasOwn(getNavStore().componentsByName, name);

export const openInstancesOf = (route: string) =>
  Object.entries(getNavStore().componentsInstancesById)
    .filter(([, { componentName }]) => componentName === route)
    .map(([id]) => id);

/** Every registered name, and the open instances by name. */
export function flatMap() {
  const { componentsByName, componentsInstancesById } = getNavStore();
  const current: Record<'tabs' | 'rest' | 'named' | 'custom', Instances> = {
    tabs: {},
    rest: {},
    named: {},
    custom: {},
  };

  for (const [id, { componentName: name }] of Object.entries(componentsInstancesById)) {
    const isTabRoot = id.startsWith('tab.');
    // Id `tab.home` of `home` goes to `tabs` and `named`. Otherwise an id equal to its name goes
    // to `rest` and `custom`.
    const groups = [
      isTabRoot ? current.tabs : current.rest,
      isTabRoot || name !== id ? current.named : current.custom,
    ];
    for (const group of groups) {
      const known = group[name];
      // The first id is stored as a plain string, the second makes a pair, and `flat` keeps a
      // third from nesting.
      group[name] = known ? [known, id].flat() : id;
    }
  }

  const names = Object.keys(componentsByName).sort();
  return { all: Object.fromEntries(names.map((name) => [name, name])), current };
}
