import { mapValues, pick } from 'es-toolkit';
import { icons } from '@/styles/icons/icons';
import { isRecord } from '@/utils/data/typeTests';
import {
  account,
  change_pass,
  login,
  register,
  reset_pass,
  restore_pass,
  user_address,
} from './definitions/account';
import { fv, order_promocode, pay_card, prepaid_card } from './definitions/checkout';
import { psr_bottom, psr_input_template, psr_top } from './definitions/resale';
import type { FieldName, FormFieldDefinition, FormInputs } from './types';

const baseForms = {
  register,
  login,
  restore_pass,
  change_pass,
  order_promocode,
  user_address,
  pay_card,
  prepaid_card,
  psr_top,
  psr_input_template,
  psr_bottom,
  dev_navigate: { route: { required: true, placeholder: 'ex. demo', translated: true } },
  fv,
} satisfies Record<string, FormInputs>;

/** The forms that screens share. They share their records too: change one only through `withAttributes`. */
export const inputs = {
  ...baseForms,
  order_agreements: pick(register, ['agreement_rules', 'agreement_rules_promo']),
  account,
  notify_when_available: { email: { is_email: true, icon: icons.get('form.email'), returnKeyType: 'done' } },
  book_private_shoppping: pick(register, ['first_name', 'last_name', 'email']),
  prepaid_card_remind_pin: { number: prepaid_card.number, email: { ...register.email, autoFocus: false } },
  reset_pass,
} satisfies Record<string, FormInputs>;

/** The field names of a form, or of the base form of that name, with each group replaced by its members. */
export function getValidKeys(form: FormInputs | string): string[] {
  const byName: Record<string, FormInputs> = baseForms;
  const fields = typeof form === 'string' ? byName[form] : form;
  if (!fields || !isRecord(fields)) return [];
  return Object.entries(fields).flatMap(([name, field]) => (field.fields ? Object.keys(field.fields) : name));
}

type Attributes = Omit<FormFieldDefinition, 'type' | 'fields'>;

/** A copy of a form with further attributes for its fields, given by name or by a function of the name. */
export function withAttributes<Inputs extends FormInputs>(
  form: Inputs,
  attributes:
    | Partial<Record<FieldName<Inputs>, Attributes>>
    | ((name: FieldName<Inputs>) => Attributes | undefined),
): Inputs {
  const extraFor = (name: FieldName<Inputs>) =>
    typeof attributes === 'function' ? attributes(name) : attributes[name];
  const extend = (fields: FormInputs): FormInputs =>
    mapValues(fields, (field, name) =>
      field.fields
        ? { ...field, fields: extend(field.fields) }
        : { ...field, ...extraFor(name as FieldName<Inputs>) },
    );
  return extend(form) as Inputs;
}
