import { os } from '@/platform/os/os';
import { css } from './css';

/** The theme's part of the configuration: how stacks and the tab bar are set up. */
export const navigatorPresets = {
  stack: { lazy: true },
  tab: {
    /** A tab is attached when it is first switched to. */
    lazy: true,
    tabBarOptions: {
      activeTintColor: css.tint_color.active,
      inactiveTintColor: css.tint_color.inactive,
      labelStyle: css.tab_bar_label,
      style: css.tab_bar_wrapper,
      indicatorStyle: { backgroundColor: css.tint_color.indicator, opacity: 1 },
    },
    swipeEnabled: false,
    animationEnabled: false,
    tabBarPosition: os.isAndroid ? 'top' : 'bottom',
  },
} as const;
