/*
 * Presets of `HeaderButtonIcon` for navigating, going back and searching. Each spreads the
 * caller's props last, so an icon, label or handler passed in replaces the preset.
 */
import { _ } from '@/i18n/translate';
import type { RouteName } from '@/navigation/routes';
import { navigateByName } from '@/navigation/service/navigate';
import { HeaderButtonIcon, type HeaderButtonIconProps } from './HeaderButtonIcon';

type NavigateProps = HeaderButtonIconProps & { route?: RouteName };

/**
 * Without a `route` or an `onPress` there is no handler, and the button is drawn as a plain view.
 */
export function HeaderButtonNavigate({ route, ...props }: NavigateProps) {
  return <HeaderButtonIcon onPress={route && (() => navigateByName(route))} {...props} />;
}

/** Needs `navigate` or `onPress`. */
export function HeaderButtonNavigateBack({
  navigate,
  route,
  ...props
}: NavigateProps & { navigate?: (route?: RouteName) => unknown }) {
  // A caller's `onPress` replaces this handler, and `navigate` is then not called.
  return (
    <HeaderButtonIcon
      position="left"
      icon="arrow-left"
      aria-label={_('actions.back')}
      onPress={() => navigate?.(route)}
      {...props}
    />
  );
}

export function HeaderButtonSearch(props: HeaderButtonIconProps) {
  return (
    <HeaderButtonIcon
      position="right"
      icon="ios-search"
      type="ionicon"
      aria-label={_('actions.search')}
      {...props}
    />
  );
}
