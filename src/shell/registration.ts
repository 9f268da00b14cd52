/*
 * Registers screens, widgets and overlays with the navigator. All of them pass through
 * registerSingleScreen, which wraps the component in the store provider. Routes take a longer way
 * through registerRoute, which also records the name, defers loading and may add the cart buttons.
 */
import type { ComponentType, JSXElementConstructor } from 'react';
import { overlayComponents } from '@/components/modals/overlays/overlayComponents';
import { isIn, new_screens, routes_with_cart_icon } from '@/navigation/routes';
import { getDefaultCartButtons } from '@/navigation/setup/buttons';
import { combineOptions } from '@/platform/navigator/combineOptions';
import { lazyComponent } from '@/platform/navigator/lazyComponent';
import { navigator } from '@/platform/navigator/navigator';
import type { Options } from '@/platform/navigator/options';
import { setGlobalMe } from '@/utils/log/debug';
import { screens } from './screens/allScreens';
import { devOnlyScreens } from './screens/demos';
import type { AnyScreenDeclaration } from './screens/types';
import { widgets } from './widgets';
import { type WrapperOptions, withStoreProvider } from './wrapper/withStoreProvider';

/** The registered route names, in the order of registration. */
export const routes: string[] = [];

/**
 * Options go to the navigator, and whatever else is passed goes to the store wrapper.
 */
export function registerSingleScreen(
  name: string,
  Screen: JSXElementConstructor<never>,
  { options, ...wrapping }: WrapperOptions & { options?: () => Options } = {},
) {
  // The wrapper is made inside getComponent, so nothing is wrapped until the navigator asks for
  // the component.
  navigator.registerComponent(name, { getComponent: () => withStoreProvider(Screen, wrapping), options });
}

/**
 * The prefix is part of the registered name: a widget keyed `Banner` would be registered as
 * `component.Banner`.
 */
export const registerComponent = (name: string, Widget: JSXElementConstructor<never>) =>
  registerSingleScreen(`component.${name}`, Widget, { bare: true });

export function registerCustomComponents() {
  for (const [name, Widget] of Object.entries(widgets)) registerComponent(name, Widget);
}

function registerRoute(route: string, { load, options, extraOptions }: AnyScreenDeclaration) {
  // Settled once at registration, while the buttons themselves are built each time the options
  // function runs.
  const hasCart = isIn(routes_with_cart_icon, route);
  routes.push(route);
  registerSingleScreen(route, lazyComponent(load as () => Promise<ComponentType>), {
    extraOptions,
    // A route outside the cart list starts from an empty object, and a declaration without options
    // adds nothing.
    options: () =>
      combineOptions(hasCart ? { topBar: { rightButtons: getDefaultCartButtons() } } : {}, options?.()),
  });
}

export function registerScreens() {
  // The list sets both the order and the choice: a declaration in `screens` that is not listed is
  // not registered here, and a listed route must have a declaration.
  for (const route of new_screens) registerRoute(route, screens[route]);
  registerCustomComponents();
  setGlobalMe(navigator, 'Navigation');
}

/**
 * These routes are appended to the same `routes` array, so their place in it depends on when this
 * is called.
 */
export function registerDevOnlyScreens() {
  for (const [route, declaration] of Object.entries(devOnlyScreens)) registerRoute(route, declaration);
}

export function registerOverlays() {
  // Overlay options are a fixed object, wrapped in a function because registration takes one.
  // Overlay names are not added to `routes`.
  for (const [name, { component, options }] of Object.entries(overlayComponents))
    registerSingleScreen(name, component, { bare: true, options: () => options });
}
