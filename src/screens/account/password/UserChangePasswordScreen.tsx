/*
 * Changes the password of a logged-in shopper, who has to give the old one too. After the change
 * is accepted, the new password is remembered for quick login and an alert confirms it, leading
 * back to the top of the stack. Cancelling goes back a single screen.
 */
import { View } from 'react-native';
import { Form } from '@/components/forms/Form';
import { inputs } from '@/components/forms/inputs';
import type { FormValues } from '@/components/forms/types';
import { openAlert } from '@/components/modals/modalApi';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { AccountCard } from '@/screens/account/shared/AccountCard';
import { AccountPage } from '@/screens/account/shared/AccountPage';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { userActions } from '@/store/user/actions';
import { rememberLogin } from '@/store/user/keychain';
import { watchShopper } from '@/store/user/shopperTurn';
import { css } from '@/styles/css';
import { paddingsH } from '@/styles/fragments';

export function UserChangePasswordScreen({ componentId }: ScreenProps<'change_password'>) {
  const dispatch = useAppDispatch();
  const email = useAppSelector((state) => state.user.email_address);

  async function submit({ password, password_again, old_password }: FormValues<typeof inputs.change_pass>) {
    // Has to come before the request: the shopper may change while it runs, and the check
    // afterwards needs the one who sent it. Otherwise this account's password could be remembered
    // during someone else's session.
    const isSameShopper = watchShopper();
    await dispatch(userActions.changePassword(password, password_again, old_password, true));
    // Without this the keychain would keep the old password, and the next quick login would fail.
    // With no address there is no login to store it under, but the alert still opens.
    if (email && isSameShopper()) await rememberLogin(email, password);
    openAlert(_('user.change_pass.success_info'), () => NavigationService.popToTop(componentId));
  }

  return (
    <AccountPage>
      <AccountCard title="nav.change_password">
        <View style={css.custom.pad_em}>
          <Form
            icons
            inputs={inputs.change_pass}
            buttonTitle="user.change_pass.submit"
            submitProps={{ buttonStyle: paddingsH(0) }}
            onSubmit={submit}
            onCancel={() => NavigationService.pop(componentId)}
          />
        </View>
      </AccountCard>
    </AccountPage>
  );
}
