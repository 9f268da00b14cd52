import { isFunction } from '@/utils/data/typeTests';

/** The developer-build switch. Off in every build that ships. */
export const DEBUG: boolean = false;
export const IS_DEBUGGING: boolean = false;

/** Services by name, for the developer tools. An entry is a getter of its object, or the object itself. */
export const debugRegistry: Record<string, unknown> = {};

export function setGlobalMe(object: unknown, name: string, asGetter = true) {
  debugRegistry[name] = asGetter ? () => object : object;
}

/** The object behind an entry of either form. */
export function getGlobalMe(name: string): unknown {
  const entry = debugRegistry[name];
  return isFunction(entry) ? entry() : entry;
}
