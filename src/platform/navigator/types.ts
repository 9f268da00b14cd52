import type { JSXElementConstructor, ReactNode } from 'react';
import type { Options } from './options';

export type ComponentLayout = { name: string; id?: string; props?: object; options?: Options };
export type StackLayout = { type: 'Stack'; id?: string; children: ComponentLayout[]; options?: Options };
export type TabsLayout = { type: 'BottomTabs'; id?: string; children: StackLayout[]; options?: Options };
export type RootLayout = {
  root: StackLayout | TabsLayout;
  modals?: StackLayout[];
  overlays?: ComponentLayout[];
};

export type Registration = {
  /** Called once, when the name is first shown. The component gets its layout's props and `componentId`. */
  getComponent: () => JSXElementConstructor<never>;
  /** Known without the component. A function is asked each time the name is opened. */
  options?: Options | (() => Options);
};

export type Registry = {
  componentsByName: Record<string, Registration>;
  componentsInstancesById: Record<string, { componentName: string }>;
};

export type BarHeights = { statusBarHeight: number; topBarHeight: number; bottomTabsHeight: number };

/** A command as its listeners see it: every part of a layout has its id by then. */
export type Command =
  | {
      name: 'setRoot';
      layout: { root: { type: 'Stack' | 'BottomTabs'; id: string; firstScreenIds: string[] } };
    }
  | { name: 'setDefaultOptions'; options: Options }
  | { name: 'mergeOptions'; componentId: string; options: Options }
  | { name: 'showModal' | 'showOverlay'; layout: { id: string } }
  | { name: 'dismissAllModals' | 'dismissAllOverlays' }
  | {
      name:
        | 'updateProps'
        | 'push'
        | 'pop'
        | 'popTo'
        | 'popToRoot'
        | 'setStackRoot'
        | 'dismissModal'
        | 'dismissOverlay';
      componentId: string;
    };

export type CommandName = Command['name'];

/** Sees the options of every screen that a command opens, its static ones included. */
export type OptionProcessor = (options: Options, command: CommandName) => Options;

export type ComponentKind = 'Component' | 'TopBarButton' | 'TopBarTitle';
export type ComponentEvent = { componentId: string; componentName: string; componentType: ComponentKind };
export type ButtonEvent = { buttonId: string; componentId: string };
export type ModalEvent = { modalId: string; componentId: string };

export type NavigatorEvents = {
  command: [Command];
  commandCompleted: [{ commandName: CommandName }];
  screenPopped: [{ componentId: string }];
  /** Presses and the back button only. The two indexes are equal when the selected tab is pressed again. */
  bottomTabSelected: [{ selectedTabIndex: number; unselectedTabIndex: number }];
  buttonPressed: [ButtonEvent];
  modalDismissed: [ModalEvent];
  modalAttemptedToDismiss: [ModalEvent];
  willAppear: [ComponentEvent];
  didAppear: [ComponentEvent];
  didDisappear: [ComponentEvent];
};

export type Card = {
  key: string;
  presentation: 'push' | 'fullScreen' | 'pageSheet';
  /** Whether a gesture may take the card away. */
  dismissible: boolean;
  content: ReactNode;
};

/** The part that differs between a device and the browser: cards that cover one another. */
export type CardStackProps = {
  cards: Card[];
  /** The shopper swiped the card away, or tried to. */
  onDismiss: (key: string) => void;
};
