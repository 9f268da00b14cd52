/*
 * Turns a route name and loose parameters into a tab switch, a modal or a push. The typed
 * functions all end in navigateByName, which checks the name, drops an immediate repeat and lets
 * eligibleRoute replace the route before open picks the way to show it. Failures of the push
 * itself arrive later at onNavError, so a result of true means that the navigation was issued, not
 * that it finished.
 */
import { modal_screens, must_be_in_modal_screens } from '@/navigation/modalRoutes';
import { executeWhenReady, nav_store } from '@/navigation/navStore';
import type { ParamsThen, RouteParams } from '@/navigation/params/routeParams';
import { isDeveloperRoute, isIn, isTab, type RouteName } from '@/navigation/routes';
import type { NavOptions, NavResult, QueuedNavResult } from '@/navigation/types';
import { navigator } from '@/platform/navigator/navigator';
import { isDevMode } from '@/runtime/devMode';
import { setGlobalMe } from '@/utils/log/debug';
import { isRegistered } from './componentMap';
import { eligibleRoute } from './eligibility';
import { onNavError, traceAsFalse } from './failures';
import { createStackChild } from './layouts';
import { openModalByName } from './modals';
import { isRepeat } from './repeatGuard';
import { stackOrCurrent } from './stacks';
import { navToTab } from './tabs';
import { toProps } from './toProps';

function open(
  name: string,
  props: object,
  { notAsModal, openInModal, nested, componentId, ...options }: NavOptions,
) {
  // Such a route needs a modal around it, not one of its own: with a modal already open it may be
  // pushed onto the current stack.
  const needsModal = isIn(must_be_in_modal_screens, name) && !nav_store.hasModals();

  // notAsModal outranks the other conditions, even openInModal and needsModal.
  if (!notAsModal && (openInModal || needsModal || isIn(modal_screens, name))) {
    openModalByName(name, props, options);
  } else if (!nested && isTab(name)) {
    navToTab(`tab.${name}`, true, props);
  } else {
    navigator.push(stackOrCurrent(componentId), createStackChild(name, props, options)).catch(onNavError);
  }
}

/**
 * `navigate` for a name that the compiler cannot check, such as one from a link. Whatever follows
 * a "/" in the route is ignored. Never throws.
 */
export function navigateByName(route: string, params?: unknown, options?: NavOptions): NavResult {
  try {
    const [name = ''] = route.split('/');
    if (isDeveloperRoute(name) && !isDevMode()) return traceAsFalse(`"${name}" opens only in developer mode`);
    if (!isRegistered(name)) return traceAsFalse(`"${name}" is not registered`);
    // Comes after the name checks, because isRepeat stores the key as it compares: a refused name
    // must not replace the last one. The key takes the whole route, so "a/1" and "a/2" count as
    // different although both open "a".
    if (isRepeat(route, params, options)) return 0;

    const allowed = eligibleRoute(name);
    // Should landing be refused as well, the next call has the same key and ends at isRepeat with
    // 0 instead of recursing on.
    if (!allowed) return navigateByName('landing', { slug: 'app-404' });
    // The replacement runs through every check again, so eligibleRoute has to accept a name that
    // it gave out itself.
    if (allowed !== name) return navigateByName(allowed, params, options);

    open(name, toProps(params), options ?? {});
    setGlobalMe(() => navigateByName(route, params, options), 'navToLastScreen');
    return true;
  } catch (error) {
    return traceAsFalse(error);
  }
}

export const navigateByNameWhenReady = (route: string, params?: unknown, options?: NavOptions) =>
  executeWhenReady(navigateByName, route, params, options);

type Navigate<Result> = <Route extends RouteName>(
  route: Route,
  ...rest: ParamsThen<RouteParams<Route>, NavOptions>
) => Result;

/** Switches to the route's tab, opens it as a modal or pushes it, as the route tables say. */
export const navigate: Navigate<NavResult> = (route, ...[params, options]) =>
  navigateByName(route, params, options);

export const navigateWhenReady: Navigate<QueuedNavResult> = (route, ...[params, options]) =>
  navigateByNameWhenReady(route, params, options);

export function navigateFrom<Route extends RouteName>(
  componentId: string | undefined,
  route: Route,
  ...[params, options]: ParamsThen<RouteParams<Route>, NavOptions>
): NavResult {
  // Without a component id nothing opens. The id is spread last, so it wins over one in the
  // options.
  return componentId ? navigateByName(route, params, { ...options, componentId }) : false;
}
