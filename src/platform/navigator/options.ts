import type { ReactElement } from 'react';
import type { ImageSourcePropType, Insets, TextStyle } from 'react-native';

/** An element is handed the tint as its `color`; a picture is tinted with it. */
export type BarIcon = ReactElement<{ color?: string }> | ImageSourcePropType;

export type BarFont = Pick<TextStyle, 'fontFamily' | 'fontSize' | 'fontWeight' | 'letterSpacing'>;

/** A registered component drawn in the top bar. */
export type Widget = { name: string; id?: string; props?: object };

export type TopBarButton = BarFont & {
  /** Reported with each press. A widget without one handles its own presses. */
  id?: string;
  text?: string;
  icon?: BarIcon;
  iconInsets?: Insets;
  component?: Widget;
  color?: string;
  enabled?: boolean;
  /** What a screen reader says; a button that shows only an icon needs one. */
  label?: string;
};

export type TopBarTitle = BarFont & {
  text?: string;
  color?: string;
  /** Drawn in place of the text until it is set to null. */
  component?: Widget | null;
};

export type TopBarOptions = {
  visible?: boolean;
  /** The screen starts at the top edge and the bar lies over it. */
  drawBehind?: boolean;
  height?: number;
  background?: { color?: string };
  noBorder?: boolean;
  borderColor?: string;
  title?: TopBarTitle;
  subtitle?: TopBarTitle;
  backButton?: { visible?: boolean; icon?: BarIcon; color?: string; label?: string };
  /** Shown in place of the back button. */
  leftButtons?: TopBarButton[];
  /** The first one stands at the edge. */
  rightButtons?: TopBarButton[];
};

/** One tab's item, read from its stack and that stack's first screen. */
export type BottomTabOptions = BarFont & {
  text?: string;
  textColor?: string;
  selectedTextColor?: string;
  selectedFontSize?: number;
  icon?: BarIcon;
  selectedIcon?: BarIcon;
  iconColor?: string;
  selectedIconColor?: string;
  badge?: string;
  badgeColor?: string;
  badgeFontSize?: number;
  /** A press on the selected tab returns its stack to the first screen. */
  popToRoot?: boolean;
};

/** The tab bar, read from the screen on top of the selected tab. */
export type BottomTabsOptions = {
  visible?: boolean;
  /** Whether the bar slides out and in. */
  animated?: boolean;
  drawBehind?: boolean;
  height?: number;
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  /** Merging this selects the tab. */
  currentTabIndex?: number;
  tabsAttachMode?: 'onSwitchToTab' | 'together';
};

export type Options = {
  topBar?: TopBarOptions;
  bottomTab?: BottomTabOptions;
  bottomTabs?: BottomTabsOptions;
  statusBar?: { visible?: boolean; style?: 'light' | 'dark'; backgroundColor?: string; drawBehind?: boolean };
  layout?: { backgroundColor?: string; componentBackgroundColor?: string };
  modalPresentationStyle?: 'fullScreen' | 'pageSheet';
  modal?: { swipeToDismiss?: boolean };
  overlay?: { interceptTouchOutside?: boolean };
  hardwareBackButton?: { bottomTabsOnPress?: 'first' | 'exit' };
};
