import type { Unsubscribe } from '@/utils/async/emitter';

export type AppStatus = 'active' | 'inactive' | 'background';

export type AppState = {
  current(): AppStatus;
  subscribe(listener: (status: AppStatus) => void): Unsubscribe;
  /** The link that started the app. Ask once in a launch. */
  getLaunchUrl(): Promise<string | null>;
  /** The app has opened what it was started for, and must not open it again after a reload. */
  endLaunch(): void;
  /** Links that arrive while the app runs. */
  onUrl(listener: (url: string) => void): Unsubscribe;
};
