/*
 * Ties the home, landing and story routes to screens that are imported on demand, with the bar
 * settings kept here so that they are known before the screen's code arrives.
 */
import { getDefaultCartButtons } from '@/navigation/setup/buttons';
import type { ScreenTable } from './types';

export const homeScreens = {
  home: {
    load: async () => (await import('@/screens/home/home/HomeScreen')).HomeScreen,
    // The title is a component given by name with its props, not a text. The cart buttons are
    // fetched on each call, not once at import.
    options: () => ({
      topBar: {
        title: {
          component: {
            name: 'component.logo',
            id: 'home_title',
            alignment: 'center',
            props: { normal: true },
          },
        },
        rightButtons: getDefaultCartButtons(),
      },
    }),
  },
  landing: {
    load: async () => (await import('@/screens/home/landing/LandingPageScreen')).LandingPageScreen,
    options: () => ({ topBar: { title: { text: '' }, subtitle: { text: '' } } }),
  },
  lp_old: {
    load: async () => (await import('@/screens/home/old-landing/LandingPageOldScreen')).LandingPageOldScreen,
  },
  story: {
    load: async () => (await import('@/screens/home/story/StoryScreen')).StoryScreen,
    // Goes together with withoutSafeArea below: the content runs under a transparent status bar,
    // so changing one without the other breaks the full-height layout.
    options: () => ({
      topBar: { visible: false },
      statusBar: { drawBehind: true, backgroundColor: 'transparent' },
    }),
    extraOptions: { withoutSafeArea: true, noShadow: true },
  },
} satisfies ScreenTable;
