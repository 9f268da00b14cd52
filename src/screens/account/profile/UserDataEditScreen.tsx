/*
 * Frames account content supplied by the opener, after making sure that there is a list of
 * countries. The loader and the error page appear only while that list is empty, so countries
 * already in hand keep the content on screen even if a refresh fails.
 */
import { useEffect } from 'react';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { useCountries } from '@/screens/account/countries/useCountries';
import { AccountPage } from '@/screens/account/shared/AccountPage';
import { useAppDispatch } from '@/store/hooks';
import { userActions } from '@/store/user/actions';
import { FSLoading } from '@/ui/loading/FSLoading';

/** Refreshes the shopper's data, and shows what its opener draws. */
export function UserDataEditScreen(props: ScreenProps<'user_edit'>) {
  const { renderContent } = props;
  const dispatch = useAppDispatch();
  const { countries, loading, error, refresh } = useCountries();
  // Nothing waits for this refresh; the content can be drawn with the data already in the store.
  useEffect(() => void dispatch(userActions.loadData()), [dispatch]);
  useDebugName('uedit', props);

  if (countries.length === 0) {
    if (loading) return <FSLoading />;
    if (error) return <WholeScreenError error={error} onPressRetry={refresh} />;
  }
  // Without a function in `renderContent` the page is drawn empty instead of throwing.
  return <AccountPage>{typeof renderContent === 'function' && renderContent()}</AccountPage>;
}
