/*
 * Translates the app's styles into the navigator's option format. The tab bar values come from the
 * navigator presets and the header values from css.app_header, so a change of look belongs there.
 * Everything is computed once on import. appOptions uses nav_options as the base of the defaults,
 * and topBar returns to its top bar part when a screen sets a new look.
 */
import type { Options, TopBarButton } from '@/platform/navigator/options';
import { css, status_bar_bg, status_bar_style } from '@/styles/css';
import { getFontFamilyAndFontWeight } from '@/styles/fonts';
import { navigatorPresets } from '@/styles/navigatorPresets';
import { vem } from '@/styles/units';

export const { tab } = navigatorPresets;

/**
 * One font size serves both states of a tab label, so choosing a tab changes its colour but not
 * its size. The active colour also fills the badge.
 */
const { activeTintColor, inactiveTintColor, labelStyle, style: bar } = tab.tabBarOptions;
/**
 * The header's line follows outer.borderBottomWidth: a width of 0, or none at all, becomes
 * noBorder: true.
 */
const { outer, title, subtitle, button_txt } = css.app_header;
const { backgroundColor } = css.body;

/** The default options of every screen. */
export const nav_options = {
  statusBar: {
    backgroundColor: status_bar_bg,
    style: status_bar_style.startsWith('light') ? 'light' : 'dark',
  },
  layout: { backgroundColor, componentBackgroundColor: backgroundColor },
  bottomTabs: {
    tabsAttachMode: tab.lazy ? 'onSwitchToTab' : 'together',
    backgroundColor: bar.backgroundColor,
    borderColor: bar.borderTopColor,
    borderWidth: bar.borderTopWidth,
  },
  bottomTab: {
    ...getFontFamilyAndFontWeight('400'),
    fontSize: labelStyle.fontSize,
    selectedFontSize: labelStyle.fontSize,
    textColor: inactiveTintColor,
    selectedTextColor: activeTintColor,
    badgeColor: activeTintColor,
    badgeFontSize: vem(1),
    popToRoot: true,
  },
  topBar: {
    background: { color: outer.backgroundColor },
    borderColor: outer.borderBottomColor,
    noBorder: !outer.borderBottomWidth,
    title: { color: title.color, fontSize: title.fontSize, ...getFontFamilyAndFontWeight(title.fontWeight) },
    subtitle: {
      color: subtitle.color,
      fontSize: subtitle.fontSize,
      ...getFontFamilyAndFontWeight(subtitle.fontWeight),
    },
  },
} satisfies Options;

/** The look of a text button in the top bar. */
export const nav_custom = {
  color: title.color,
  fontSize: button_txt.fontSize,
  ...getFontFamilyAndFontWeight(button_txt.fontWeight),
} satisfies TopBarButton;
