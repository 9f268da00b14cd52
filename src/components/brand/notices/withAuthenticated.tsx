/*
 * Wraps a component so that it receives the login state from the store under two prop names with
 * one value, and renders again when that state changes.
 */
import type { ComponentType } from 'react';
import { useAppSelector } from '@/store/hooks';
import { selectIsLoggedIn } from '@/store/user/selectors';

export type AuthenticatedProps = { isLoggedIn: boolean; authenticated: boolean };

export function withAuthenticated<Props extends object>(
  Component: ComponentType<Props & AuthenticatedProps>,
) {
  function WithAuthenticated(props: Props) {
    const authenticated = useAppSelector(selectIsLoggedIn);
    // Both flags come after the spread, so they win over props of the same names.
    return <Component {...props} isLoggedIn={authenticated} authenticated={authenticated} />;
  }
  WithAuthenticated.displayName = `withAuthenticated[connect<${Component.displayName || Component.name || 'Component'}>]`;
  return WithAuthenticated;
}
