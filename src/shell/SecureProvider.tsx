/*
 * Decides between the children and a gate, from the `secure` setting and the `locked` value in the
 * store. It keeps no state itself: a gate dispatches an action, and the changed store value brings
 * the next render.
 */
import type { ComponentType, ReactNode } from 'react';
import { config } from '@/config/config';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { appActions, authActions } from '@/store/template/actions';

type LogIn = (
  login: string,
  password: string,
  onSuccess?: () => void,
  onFailure?: (error: string) => void,
) => void;

type Props = {
  LockScreen?: ComponentType<{ unlock(): void }>;
  LoginScreen?: ComponentType<{ logIn: LogIn }>;
  children: ReactNode;
};

/** An access gate for builds with `secure` set; the shop has none. A gate without its screen stays shut. */
export function SecureProvider({ LockScreen, LoginScreen, children }: Props) {
  const dispatch = useAppDispatch();
  const locked = useAppSelector((state) => state.app.locked);
  if (!config.app.secure || !locked) return children;

  const unlock = () => void dispatch(appActions.unlock());
  // A value other than 'login' shows the lock first, so 'both' starts here and reaches the login
  // once the store holds 'login'.
  if (locked !== 'login')
    return LockScreen && <LockScreen {...config.app.lock_screen_props} unlock={unlock} />;

  const logIn: LogIn = (login, password, onSuccess, onFailure) => {
    // Runs as the login's success callback. The unlock is dispatched before the caller's own
    // onSuccess.
    const enter = () => {
      unlock();
      onSuccess?.();
    };
    void dispatch(authActions.logIn(login, password, enter, onFailure));
  };
  return LoginScreen && <LoginScreen {...config.app.login_screen_props} logIn={logIn} />;
}
