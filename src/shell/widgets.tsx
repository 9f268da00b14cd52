/*
 * Ties short string keys to the components that a top bar can draw, so a bar can be described by
 * names alone. The logo is wrapped here; the others are used as they are imported.
 */
import { View } from 'react-native';
import {
  HeaderIconCart,
  HeaderIconNotifications,
  HeaderIconWithBadge,
} from '@/components/brand/badges/HeaderIconWithBadge';
import { HeaderPriceWithTooltip } from '@/components/brand/text/PriceWithTooltip';
import { HeaderSubtitle, HeaderTitle } from '@/components/header/HeaderTitle';
import { imageAssets } from '@/styles/imageAssets';
import { Logo, type LogoProps } from '@/ui/image/Logo';
import { Loading } from '@/ui/loading/Loading';

function HeaderLogo(props: LogoProps) {
  // The caller's props are spread last, so they override the logo asset's own.
  return (
    <View role="heading">
      <Logo {...imageAssets.logo} {...props} />
    </View>
  );
}

/** What a top bar can show by name, after "component.". */
export const widgets = {
  logo: HeaderLogo,
  title: HeaderTitle,
  subtitle: HeaderSubtitle,
  icon_with_badge: HeaderIconWithBadge,
  cart_icon: HeaderIconCart,
  notifications_icon: HeaderIconNotifications,
  loading: Loading,
  price_with_tooltip: HeaderPriceWithTooltip,
};
