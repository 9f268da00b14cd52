/*
 * Draws a pressable header icon with an optional live count at its corner. The name selects the
 * badge component, which reads its own count from the store, so the icon itself does not subscribe
 * to anything. The cart and notification variants only fix some of the props.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { translateDynamic } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteName } from '@/navigation/routes';
import { os } from '@/platform/os/os';
import { em } from '@/styles/units';
import { CartBadge } from './CartBadge';
import { NotificationsBadge } from './NotificationsBadge';

export type HeaderIconWithBadgeProps = {
  /** Picks the badge and the label, and is the default route. */
  name: string;
  /** The registry's icon, after "header.". */
  iconName: string;
  /**
   * Left out, the icon keeps its own default size.
   */
  size?: number;
  withPad?: boolean;
  /**
   * Counts only without `withPad` and off Android; see `placement`.
   */
  position?: 'left' | 'right';
  /** Runs in place of opening a route. */
  onPress?: () => unknown;
  /**
   * The spoken label follows the route, so another route changes the label too.
   */
  route?: RouteName;
  navParams?: object;
};

/**
 * Keys are in lower case, because the name is lowered before the lookup. A name that is not listed
 * gets an icon without a badge.
 */
const BADGES: Record<string, ComponentType> = { cart: CartBadge, notifications: NotificationsBadge };

/**
 * The first match wins: `withPad`, then Android, then the rest. The negative offset in the last
 * case pulls the button towards the edge on its side. `badgeRight` goes with the chosen spacing,
 * so change the two together.
 */
function placement({ withPad, position = 'right' }: HeaderIconWithBadgeProps): {
  button: ViewStyle;
  badgeRight: number;
} {
  if (withPad) return { button: { marginTop: em(0.5), marginRight: em(0.5) }, badgeRight: em(0.25) };
  if (os.isAndroid) return { button: { paddingHorizontal: em(1) }, badgeRight: em(1.25) };
  return { button: { [position]: -em(0.75) }, badgeRight: em(0.25) };
}

export function HeaderIconWithBadge(props: HeaderIconWithBadgeProps) {
  const { name, iconName, size, onPress, route = name, navParams } = props;
  const Badge = BADGES[name.toLowerCase()];
  const { button, badgeRight } = placement(props);

  return (
    <TouchableNice
      aria-label={translateDynamic(`nav.${route}`)}
      flex={0}
      bgBorderless
      rippleRadius={em(1.5)}
      hitSlop={em(0.75)}
      style={button}
      onPress={onPress ?? (() => NavigationService.navigateByName(route, navParams))}
    >
      <Icon icon={`header.${iconName}`} {...(size ? { size } : null)} />
      <View style={[styles.badge, { right: badgeRight }]}>{Badge && <Badge />}</View>
    </TouchableNice>
  );
}

/**
 * The fixed props follow the spread, so a caller can set the size, route or `onPress`, but not the
 * name, icon or side.
 */
export function HeaderIconCart(props: Partial<HeaderIconWithBadgeProps>) {
  return <HeaderIconWithBadge {...props} name="cart" iconName="cart" position="right" />;
}

export function HeaderIconNotifications(props: Partial<HeaderIconWithBadgeProps>) {
  return <HeaderIconWithBadge {...props} name="notifications" iconName="bell" position="left" />;
}

const styles = StyleSheet.create({
  // The badge hangs from this box's right edge, and could be no wider than the box.
  badge: { position: 'absolute', top: em(0.25), width: em(3) },
});
