import { nav_store } from '@/navigation/navStore';
import type { ParamsThen, RouteProps } from '@/navigation/params/routeParams';
import type { RouteName } from '@/navigation/routes';
import type { ScreenOptions } from '@/navigation/types';
import { navigator } from '@/platform/navigator/navigator';
import { traceAsFalse } from './failures';
import { createStackChild } from './layouts';

/** These calls are used as press handlers too, so only a text counts as an id. */
export const stackOrCurrent = (id: unknown) =>
  typeof id === 'string' ? id : (nav_store.getCurrentStack() ?? '');

export const pop = (componentId?: unknown) => navigator.pop(stackOrCurrent(componentId)).catch(traceAsFalse);

export const popTo = (componentId: string) => navigator.popTo(componentId).catch(traceAsFalse);

export const popToRoot = (componentId?: unknown) =>
  navigator.popToRoot(stackOrCurrent(componentId)).catch(traceAsFalse);

/** Makes the route the only screen of the component's stack. The props are handed over unchanged. */
export async function replaceRoot<Route extends RouteName>(
  componentId: string | undefined,
  route: Route,
  ...[props, options]: ParamsThen<RouteProps<Route>, ScreenOptions>
) {
  if (!componentId) return false;
  return navigator.setStackRoot(componentId, createStackChild(route, props, options)).catch(traceAsFalse);
}
