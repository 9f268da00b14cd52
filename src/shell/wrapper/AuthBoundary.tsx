/*
 * Decides from the route and the login state whether a screen's children are drawn, replaced by a
 * notice or held behind a loader. A ref remembers the login state as of the last effect, so a
 * login that happens on the open screen differs from one that was there before it.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { WholeScreenInfo } from '@/components/brand/states/WholeScreenInfo';
import { NavigationService } from '@/navigation/NavigationService';
import { isIn, only_4logged_routes, only_4unlogged_routes } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { FSLoading } from '@/ui/loading/FSLoading';

type Props = { route?: string; componentId?: string; children: ReactNode };

/** The checkout gate is not refused: it takes a logged-in shopper on to the cart by itself. */
const isForGuests = (route?: string) => isIn(only_4unlogged_routes, route) && route !== 'order_unlogged';

/** Keeps guests out of the account's screens, and logged-in shoppers out of those for guests. */
export function AuthBoundary({ route, componentId, children }: Props) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const wasLoggedIn = useRef(isLoggedIn);

  useEffect(() => {
    // Only a change from guest to member closes the login screen. The ref is updated after this
    // test, or the change would never be seen.
    if (route === 'login' && isLoggedIn && !wasLoggedIn.current)
      void NavigationService.backOrClose(componentId);
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn, route, componentId]);

  if (!isLoggedIn && isIn(only_4logged_routes, route)) {
    return (
      <WholeScreenInfo
        icon="info.network_error"
        info="api.error.unauthorized_user"
        buttonText="actions.login"
        onButtonPress={() => NavigationService.navigate('login')}
      />
    );
  }
  if (!isLoggedIn || !isForGuests(route)) return children;
  // The ref still says guest in the render that follows a login, so a loader is shown instead of
  // the 404 notice while the login screen is being closed. A screen opened by a member starts with
  // true and gets the notice.
  if (!wasLoggedIn.current) return <FSLoading />;
  return (
    <WholeScreenInfo
      icon="info.network_error"
      info="api.error.404"
      buttonText="actions.back"
      onButtonPress={() => NavigationService.backOrClose(componentId)}
    />
  );
}
