import type { Options } from '@/platform/navigator/options';

/** True when something opened, false when refused, 0 for an immediate repeat: the screen is already shown. */
export type NavResult = boolean | 0;

/** Absent when the call waits for the tabs. */
export type QueuedNavResult = NavResult | undefined;

export type ScreenOptions = Options & {
  /** A text or translation key, in place of "nav." and the route. */
  title?: string;
  /** The title's colour. */
  color?: string;
  /** The stem of the screen's component id. */
  id?: string;
};

export type ModalOptions = ScreenOptions & {
  /** Opens the modal although the stack in front began with the route. */
  canOpenTwice?: boolean;
};

export type NavOptions = ModalOptions & {
  notAsModal?: boolean;
  openInModal?: boolean;
  /** Pushes a tab's screen instead of switching to the tab. */
  nested?: boolean;
  /** Pushes onto this component's stack instead of the current one. */
  componentId?: string;
};

export type TabScrollHandler = { onSameTabPressed?: () => void };

export type TabAudience = { lang?: string; sex_id?: number | string | null };
