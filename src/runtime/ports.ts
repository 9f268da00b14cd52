import type { ComponentType } from 'react';
import type { Unsubscribe } from '@/utils/async/emitter';
import { createPort } from '@/utils/ports/createPort';

export type ApiControl = {
  /** Tells the API client that the connection has changed. */
  setOnline(isOnline: boolean): void;
  setBaseUrl(url: string): void;
};

export const apiControl = createPort<ApiControl>('apiControl');

export type NavigationParamsSource = {
  /** The parameters of the current route. */
  getParams(): Record<string, unknown>;
};

export const navigationParamsSource = createPort<NavigationParamsSource>('navigationParamsSource');

export type ConfigCheckerHost = {
  /** Calls the listener whenever the start-up checklist's item "config" is marked. */
  onConfigMarked(listener: () => void): Unsubscribe;
  /** Covers the whole screen. */
  Loading: ComponentType;
};

export const configCheckerHost = createPort<ConfigCheckerHost>('configCheckerHost');
