/*
 * Defines the fields of the account forms (sign-up, sign-in, the password forms, the address and
 * the profile) as plain objects keyed by field name. Shared e-mail and password fragments are
 * spread first, so a key written after the spread wins. Later forms reuse the definitions of
 * earlier ones, and all of it is evaluated once at module load, so the order of the declarations
 * matters. `satisfies` checks the shapes while keeping the exact keys for typing.
 */
import { omit } from 'es-toolkit';
import type { FormFieldDefinition, FormInputs } from '@/components/forms/types';
import { CONSTANTS } from '@/config/constants';
import { os } from '@/platform/os/os';
import { icons } from '@/styles/icons/icons';

/**
 * The ids serve as object keys in `register.sex`, so they turn into strings there.
 */
const { FEMALE, MALE } = CONSTANTS.SEX_IDS;
const email = { required: true, is_email: true, icon: icons.get('form.email') };
/**
 * `is_pass` makes TextField mask the text and inputSettings turn off capitals.
 */
const password = { required: true, is_pass: true, icon: icons.get('form.pass') };

/**
 * `textContentType` reaches the input as it stands, while `autoCompleteType` is held back by
 * inputSettings and handed over as `autoComplete`.
 */
export const register = {
  first_name: {
    required: true,
    placeholder: 'register.enter.first_name',
    icon: icons.get('form.first_name'),
  },
  last_name: { required: true, placeholder: 'register.enter.last_name', icon: icons.get('form.last_name') },
  email: {
    ...email,
    placeholder: 'register.enter.email',
    textContentType: 'emailAddress',
    autoCompleteType: 'email',
  },
  pass: { ...password, placeholder: 'register.enter.pass', textContentType: 'newPassword' },
  phone: { type: 'phone', label: 'user.address_form.phone', desc: 'register.phone.description' },
  sex: {
    type: 'switch',
    required: true,
    values: {
      [FEMALE]: { order: 1, label: 'register.sex.woman', icon: icons.get('form.sex_female') },
      [MALE]: { order: 2, label: 'register.sex.man', icon: icons.get('form.sex_male') },
    },
  },
  agreement_newsletter: { type: 'checkbox', label: 'register.agreements.newsletter' },
  agreement_rules: {
    type: 'checkbox',
    required: true,
    label: 'register.agreements.rules',
    msg_empty: 'register.msg.agreement_rules_is_required',
  },
  agreement_rules_promo: {
    type: 'checkbox',
    required: true,
    label: 'register.agreements.rules_promo',
    msg_empty: 'register.msg.agreement_rules_promo_is_required',
  },
} satisfies FormInputs;

/**
 * The `login` field keeps `is_email` from the fragment, and with it the e-mail keyboard; its icon
 * replaces the fragment's because it comes after the spread.
 */
export const login = {
  login: {
    ...email,
    placeholder: 'login.enter.email',
    icon: icons.get('form.login'),
    textContentType: 'username',
  },
  pass: { ...password, placeholder: 'login.enter.pass', textContentType: 'password' },
} satisfies FormInputs;

/**
 * `autoFocus` passes through inputSettings and overrides the form's own choice of the field to
 * focus.
 */
export const restore_pass = {
  email: {
    ...email,
    autoFocus: true,
    placeholder: 'login.enter.email_reset',
    msg_empty: 'login.msg.email_is_required',
  },
} satisfies FormInputs;

/**
 * Android spells this autofill hint differently, hence the platform check.
 */
const newPassword = {
  ...password,
  textContentType: 'newPassword',
  autoComplete: os.isAndroid ? 'password-new' : 'new-password',
} satisfies FormFieldDefinition;

export const change_pass = {
  old_password: { ...password, placeholder: 'user.change_pass.old_password', textContentType: 'password' },
  password: { ...newPassword, placeholder: 'user.change_pass.new_password' },
  password_again: { ...newPassword, placeholder: 'user.change_pass.password_again' },
} satisfies FormInputs;

/**
 * The two remaining definitions are the same objects as in `change_pass`, so changing one in place
 * would affect both forms.
 */
export const reset_pass = omit(change_pass, ['old_password']);

/** Screens add the missing placeholders and the countries. */
export const user_address = {
  friendly_name: {},
  first_name: { required: true },
  last_name: { required: true },
  email_address: { required: true, is_email: true },
  street: { required: true },
  street_number_and_house_number: {
    type: 'group',
    fields: {
      street_number: { required: true, placeholder: 'user.address_form.street_number' },
      house_number: { placeholder: 'user.address_form.house_number' },
    },
  },
  zip_code_and_city: {
    type: 'group',
    fields: {
      zip_code: { required: true, placeholder: 'user.address_form.zip_code', flex: 7 },
      city: { required: true, placeholder: 'user.address_form.city', flex: 7 },
    },
  },
  country_id: { type: 'select', required: true },
  phone: { type: 'phone', required: true },
  is_main: { type: 'checkbox' },
} satisfies FormInputs;

/**
 * The keys here name the held values, so `sex_id` and `newsletter_confirm` reuse sign-up
 * definitions under other names. The country is spread into a new object to make it optional
 * without touching `user_address`.
 */
export const account = {
  first_name: register.first_name,
  last_name: register.last_name,
  country_id: { ...user_address.country_id, required: false },
  phone: { ...register.phone, required: false },
  sex_id: register.sex,
  newsletter_confirm: register.agreement_newsletter,
} satisfies FormInputs;
