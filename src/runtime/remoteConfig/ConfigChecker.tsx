import { Fragment, type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { configCheckerHost } from '@/runtime/ports';
import { LC_KEYS } from './remoteMainConfig';

const LONGEST_RELOAD_MS = 20_000;

type Props = {
  /** Whether the content starts under the loading overlay. */
  loading?: boolean;
  /** The screen's reload counter. */
  keyId?: string | number;
  children: ReactNode;
};

/** Builds its content anew when the stored configuration changes, and covers it while that may happen. */
export function ConfigChecker({ loading = false, keyId, children }: Props) {
  const { onConfigMarked, Loading } = configCheckerHost.get();
  const [token, setToken] = useState(loading ? 'loading...' : '-');
  const [isLoading, setLoading] = useState(loading);
  const shownKeyId = useRef(keyId);

  const checkToken = useCallback(async () => {
    setToken(await LocalStorage.read(LC_KEYS.TOKEN).then(String, String));
    setLoading(false);
  }, []);

  useEffect(() => {
    checkToken();
    return onConfigMarked(() => {
      setLoading(true);
      checkToken();
    });
  }, [onConfigMarked, checkToken]);

  // A reload follows a login or a logout, for which the configuration is being fetched again.
  useEffect(() => {
    if (keyId === shownKeyId.current) return;
    shownKeyId.current = keyId;
    setLoading(true);
    const timer = setTimeout(checkToken, LONGEST_RELOAD_MS);
    return () => clearTimeout(timer);
  }, [keyId, checkToken]);

  return (
    <>
      <Fragment key={token}>{children}</Fragment>
      {isLoading && <Loading />}
    </>
  );
}
