/*
 * Puts together the account tab of a logged-in shopper. It loads their data, fills the slots of
 * UserScreenContent with the header, the quick login switch and the logout button, and runs the
 * logout and the request to delete the account. Two flags raise the same overlay: waiting serves
 * the loading and the deletion, logging_out the logout, so the end of one does not uncover the
 * page during the other.
 */
import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { confirm } from '@/components/modals/alertShortcuts';
import { openAlert } from '@/components/modals/modalApi';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { toast } from '@/runtime/toast';
import { useDebugName } from '@/runtime/useDebugName';
import { EditProfileCard } from '@/screens/account/profile/EditProfileCard';
import { QuickLoginSwitch } from '@/screens/account/quick-login/QuickLoginSwitch';
import { useAppDispatch } from '@/store/hooks';
import { psrActions } from '@/store/psr/actions';
import type { AppThunk } from '@/store/thunk';
import { userActions } from '@/store/user/actions';
import { forgetLogin } from '@/store/user/keychain';
import { css } from '@/styles/css';
import { Logger } from '@/utils/log/logger';
import { checkOstrelClubInApp } from './clubInvitation';
import { ShopperHeader } from './ShopperHeader';
import { UserScreenContent } from './UserScreenContent';
import { useWaiting } from './useWaiting';

/**
 * The state is read after the first load has finished, so the check sees whatever that load
 * stored.
 */
const loadData: AppThunk<void> = async (dispatch, getState) => {
  await dispatch(userActions.loadData());
  // The answer recounts the price proposals that await the seller.
  if (getState().psr.isParticipated) await dispatch(psrActions.getItems({}, noop));
};

export function UserMainScreen() {
  const dispatch = useAppDispatch();
  const [waiting, setWaiting] = useWaiting(() => dispatch(loadData));
  const [logging_out, setLoggingOut] = useState(false);
  // A failed check is logged and leaves the page as it is.
  useEffect(() => void dispatch(checkOstrelClubInApp).catch(Logger.error), [dispatch]);
  useDebugName('umain', { waiting, logging_out });

  // Only a failure lowers the flag. After a success the overlay stays until AuthUserScreen, seeing
  // the changed login state, puts the guest's screen in this one's place.
  function logOut() {
    setLoggingOut(true);
    dispatch(userActions.logOut(true)).catch((error) => {
      setLoggingOut(false);
      toast(error);
    });
  }

  /** The shop only takes the request, so the shopper stays logged in. */
  async function deleteAccount() {
    setWaiting(true);
    const answer = await dispatch(userActions.deleteAccount());
    // Without an answer there is no message to show, so the page is freed and the remembered login
    // is kept.
    if (!answer) return setWaiting(false);
    // The stored password goes as soon as the request is taken, without holding up the message.
    // The overlay stays until that message is closed.
    void forgetLogin();
    openAlert(answer.message, () => setWaiting(false));
  }

  const confirmDeletion = () => confirm(_('user.delete_account.are_you_sure'), () => void deleteAccount());

  const editProfile = () =>
    NavigationService.navigate('user_edit', {
      // The card is rendered by the edit screen, but its deletion callback still acts on this one,
      // whose overlay it raises.
      renderContent: () => <EditProfileCard onDeleteAccount={confirmDeletion} />,
    });

  return (
    <UserScreenContent
      header={<ShopperHeader onEdit={editProfile} />}
      topScreensList={['orders', 'addresses', 'notifications']}
      preferencesFooter={<QuickLoginSwitch />}
      extraFooter={
        <View style={css.custom.pad_em}>
          <OstrelButton fullWidth variant="light" title="login.btn_log_out" onPress={logOut} />
        </View>
      }
      waiting={waiting || logging_out}
    />
  );
}
