import type { Unsubscribe } from '@/utils/async/emitter';

export type AppStatus = 'active' | 'inactive' | 'background';

export type AppState = {
  current(): AppStatus;
  subscribe(listener: (status: AppStatus) => void): Unsubscribe;
  /** The link that started the app. */
  getLaunchUrl(): Promise<string | null>;
  /** Links that arrive while the app runs. */
  onUrl(listener: (url: string) => void): Unsubscribe;
};
