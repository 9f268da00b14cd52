import { useEffect } from 'react';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { AccountPage } from '@/screens/account/shared/AccountPage';
import { useAppDispatch } from '@/store/hooks';
import { userActions } from '@/store/user/actions';

/** Refreshes the shopper's data, and shows what its opener draws. */
export function UserDataEditScreen(props: ScreenProps<'user_edit'>) {
  const { renderContent } = props;
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(userActions.loadData()), [dispatch]);
  useDebugName('uedit', props);

  return <AccountPage>{typeof renderContent === 'function' && renderContent()}</AccountPage>;
}
