/*
 * Turns navigator events into updates of `nav_store`. Commands record tabs, default options and
 * opened modals, lifecycle events record pending and active components, and a dismissal removes
 * its modal. Tab changes come from a press on the tab bar or from a `mergeOptions` command, and
 * both go through `tabSwitched`.
 */
import { nav_store } from '@/navigation/navStore';
import type { ButtonEvent, Command, ComponentEvent, ModalEvent } from '@/platform/navigator/types';
import { Logger } from '@/utils/log/logger';
import { closeModal } from './modals';
import { navigate } from './navigate';
import { openRootOverlays } from './rootOverlays';
import { onSameTabPressed } from './tabs';

function tabSwitched(index: number, previousIndex: number, afterSwitch?: (tabId: string) => void) {
  nav_store.setTabIndex(index);
  const tabId = nav_store.getCurrentTab();
  if (!tabId) return;
  // Moving from 0 to 2 runs the callback. Getting 2 while on 2 means the tab was chosen again,
  // which counts only when the component with the tab's id is the active one.
  if (index !== previousIndex) afterSwitch?.(tabId);
  else if (nav_store.isActiveComponent(tabId)) onSameTabPressed(tabId);
}

/** Keeps `nav_store` in step with the navigator, and serves the top-bar buttons that every screen shares. */
export const Listeners = {
  tabSwitched,

  command(command: Command) {
    switch (command.name) {
      case 'setRoot':
        nav_store.setTabs(command.layout.root.firstScreenIds);
        openRootOverlays(true);
        break;
      case 'setDefaultOptions':
        nav_store.saveOptions(command.options);
        break;
      case 'mergeOptions': {
        const index = command.options.bottomTabs?.currentTabIndex;
        // The stored index is read as an argument, before `tabSwitched` overwrites it. Index 0 is
        // a real tab, hence the comparison with undefined. No callback is passed, so this path
        // tracks no page view itself.
        if (index !== undefined) tabSwitched(index, nav_store.getTabIndex());
        break;
      }
      case 'showModal':
        nav_store.addModal(command.layout.id);
        break;
      case 'dismissAllModals':
        nav_store.clearModals();
        break;
    }
  },

  setRootCompleted: nav_store.executeQuee,

  dismissedModal: ({ modalId }: ModalEvent) => nav_store.removeModal(modalId),

  willAppear: ({ componentId, componentName, componentType }: ComponentEvent) =>
    nav_store.setPendingComponent(componentId, componentName, componentType),

  didAppear: ({ componentId, componentName, componentType }: ComponentEvent) =>
    nav_store.addActiveComponent(componentId, componentName, componentType),

  didDisappear: ({ componentId, componentName, componentType }: ComponentEvent) =>
    nav_store.removeActiveComponent(componentId, componentName, componentType),

  btnPressed({ buttonId, componentId }: ButtonEvent) {
    if (buttonId === 'closeModal') closeModal(componentId);
    else if (buttonId === 'openCart') navigate('cart');
    else if (buttonId === 'openNotifications') navigate('notifications');
    else Logger.log(`Unknown button action '${buttonId}'`);
  },
};
