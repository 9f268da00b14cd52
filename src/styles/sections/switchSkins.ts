/*
 * Skins for a switch, interchangeable because they share one set of keys, with empty records where
 * a skin has nothing to add. The darker and light skins are `slab` passed through `mergeSheets`
 * with just the differing colours, so a change to `slab` reaches them too. `tab_view` borrows its
 * colours and line height from the tab bar.
 */
import { centered, row } from '@/styles/fragments';
import { mergeSheets } from '@/styles/mergeSheets';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { tabs } from './tabs';

/**
 * `tab_view` draws the tab bar's bottom line in another way: the item's own border is set to 0,
 * after the spread that brings it in, and the container, painted in that border's colour, shows
 * through its padding of 1. The indicator sits at the bottom and covers this line under the chosen
 * tab.
 */
const { tabBar } = tabs.tabView;

/** A white slab that slides over a light grey track. */
const slab = {
  container: { ...row, backgroundColor: palette.ultra_light2 },
  container_scrollable: {},
  invisible: { opacity: 0, flex: 1 },
  indicator: {
    wrapper: { position: 'absolute', top: 0, bottom: 0 },
    inner: { backgroundColor: palette.white, flex: 1, margin: em(0.25) },
  },
  item: { padding: em(1) },
  item_active: {},
  item_scrollable: { marginHorizontal: em(0.5), paddingHorizontal: em(1), marginVertical: em(0.25) },
  item_active_scrollable: { backgroundColor: palette.white },
  item_inner: {},
  text_props: {},
} as const;

/** A black line that slides under the chosen tab. */
const tab_view = {
  container: { ...tabBar.container, paddingBottom: 1, backgroundColor: tabBar.item.borderBottomColor },
  container_scrollable: {},
  invisible: { opacity: 0 },
  indicator: {
    wrapper: { position: 'absolute', bottom: 0 },
    inner: { backgroundColor: tabBar.indicator.backgroundColor, height: tabBar.indicator.height },
  },
  item: {
    ...tabBar.item,
    borderBottomWidth: 0,
    backgroundColor: tabBar.container.backgroundColor,
    ...row,
    ...centered,
  },
  item_active: tabBar.itemActive,
  item_scrollable: {},
  item_active_scrollable: {},
  item_inner: { flex: 1 },
  text_props: { pad0: true },
} as const;

export const ostrel_switch = {
  switch: slab,
  switch_darker: mergeSheets(slab, { container: { backgroundColor: palette.light } }),
  switch_light: mergeSheets(slab, {
    container: { backgroundColor: palette.white },
    indicator: { inner: { backgroundColor: palette.ultra_light } },
    item_active_scrollable: { backgroundColor: palette.ultra_light },
  }),
  tab_view,
};
