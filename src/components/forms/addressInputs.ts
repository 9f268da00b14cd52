/*
 * Fits the shared address fields to one country: it gives them their translation keys, fills the
 * country list and, where the country has states, adds a required select for them. The lists come
 * in as arguments, so a new country or new lists need a new call.
 */
import type { TranslationKey } from '@/i18n/tables/translations';
import type { MainState } from '@/store/main/state';
import { countryOptions } from './countryOptions';
import { inputs, withAttributes } from './inputs';
import type { FormFieldDefinition } from './types';

export const NEW_ADDRESS = -1;

export type Places = Pick<MainState, 'countries_for_delivery' | 'us_states' | 'canadian_states'>;

/**
 * Undefined stands for a country without a state field.
 */
export const statesOf = (countryId: string | undefined, places: Places) =>
  countryId === 'US' ? places.us_states : countryId === 'CA' ? places.canadian_states : undefined;

/** The form's fields for a country: the United States and Canada add the state. */
export function addressInputs(countryId: string | undefined, places: Places) {
  // `is_main` gets its text as a label, the others as a placeholder: `country_id` gets
  // 'user.address_form.country_id'.
  const fields = withAttributes(inputs.user_address, (name) => ({
    [name === 'is_main' ? 'label' : 'placeholder']: `user.address_form.${name}` satisfies TranslationKey,
    ...(name === 'country_id' && { values: countryOptions(places.countries_for_delivery) }),
  }));
  const values = statesOf(countryId, places);
  if (!values) return fields;
  // Canada shares this field name, so one key carries the state for both countries.
  const us_state_id: FormFieldDefinition = {
    type: 'select',
    required: true,
    placeholder: 'user.address_form.us_state_id',
    values,
  };
  return { ...fields, us_state_id };
}
