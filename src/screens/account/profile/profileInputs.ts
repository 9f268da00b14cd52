/*
 * Turns the declared account fields into ones filled from the user record: each gets its text and
 * current value, and the country field its list of options as well.
 */
import { omit } from 'es-toolkit';
import type { CountryRecord } from '@/api/records/catalogue';
import { countryOptions } from '@/components/forms/countryOptions';
import { inputs, withAttributes } from '@/components/forms/inputs';
import { config } from '@/config/config';
import type { UserRecord } from '@/store/user/reducer';

export function prepareInputs(user: UserRecord, countries: readonly CountryRecord[]) {
  const fields = withAttributes(inputs.account, (name) => {
    const text = `user.account_form.${name}`;
    // Boolean() makes null, undefined and 0 alike an unticked box.
    if (name === 'newsletter_confirm') return { label: text, value: Boolean(user[name]) };
    // The two choices carry their own labels.
    if (name === 'sex_id') return { value: user[name] };
    return {
      placeholder: text,
      value: user[name],
      ...(name === 'country_id' && { values: countryOptions(countries) }),
    };
  });
  // The flag takes the whole field away rather than leaving it blank.
  return config.app.hide_edit_phone_number ? omit(fields, ['phone']) : fields;
}
