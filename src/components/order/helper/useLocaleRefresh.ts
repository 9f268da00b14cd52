import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from '@/store/hooks';

/** Calls `onRefresh` when the language changes, and on a cart screen also when the currency does. */
export function useLocaleRefresh(onRefresh: () => unknown, { _is_cart = false } = {}) {
  const locale = useAppSelector(
    ({ main: { preferences } }) => `${preferences.lang}/${_is_cart && preferences.currency_id}`,
  );
  const known = useRef(locale);
  const refresh = useEffectEvent(onRefresh);

  useEffect(() => {
    if (known.current === locale) return;
    known.current = locale;
    refresh();
  }, [locale]);
}
