/*
 * Describes the two forms of the gift wrap screen, the note and the recipient's address, and turns
 * the filled-in address into the fields that are saved.
 */
import { omit } from 'es-toolkit';
import type { CountryRecord } from '@/api/records/catalogue';
import type { AddressFields } from '@/api/wire/account';
import { inputs, withAttributes } from '@/components/forms/inputs';
import type { FormInputs, FormValues } from '@/components/forms/types';
import { em } from '@/styles/units';

/**
 * Both the limit of the input and the screen's counter use this, so they stay in step.
 */
export const NOTE_LENGTH = 360;

/** Gifts go straight to their recipient only at home. */
const RECIPIENT_COUNTRY = 'PL';

export const noteInputs = {
  note: {
    multiline: true,
    maxLength: NOTE_LENGTH,
    placeholder: 'as_gift.form.note.placeholder',
    returnKeyType: 'done',
    inputStyle: { height: em(10), paddingTop: em(1) },
  },
} satisfies FormInputs;

export function prepareInputs(countries: readonly CountryRecord[]) {
  const named = withAttributes(omit(inputs.user_address, ['friendly_name', 'is_main']), (name) => ({
    placeholder: `user.address_form.${name}`,
  }));
  // Leaves a single country to choose, already preset below, or an empty list if the given
  // countries lack it.
  const values = countries
    .filter(({ country_id }) => country_id === RECIPIENT_COUNTRY)
    .map(({ country_id, name }) => ({ id: country_id, name }));
  return withAttributes(named, { country_id: { values, value: RECIPIENT_COUNTRY } });
}

export type RecipientInputs = ReturnType<typeof prepareInputs>;

/**
 * The phone input holds an object, of which only the number is kept; an empty one becomes an empty
 * text.
 */
export const toRecipient = ({ phone, ...values }: FormValues<RecipientInputs>): AddressFields => ({
  ...values,
  phone: phone ? phone.number : '',
});
