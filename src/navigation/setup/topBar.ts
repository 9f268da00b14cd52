/*
 * Changes the top bar of a screen that is already shown. Each function shapes its part of the bar
 * and hands it to mergeTopBar, which merges it into one component and leaves the other parts as
 * they were. Buttons are replaced a whole side at a time, after generateButton has turned their
 * descriptions into options.
 */
import { nav_store } from '@/navigation/navStore';
import { onNavError } from '@/navigation/service/failures';
import { combineOptions } from '@/platform/navigator/combineOptions';
import { navigator } from '@/platform/navigator/navigator';
import type { TopBarOptions, TopBarTitle } from '@/platform/navigator/options';
import { os } from '@/platform/os/os';
import { em } from '@/styles/units';
import { type ButtonDescription, generateButton } from './buttons';
import { nav_options } from './navOptions';

/* How a screen changes its own top bar. Without a component id, most of these act on the current stack. */

type Side = 'left' | 'right';
type Descriptions = ButtonDescription | ButtonDescription[];

/**
 * The current stack steps in just for undefined, so an empty id changes nothing and gives false.
 */
function mergeTopBar(topBar: TopBarOptions | undefined, componentId = nav_store.getCurrentStack()) {
  if (componentId) navigator.mergeOptions(componentId, { topBar }).catch(onNavError);
  // Tells whether there was a component to address. A merge that fails later goes to onNavError
  // and does not alter this result.
  return Boolean(componentId);
}

/** Replaces the side's buttons. */
export const addButton = (descriptions: Descriptions, componentId?: string, side: Side = 'right') =>
  mergeTopBar({ [`${side}Buttons`]: [descriptions].flat().map(generateButton) }, componentId);

export const addLeftButton = (descriptions: Descriptions, componentId?: string) =>
  addButton(descriptions, componentId, 'left');

export const addRightButton = (descriptions: Descriptions, componentId?: string) =>
  addButton(descriptions, componentId, 'right');

export function addLoaderButton(componentId?: string, side: Side = 'right') {
  const style = os.isAndroid ? { borderWidth: 1, borderColor: 'transparent', paddingRight: em() } : undefined;
  return addButton({ component: { name: 'component.loading', props: { style } } }, componentId, side);
}

/**
 * An empty list overwrites the side's buttons, whereas leaving the field out would keep them.
 */
export const clearButtons = (side: Side, componentId?: string) => addButton([], componentId, side);

/** A text is shown as given. */
export function setTitle(title: string | TopBarTitle | undefined, componentId: string | undefined) {
  // There is no fallback to the current stack here, so a title without a component cannot land on
  // another screen.
  if (!componentId) return false;
  return mergeTopBar({ title: typeof title === 'object' ? title : { text: title ?? '' } }, componentId);
}

/**
 * Anything but a boolean gives false and leaves the bar as it is, so undefined does not hide it.
 */
export const switchHeader = (visible: boolean | undefined, componentId?: string) =>
  typeof visible === 'boolean' && mergeTopBar({ visible }, componentId);

/** Whatever the options leave out of the default look returns to it. */
export function updateTopBar(componentId: string | undefined, topBar: TopBarOptions) {
  if (!componentId) return false;
  // A plain merge would keep values from an earlier call. With { title } alone, the default
  // background and border are sent along and overwrite them.
  return mergeTopBar(combineOptions({ topBar: nav_options.topBar }, { topBar }).topBar, componentId);
}
