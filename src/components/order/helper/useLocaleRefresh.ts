import { useAppSelector } from '@/store/hooks';
import { useOnChange } from '@/utils/react/hooks';

/** Calls `onRefresh` when the language changes, and on a cart screen also when the currency does. */
export function useLocaleRefresh(onRefresh: () => unknown, { _is_cart = false } = {}) {
  const locale = useAppSelector(
    ({ main: { preferences } }) => `${preferences.lang}/${_is_cart && preferences.currency_id}`,
  );
  useOnChange(locale, () => onRefresh());
}
