/*
 * Reads a parameter of the current route, either from a screen's navigation object or, given null,
 * from the app-wide source behind a port. The route is found first, then the value is looked up
 * and compared with the requested kind by type.
 */
import { noop } from 'es-toolkit';
import { Logger } from '@/utils/log/logger';
import { navigationParamsSource } from './ports';

type Route = { params?: Record<string, unknown> };
export type ScreenNavigation = { state: Route & { routes?: Route[]; index?: number } };

/**
 * standIn is a function so that each caller gets its own object or array and can change it without
 * affecting others.
 */
type Kind = { accepts(value: unknown): boolean; standIn(): unknown };

const ofType = (type: string, standIn: Kind['standIn']): Kind => ({
  accepts: (value) => typeof value === type,
  standIn,
});

const KINDS: [names: string[], kind: Kind][] = [
  [['func', 'function'], ofType('function', () => noop)],
  [['obj', 'object'], ofType('object', () => ({}))],
  [['arr', 'array'], { accepts: Array.isArray, standIn: () => [] }],
  [['str', 'string'], ofType('string', () => '')],
  [['int', 'num', 'integer', 'number'], ofType('number', () => 0)],
  [['bool', 'boolean'], ofType('boolean', () => false)],
];

export const getNavigationService = () => navigationParamsSource.get();

/** The current route of a screen's navigation object, or with null that of the whole app. */
export function getNavCurrentRoute(navigation: ScreenNavigation | null): Route | undefined {
  Logger.dumpLog(navigation?.state);
  if (navigation) {
    const { state } = navigation;
    // A navigator's state lists routes, and a missing index means the first; without a list the
    // state is itself the route.
    return state.routes ? state.routes[state.index ?? 0] : state;
  }
  try {
    return { params: getNavigationService().getParams() };
  } catch (error) {
    Logger.error('getNavCurrentRoute', error);
    return undefined;
  }
}

/** A parameter of the current route. Given a kind, one of another kind is replaced by an empty value. */
export function getNavParam(navigation: ScreenNavigation | null, name: string, kindName = '') {
  const params = getNavCurrentRoute(navigation)?.params;
  if (!params) Logger.error('getNavParam: the route has no parameters', name);
  // typeof null is 'object', so null would pass as an object; undefined fails that test and
  // becomes {}.
  const unreadable = kindName.startsWith('obj') ? undefined : null;
  const value = params ? params[name] : unreadable;

  const kind = KINDS.find(([names]) => names.includes(kindName))?.[1];
  // With no kind, or an unknown one, the value is returned as it is. Nothing is converted: '5'
  // asked for as int gives 0, not 5.
  return !kind || kind.accepts(value) ? value : kind.standIn();
}

export const getCurrentNavParam = (name: string, kindName?: string) => getNavParam(null, name, kindName);
