/*
 * Passes both calls to expo-splash-screen and swallows their rejections, so callers need not wait
 * or catch.
 */
import { noop } from 'es-toolkit';
import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import type { Splash } from './types';

export const splash: Splash = {
  keep: () => void preventAutoHideAsync().catch(noop),
  hide: () => void hideAsync().catch(noop),
  skipsIntro: false,
};
