/*
 * Lays out a header bar with three slots and sets the status bar along with it. `AppHeader` is the
 * variant with a default title and an optional offset from the top; it hands everything else to
 * `AppHeaderBase`, which fills the centre with `Titles` unless the caller supplies a component.
 */
import type { ReactNode } from 'react';
import {
  StatusBar,
  type StatusBarProps,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { css, status_bar_bg, status_bar_style } from '@/styles/css';
import { noFlex } from '@/styles/fragments';
import { AppHeaderTitle } from './AppHeaderTitle';

export type AppHeaderBaseProps = {
  title?: string;
  titleTranslated?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  onTitlePress?: () => unknown;
  subtitle?: string;
  subtitleTranslated?: boolean;
  subtitleStyle?: StyleProp<TextStyle>;
  leftComponent?: ReactNode;
  /** In place of the title and the subtitle. */
  centerComponent?: ReactNode;
  rightComponent?: ReactNode;
  leftComponentStyle?: StyleProp<ViewStyle>;
  centerComponentStyle?: StyleProp<ViewStyle>;
  rightComponentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  barStyle?: StatusBarProps['barStyle'];
  statusBarBg?: string;
  /**
   * Spread last onto the status bar, so a style or background in here wins over `barStyle` and
   * `statusBarBg`.
   */
  statusBarProps?: StatusBarProps;
};

const bar = css.app_header;

/**
 * Receives the header's whole props and picks out the text ones. The title element is drawn even
 * without text, whereas an empty subtitle adds no second line.
 */
function Titles({
  title,
  titleTranslated,
  titleStyle,
  onTitlePress,
  subtitle,
  subtitleTranslated,
  subtitleStyle,
}: AppHeaderBaseProps) {
  return (
    <>
      <AppHeaderTitle text={title} translated={titleTranslated} style={titleStyle} onPress={onTitlePress} />
      {subtitle ? (
        <AppHeaderTitle
          text={subtitle}
          translated={subtitleTranslated}
          style={[bar.subtitle, subtitleStyle]}
        />
      ) : null}
    </>
  );
}

/** A header bar inside a screen, with a left, a centre and a right slot. */
export function AppHeaderBase(props: AppHeaderBaseProps) {
  // The centre falls back to the titles only for null or undefined; `false` leaves it empty. The
  // caller's `style` follows the bar's own styles and can override them.
  return (
    <View style={[bar.outer, bar.outer2, noFlex, props.style]}>
      <StatusBar
        barStyle={props.barStyle ?? status_bar_style}
        backgroundColor={props.statusBarBg ?? status_bar_bg}
        {...props.statusBarProps}
      />
      <View style={[bar.left, props.leftComponentStyle]}>{props.leftComponent}</View>
      <View style={[bar.center, props.centerComponentStyle]}>
        {props.centerComponent ?? <Titles {...props} />}
      </View>
      <View style={[bar.right, props.rightComponentStyle]}>{props.rightComponent}</View>
    </View>
  );
}

/**
 * The two status bar shortcuts are left out, so a caller changes the status bar through
 * `statusBarProps`.
 */
export type AppHeaderProps = Omit<AppHeaderBaseProps, 'barStyle' | 'statusBarBg'> & { fromTop?: boolean };

/**
 * The default title applies only when `title` is undefined; an empty string stays empty. The
 * offset style goes through `style`, placed after the bar's own styles but before the caller's.
 */
export function AppHeader({ title = 'app.title', fromTop, style, ...props }: AppHeaderProps) {
  return <AppHeaderBase {...props} title={title} style={[fromTop && bar.outer_from_top, style]} />;
}
