/*
 * Makes typed loaders for the development views. The type import is erased at build time, so the
 * views' module is fetched only when a returned loader runs.
 */
import type { devViews } from '@/dev/devViews';

type DevViews = typeof devViews;

export const loadDevView =
  <Name extends keyof DevViews>(name: Name) =>
  async (): Promise<DevViews[Name]> =>
    (await import('@/dev/devViews')).devViews[name];
