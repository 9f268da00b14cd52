import type { ComponentType, JSXElementConstructor } from 'react';
import type { ScreenProps } from '@/navigation/params/routeParams';
import type { RouteName } from '@/navigation/routes';
import type { Options } from '@/platform/navigator/options';

/** Read by the screen wrapper. */
export type ExtraOptions = {
  /** No safe area, no shadow strip and none of the wrapper's companions. */
  withoutExtras?: boolean;
  withoutSafeArea?: boolean;
  noShadow?: boolean;
};

export type ScreenDeclaration<Route extends RouteName> = {
  load: () => Promise<ComponentType<ScreenProps<Route>>>;
  /** Asked each time the route opens, so texts are in the language of that moment. */
  options?: () => Options;
  extraOptions?: ExtraOptions;
};

/**
 * The screens of one area, in `shell/screens/<area>.ts`. A route is registered once it is in such a table.
 *
 * The file reaches a screen's code only through `import()` inside `load`. Static options are
 * written here and not on the component, so the bars are right from the first frame and no screen
 * loads at start-up. A screen that needs its own reads `navigator.getStaticOptions(componentName)`.
 *
 *     export const homeScreens = {
 *       story: {
 *         load: async () => (await import('@/screens/home/story/StoryScreen')).StoryScreen,
 *         options: () => ({ topBar: { visible: false } }),
 *         extraOptions: { withoutExtras: true },
 *       },
 *     } satisfies ScreenTable;
 */
export type ScreenTable = { [Route in RouteName]?: ScreenDeclaration<Route> };

/** A declaration whose route, and so whose props, are no longer known. */
export type AnyScreenDeclaration = Omit<ScreenDeclaration<RouteName>, 'load'> & {
  load: () => Promise<JSXElementConstructor<never>>;
};
