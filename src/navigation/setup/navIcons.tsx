/*
 * Prepares the icon tables for the tab bar and the header, keyed by name. Both are built once,
 * when the module loads, so their colours are those of the styles at that moment.
 */
import { tab_screens } from '@/navigation/routes';
import { css } from '@/styles/css';
import { icons } from '@/styles/icons/icons';
import { IconGlyph } from '@/styles/icons/iconTypes';
import { tab } from './navOptions';

export const tabs = tab_screens;
export const tabs_user = ['me_man', 'me_woman'] as const;
export const headers = ['back', 'cart', 'x', 'favs', 'seen', 'service', 'bell'] as const;

export type HeaderIconName = (typeof headers)[number];

export const screens_with_config_checker = tabs.filter((name) => name !== 'home');

/**
 * The cast restores the key type that Object.fromEntries loses. It holds because each name in the
 * list gets an entry.
 */
function tableOf<Name extends string, Entry>(names: readonly Name[], entryOf: (name: Name) => Entry) {
  return Object.fromEntries(names.map((name) => [name, entryOf(name)])) as Record<Name, Entry>;
}

/** The bars draw glyphs directly, so no icon has to be loaded first. */
export const navIcons = {
  tabbar: tableOf([...tabs, ...tabs_user], (name) => ({
    icon: <IconGlyph {...icons.get(`tabbar.${name}`)} />,
    iconColor: tab.tabBarOptions.inactiveTintColor,
    selectedIconColor: tab.tabBarOptions.activeTintColor,
  })),
  header: tableOf(headers, (name) => {
    // An icon without a colour of its own takes the normal text colour.
    const spec = icons.get(`header.${name}`);
    return { icon: <IconGlyph {...spec} />, color: spec.color ?? css.txt.color };
  }),
};
