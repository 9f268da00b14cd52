/*
 * Sets a new password with the hash from a reset link. On opening it looks up whose hash it is,
 * and `phase` goes from loading to the form or to an error, from which a retry starts the lookup
 * again. A successful submit leads to the confirmation, whose button runs goToLogin.
 */
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { Form } from '@/components/forms/Form';
import { inputs } from '@/components/forms/inputs';
import type { FormValues } from '@/components/forms/types';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { AccountCard } from '@/screens/account/shared/AccountCard';
import { AccountPage } from '@/screens/account/shared/AccountPage';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { userActions } from '@/store/user/actions';
import { selectUser } from '@/store/user/selectors';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { inertText } from '@/ui/text/inlineLinks';
import { awaitSomeTime } from '@/utils/time/durations';

/** The link may have been opened over any tab. Each wait lets a transition end. */
async function goToLogin() {
  // The order matters: first the open stack is popped, then the account tab is selected, and last
  // the login screen opens on it. The pop gets 300 ms and the tab switch 600 ms.
  void NavigationService.popToRoot();
  await awaitSomeTime(300);
  NavigationService.navigate('user');
  await awaitSomeTime(600);
  NavigationService.navigate('login');
}

/** Sets a new password, for the account that the hash of the e-mailed link names. */
export function AuthChangePasswordScreen({ hash = '' }: ScreenProps<'reset_pass'>) {
  const dispatch = useAppDispatch();
  // The lookup's result is not used directly; the name is read from the store. A missing part is
  // dropped before joining, so 'Nowak' alone gets no leading space, and with an empty name the
  // greeting is left out.
  const { first_name, last_name } = useAppSelector(selectUser);
  // Anyone can send the link of an account that they have named themselves.
  const name = inertText([first_name, last_name].filter(Boolean).join(' '));
  // One value holds the whole state, so the form, the error and the confirmation can't be on at
  // the same time.
  const [phase, setPhase] = useState<'loading' | 'form' | 'success' | { error: unknown }>('loading');

  // Must stay the same function between renders. The effect below depends on it, and since it sets
  // `phase`, a new function at each render would restart the lookup without end.
  const loadName = useCallback(() => {
    setPhase('loading');
    dispatch(userActions.getUserNameFromHash(hash, true)).then(
      () => setPhase('form'),
      (error) => setPhase({ error }),
    );
  }, [dispatch, hash]);
  useEffect(loadName, [loadName]);

  async function submit({ password, password_again }: FormValues<typeof inputs.reset_pass>) {
    // The hash stands in for the old password, which the shopper no longer knows. A rejection
    // leaves `phase` at 'form', so the form stays for another try.
    await dispatch(userActions.changePasswordFromReset(password, password_again, hash, true));
    setPhase('success');
  }

  if (phase === 'loading') return <FSLoading />;
  if (phase === 'success')
    return (
      <WholeScreenInformator infoName="reset_pass_success" icon="info.success" onButtonPress={goToLogin} />
    );
  // With the two cases above gone, anything but 'form' is the object with the error, which lets
  // TypeScript accept `phase.error`.
  if (phase !== 'form') return <WholeScreenError error={phase.error} onPressRetry={loadName} />;

  return (
    <AccountPage scrollEnabled={false} static>
      <AccountCard>
        <View style={[css.custom.pad_em, { gap: em(0.5), paddingTop: em(2) }]}>
          {name ? (
            <OstrelText h1 translated role="heading">
              {_('unlogged.reset_pass.content.hello', [name])}
            </OstrelText>
          ) : null}
          <OstrelText p2>unlogged.reset_pass.content.title</OstrelText>
          <OstrelText p4 grey>
            unlogged.reset_pass.content.desc
          </OstrelText>
          <Form icons inputs={inputs.reset_pass} buttonTitle="unlogged.reset_pass.submit" onSubmit={submit} />
        </View>
      </AccountCard>
    </AccountPage>
  );
}
