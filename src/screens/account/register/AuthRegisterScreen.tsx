/*
 * Shows the registration form and, once the request has gone through, a success page in its place.
 * The submit handler sorts the form's flat values into the arguments of the register action, and
 * its end flips the flag that swaps the two views. The success button runs the callback from the
 * route, or else leads to the login screen.
 */
import { useState } from 'react';
import { WholeScreenSuccess } from '@/components/brand/states/WholeScreenSuccess';
import { Form } from '@/components/forms/Form';
import { inputs } from '@/components/forms/inputs';
import type { FormValues } from '@/components/forms/types';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { exponeaEvents } from '@/push/marketing/exponeaEvents';
import { useAppDispatch } from '@/store/hooks';
import { userActions } from '@/store/user/actions';
import { css } from '@/styles/css';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';

export function AuthRegisterScreen({ afterLoginFuction, passProps, componentId }: ScreenProps<'register'>) {
  const dispatch = useAppDispatch();
  const [requested, setRequested] = useState(false);

  async function submit(values: FormValues<typeof inputs.register>) {
    // Whatever is not named here counts as an agreement, so a new field of the form lands in
    // agreements unless it is taken out on this line.
    const { email, pass, first_name, last_name, phone, sex, ...agreements } = values;
    const person = { first_name, last_name, phone: String(phone), sex };
    await dispatch(userActions.register(email, pass, person, agreements, true));
    // Reached only when the action resolves. A rejection passes on to the form, which stays in
    // place, and no event is sent.
    setRequested(true);
    void exponeaEvents.register({ email, agreements });
  }

  async function goToLogin() {
    // Awaited, because the check below asks which screen is current after the pop.
    await NavigationService.pop(componentId);
    // Opened from the login screen, the way back has led there already.
    if (NavigationService.getCurrentScreenName() !== 'login') NavigationService.navigate('login');
  }

  if (requested) {
    return (
      <WholeScreenSuccess
        icon="empty.after_register"
        info="register.register_success.title"
        desc="register.register_success.desc"
        buttonText="actions.done"
        onButtonPress={afterLoginFuction ?? goToLogin}
      />
    );
  }

  return (
    <ScreenViewScroll full keyboardAware style={css.custom.pad_em}>
      <Form
        icons
        inputs={inputs.register}
        buttonTitle="register.submit"
        onSubmit={submit}
        onLinkPress={(type, target) => NavigationService.openCustomLink(type, target, passProps)}
      />
    </ScreenViewScroll>
  );
}
