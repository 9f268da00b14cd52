/*
 * Turns a route name and raw link parameters into a navigation, but only for routes listed in
 * LINKED_ROUTES; an unlisted name, or parameters that the route's reader rejects, give false and
 * open nothing.
 */
import type { LinkParams } from '@/links/grammar/read';
import { LINKED_ROUTES } from '@/links/params/linkedRoutes';
import { NS } from '@/navigation/NavigationService';
import type { QueuedNavResult } from '@/navigation/types';

const isLinked = (route: string): route is keyof typeof LINKED_ROUTES => Object.hasOwn(LINKED_ROUTES, route);

/** Opens a route with what it takes of a link's parameters. */
export function openRoute(route: string, given: LinkParams = {}): QueuedNavResult {
  const params = isLinked(route) && LINKED_ROUTES[route](given);
  return params ? NS.navigateByNameWhenReady(route, params) : false;
}
