/*
 * Lets the shopper edit their account data, and links to the password change and to account
 * deletion. The inputs are prepared from the user and the countries in the store, and useFormKey
 * rebuilds the form when those change, until keepForm is called. Saving updates the account first
 * and the country second, then confirms once navigation is ready.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { Form } from '@/components/forms/Form';
import type { FormValues, PhoneValue } from '@/components/forms/types';
import { openAlert } from '@/components/modals/modalApi';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { AccountCard } from '@/screens/account/shared/AccountCard';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { userActions } from '@/store/user/actions';
import { selectUser } from '@/store/user/selectors';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { useOnChange, useStableValue } from '@/utils/react/hooks';
import { prepareInputs } from './profileInputs';

type Fields = ReturnType<typeof prepareInputs>;

const backToTab = () => NavigationService.navigate('user');

/** A key that builds the form anew when its source changes, until `keepForm` says that the shopper has touched it. */
function useFormKey(source: object) {
  // Used as the React key of the form. A new number makes React drop the old form, with anything
  // typed in it, and mount one with fresh inputs.
  const [formKey, setFormKey] = useState(0);
  // A ref, so that setting it causes no redraw and the change handler sees it at once.
  const isKept = useRef(false);
  // The caller passes a new object literal at each render, so it goes through useStableValue
  // before changes are looked for.
  useOnChange(useStableValue(source), () => {
    if (!isKept.current) setFormKey(formKey + 1);
  });
  function keepForm() {
    isKept.current = true;
  }
  return { formKey, keepForm };
}

export function EditProfileCard({ onDeleteAccount }: { onDeleteAccount: () => void }) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const countries = useAppSelector(({ main }) => main.countries);
  // Just the number of countries is watched: going from 0 to 30 rebuilds the form, while a
  // refreshed list of the same length does not.
  const { formKey, keepForm } = useFormKey({ user, countryCount: countries.length });

  async function saveUserData({ phone, ...values }: FormValues<Fields> & { phone?: PhoneValue | '' }) {
    // Comes before the dispatches, so that a change they make to the user does not rebuild the
    // form in the middle of its own submit.
    keepForm();
    // The phone is an object or an empty string in the form but is sent as text; a missing one
    // stays undefined. A rejection here leaves the country unchanged and opens no confirmation.
    await dispatch(userActions.updateAccount({ ...values, phone: phone?.toString() }, true));
    await dispatch(userActions.setCountry(values.country_id, true));
    // A new country builds the tabs anew, which closes every dialog.
    NavigationService.executeWhenReady(() => openAlert(_('user.edit_success'), backToTab));
  }

  return (
    <AccountCard title="user.my_account">
      <View style={[css.custom.pad_em, { gap: em(0.75) }]}>
        <Form<Fields>
          key={formKey}
          inputs={prepareInputs(user, countries)}
          buttonTitle="actions.save"
          onSave={keepForm}
          onSubmit={saveUserData}
          onCancel={backToTab}
        />
        <OstrelLink
          bold
          title="user.link.change_password"
          onPress={() => NavigationService.navigate('change_password')}
        />
        <OstrelLink bold color={palette.red} title="user.link.delete_account" onPress={onDeleteAccount} />
      </View>
    </AccountCard>
  );
}
