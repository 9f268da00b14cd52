/*
 * Defines the fields of the checkout forms: promo code, payment card, prepaid card and invoice
 * data. Numeric inputs share the `digits` fragment and replace its pattern where a stricter one
 * applies, and the month and year lists come from `numberOptions` at module load.
 */
import { range } from 'es-toolkit';
import type { FormInputs } from '@/components/forms/types';

/**
 * The end of `range` is exclusive, so (1, 12) gives '01' to '12'. The id equals the shown text, so
 * the form holds '01' and not 1.
 */
function numberOptions(first: number, count: number) {
  // Padding changes single digits; a four-digit year stays as it is.
  const texts = range(first, first + count).map((number) => String(number).padStart(2, '0'));
  return texts.map((text) => ({ id: text, name: text }));
}

const digits = { required: true, pattern: '^\\d+$', keyboardType: 'number-pad' } as const;

export const order_promocode = {
  promocode: {
    required: true,
    autoFocus: true,
    autoCapitalize: 'characters',
    msg_empty: 'order.msg.fill_promocode',
  },
} satisfies FormInputs;

/**
 * The card pattern demands the spaces: four groups of four digits plus three spaces make the 19
 * characters of `maxLength`. Changing the spacing means changing both, as well as the caret
 * arithmetic in useCardCaret.
 */
export const pay_card = {
  owner: { required: true, placeholder: 'payments.card.owner' },
  number: {
    ...digits,
    pattern: '^(\\d{4} ){3}\\d{4}$',
    maxLength: 19,
    autoReplace: 'credit-card',
    placeholder: 'payments.card.number',
  },
  date: {
    type: 'group',
    fields: {
      month: {
        type: 'select',
        required: true,
        values: numberOptions(1, 12),
        placeholder: 'payments.card.month',
      },
      year: {
        type: 'select',
        required: true,
        values: numberOptions(new Date().getFullYear(), 15),
        placeholder: 'payments.card.year',
      },
    },
  },
  cvv: { ...digits, pattern: '^\\d{3,4}$', placeholder: 'payments.card.cvv' },
  agreement_rules: {
    type: 'checkbox',
    required: true,
    label: 'payments.card.p24_rules',
    msg_empty: 'register.msg.agreement_rules_is_required',
  },
} satisfies FormInputs;

export const prepaid_card = {
  number: { ...digits, placeholder: 'order.gift_card.placeholder.nr', extra: 'barcode-reader' },
  pin: { ...digits, is_pass: true, placeholder: 'order.gift_card.placeholder.pin' },
} satisfies FormInputs;

/** The data of a VAT invoice. */
export const fv = {
  company_name: { required: true, placeholder: 'user.address_form.fv.company_name' },
  nip: { required: true, placeholder: 'user.address_form.fv.company_nip' },
  street: { required: true, placeholder: 'user.address_form.fv.address' },
  zip_code: { required: true, placeholder: 'user.address_form.fv.zip_code' },
  city: { required: true, placeholder: 'user.address_form.fv.city' },
} satisfies FormInputs;
