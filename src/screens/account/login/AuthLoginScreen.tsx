/*
 * Logs the shopper in with a typed login and password, and leads to registration and password
 * recovery. Meanwhile useQuickLogin may try a remembered login: its `logging` flag disables the
 * form, and its error is shown there. Once a typed login resolves, the credentials are handed over
 * to be remembered and the opener's callback runs. A loader covers the page during quick login and
 * once the store says that the shopper is logged in.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { WhiteBox } from '@/components/brand/cards/WhiteBox';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { Form } from '@/components/forms/Form';
import { inputs } from '@/components/forms/inputs';
import type { FormValues } from '@/components/forms/types';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { userActions } from '@/store/user/actions';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { rememberFormLogin } from './rememberFormLogin';
import { useQuickLogin } from './useQuickLogin';

/** The screen wrapper closes it once the shopper is logged in. */
export function AuthLoginScreen(props: ScreenProps<'login'>) {
  const { afterLoginFuction, passProps, componentId } = props;
  const dispatch = useAppDispatch();
  const authenticated = useAppSelector(selectIsLoggedIn);
  const { logging, error, clearError } = useQuickLogin();
  useDebugName('login', props);

  // The opener's `passProps` go along twice: whole, so that the next screen can pass them on in
  // its turn, and spread into the last argument. There they come after `componentId`, so one of
  // their own would replace this screen's.
  const open = (route: 'register' | 'restore_pass') =>
    NavigationService.navigate(route, { passProps }, { componentId, ...passProps });

  async function submit({ login, pass }: FormValues<typeof inputs.login>) {
    // Removes the message of a failed quick login, which would otherwise stand beside the outcome
    // of the typed one.
    clearError();
    // A rejection ends the submit here, before the password is remembered or the opener's callback
    // runs.
    await dispatch(userActions.logIn(login, pass, true));
    // Not awaited, so the callback does not wait for the keychain. The order inside
    // rememberFormLogin matters more: it compares the login with the remembered account before
    // overwriting it.
    void dispatch(rememberFormLogin(login, pass));
    afterLoginFuction?.();
  }

  // The form's own loader is off while `logging`, when the overlay at the end already shows one.
  return (
    <View style={css.flex1}>
      <ScreenViewScroll full keyboardAware style={css.custom.pad_em}>
        <Form
          icons
          inputs={inputs.login}
          buttonTitle="login.submit"
          disabled={logging}
          showLoader={!logging}
          error={error}
          onSubmit={submit}
        />
        <OstrelLink
          bold
          title="login.forgot_your_pass"
          containerStyle={styles.link}
          onPress={() => open('restore_pass')}
        />
        <WhiteBox style={styles.invitation}>
          <OstrelText p1 upper role="heading">
            login.dont_have_account
          </OstrelText>
          <OstrelText p4 inactive>
            login.dont_have_account_desc
          </OstrelText>
          <OstrelButton
            squared
            fullWidth
            halfPad
            variant="light"
            title="login.register"
            containerStyle={styles.register}
            onPress={() => open('register')}
          />
        </WhiteBox>
      </ScreenViewScroll>
      {(logging || authenticated) && <FSLoading alpha={0} />}
    </View>
  );
}

const styles = StyleSheet.create({
  link: { marginTop: em(1) },
  invitation: {
    ...css.views.bordered.top,
    marginTop: em(2),
    paddingTop: em(2.5),
    paddingHorizontal: 0,
    gap: em(0.5),
  },
  register: { marginTop: em(1) },
});
