/*
 * Applies the app-wide look and behaviour to the navigator: the root layout, default options,
 * icons and the processor that adds close buttons. Defaults are set as a whole, while tabs that
 * exist already are changed through a merge into each tab's id. The icon functions resolve once
 * the navigator has accepted every change and reject if one fails.
 */
import { _ } from '@/i18n/translate';
import { nav_store } from '@/navigation/navStore';
import { addGlobalListeners } from '@/navigation/service/globalListeners';
import { combineOptions } from '@/platform/navigator/combineOptions';
import { navigator } from '@/platform/navigator/navigator';
import type { Options } from '@/platform/navigator/options';
import type { OptionProcessor, RootLayout } from '@/platform/navigator/types';
import { generateButton } from './buttons';
import { navIcons, tabs } from './navIcons';
import { nav_options } from './navOptions';

export const setRoot = (
  root: RootLayout['root'],
  modals?: RootLayout['modals'],
  overlays?: RootLayout['overlays'],
) => navigator.setRoot({ root, modals, overlays });

export const setDefaultOptions = () => navigator.setDefaultOptions(nav_options);

/**
 * Layers the given options over nav_options and those in the store, so a caller passes just what
 * differs.
 */
export const mergeDefaultOptions = (options: Options) =>
  navigator.setDefaultOptions(combineOptions(nav_options, nav_store.getOptions(), options));

export const updateTabOptions = (options: Options) =>
  Promise.all(tabs.map((tab) => navigator.mergeOptions(`tab.${tab}`, options)));

export const applyTabIcons = () =>
  Promise.all(tabs.map((tab) => navigator.mergeOptions(`tab.${tab}`, { bottomTab: navIcons.tabbar[tab] })));

export function applyHeaderIcons() {
  // The label is translated when this runs, so a change of language needs another call.
  const options = { topBar: { backButton: { ...navIcons.header.back, label: _('actions.back') } } };
  return Promise.all([mergeDefaultOptions(options), updateTabOptions(options)]);
}

export async function loadAndApplyAllIcons() {
  await Promise.all([applyTabIcons(), applyHeaderIcons()]);
}

/** The first screen of a modal has the close button on its left, whatever it asked for. */
const withCloseButton: OptionProcessor = (options, command) =>
  command === 'showModal' || (command === 'setStackRoot' && nav_store.hasModals())
    ? combineOptions(options, { topBar: { leftButtons: [generateButton('close')] } })
    : options;

/**
 * Has to run before the first modal opens, or that modal's screen gets no close button.
 */
export function addProcessors() {
  navigator.addOptionProcessor(withCloseButton);
  addGlobalListeners();
}
