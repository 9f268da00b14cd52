import type { SandboxControl } from '@sandbox/control/client';
import type { TranslationKey } from '@/i18n/tables/translations';
import type { App, StartOptions } from '../support/app';

type Role =
  | 'button'
  | 'checkbox'
  | 'combobox'
  | 'dialog'
  | 'heading'
  | 'link'
  | 'radio'
  | 'switch'
  | 'tab'
  | 'tabpanel'
  | 'textbox';

/** As much of Playwright's page and locators as the phone walks have too. */
type Finder = {
  getByRole(
    role: Role,
    options?: { name?: string | RegExp; disabled?: boolean; selected?: boolean },
  ): Control;
  getByPlaceholder(text: string): Control;
};

type Control = Finder & {
  first(): Control;
  click(options?: { position: { x: number; y: number } }): Promise<void>;
  fill(text: string): Promise<void>;
  press(key: 'Enter'): Promise<void>;
  waitFor(): Promise<void>;
};

/** What a way to a route may do, in the browser and on a phone alike. */
export type Visit = {
  app: Pick<App, 'open' | 'tab'>;
  page: Finder;
  sandbox: SandboxControl;
  /** A key's text in the language of the visit. */
  say: (key: TranslationKey) => string;
  /** Starts the app in that language, as the member unless told otherwise. */
  start: (options?: StartOptions) => Promise<void>;
  /** Picks a shipping or payment method. */
  choose: (name: RegExp) => Promise<void>;
  /** Presses the button that opens the photo library, and picks four there. */
  addPhotos: (button: Control) => Promise<void>;
  /** Needs a start as a developer. */
  showModal: (layout: object) => Promise<void>;
  /** `control` comes before the start. */
  time: { control: () => Promise<void>; pass: (ms: number) => Promise<void> };
  setAppStatus: (status: 'active' | 'background') => Promise<void>;
};
