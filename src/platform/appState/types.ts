import type { Unsubscribe } from '@/utils/async/emitter';

export type AppStatus = 'active' | 'inactive' | 'background';

export type AppState = {
  current(): AppStatus;
  subscribe(listener: (status: AppStatus) => void): Unsubscribe;
  /** The link that started the app. Ask once in a launch. */
  getLaunchUrl(): Promise<string | null>;
  /** Whether the app has opened what it was launched for, and so must not open it again after a reload. */
  setLaunchOpened(isOpened: boolean): void;
  /** Links that arrive while the app runs. */
  onUrl(listener: (url: string) => void): Unsubscribe;
};
