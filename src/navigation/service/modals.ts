/*
 * Opens and closes modals, each shown as a stack with the route's screen as its root. Opening
 * checks what is in front, then either returns to that stack's root or shows a new stack without
 * waiting for it. closeModal and closeAllModals settle as a boolean, with failures handed to
 * traceAsFalse.
 */
import { modal_sheet_screens } from '@/navigation/modalRoutes';
import { nav_store } from '@/navigation/navStore';
import type { ParamsThen, RouteProps } from '@/navigation/params/routeParams';
import { isIn, type RouteName } from '@/navigation/routes';
import type { ModalOptions } from '@/navigation/types';
import { navigator } from '@/platform/navigator/navigator';
import { openInstancesOf } from './componentMap';
import { onNavError, traceAsFalse } from './failures';
import { createStackChild } from './layouts';
import { forgetLastNavigation } from './repeatGuard';
import { pop, popToRoot } from './stacks';

export function openModalByName(
  route: string,
  props?: object,
  { canOpenTwice, ...options }: ModalOptions = {},
) {
  const isSheet = isIn(modal_sheet_screens, route);
  // Clears the repeat key, so the same sheet can be opened again at once. With the key kept,
  // isRepeat would answer the second navigateByName call with 0.
  if (isSheet) forgetLastNavigation();

  const first = navigator.getFirstInFront();
  if (first?.name === route && !canOpenTwice) return popToRoot(first.id);

  const child = createStackChild(route, props, {
    modalPresentationStyle: isSheet ? 'pageSheet' : 'fullScreen',
    ...options,
  });
  navigator.showModal({ type: 'Stack', children: [child] }).catch(onNavError);
  return true;
}

type OpenModal = <Route extends RouteName>(
  route: Route,
  ...rest: ParamsThen<RouteProps<Route>, ModalOptions>
) => ReturnType<typeof openModalByName>;

/** Hands the props over unchanged. When the stack in front began with the route, it returns there instead. */
export const openModal: OpenModal = (route, ...[props, options]) => openModalByName(route, props, options);

export const reopenModal: OpenModal = (route, ...[props, options]) => {
  // Asked for before the new modal, since the reverse order would dismiss the new one too.
  closeAllModals();
  return openModalByName(route, props, options);
};

const succeeded = () => true;

export function closeModal(componentId?: unknown): Promise<boolean> {
  const id = typeof componentId === 'string' ? componentId : nav_store.getCurrentModal();
  return navigator.dismissModal(id ?? '').then(succeeded, traceAsFalse);
}

export const closeAllModals = (): Promise<boolean> =>
  navigator.dismissAllModals().then(succeeded, traceAsFalse);

export function closeModalsForRoute(route: RouteName) {
  for (const id of openInstancesOf(route).reverse()) closeModal(id);
}

export async function backOrClose(componentId?: unknown) {
  // The comparison is strict, so a pop that resolves to undefined still counts as done and leaves
  // the modal open.
  return (await pop(componentId)) !== false || closeModal(componentId);
}
