/*
 * Defines the fields of the resale form: texts with a header above, and a price row pairing an
 * entered amount and currency with calculated ones. The helper functions build translation keys
 * from a field's name, so a new name needs matching entries in the translations.
 */
import type { FormInputs } from '@/components/forms/types';

/**
 * 'name' gives 'psr.sell.form.labels.name'. An invalid field keeps its normal border and shows its
 * message below instead.
 */
const headedText = (name: string) => ({
  label: `psr.sell.form.labels.${name}`,
  placeholder: `psr.sell.form.placeholders.${name}`,
  with_header: true,
  error_border: false,
  error_bottom_message: true,
});

const limitedText = (name: string) => ({
  ...headedText(name),
  msg_min_length: `psr.sell.form.errors.${name}.min_length`,
  msg_max_length: `psr.sell.form.errors.${name}.max_length`,
  error_icon: true,
  success_icon: true,
});

/** The screen adds the limits and the values. */
export const psr_top = {
  name: limitedText('name'),
  description: { ...limitedText('description'), multiline: true, returnKeyType: 'default' },
} satisfies FormInputs;

/** The screen appends the value's key to the label and the placeholder. */
export const psr_input_template = {
  input: { ...headedText(''), returnKeyType: 'next' },
} satisfies FormInputs;

/**
 * Against the default flex of 1 for the currency, the amount gets three quarters of the space the
 * pair shares.
 */
const amount = { keyboardType: 'number-pad', label: '', with_header: true, flex: 3 } as const;
const currency = {
  type: 'select',
  label: '',
  placeholder: 'psr.sell.form.placeholders.currency',
  with_header: true,
  as_text_with_one_value: true,
  sorted: false,
} as const;
/**
 * Spread after the base definition, this locks both kinds of field: SelectField checks the two
 * flags, and a text input receives them.
 */
const calculated = { readOnly: true, editable: false };

/**
 * Chunks of two split the four fields by position into entered and calculated pairs, and labels
 * and tooltips are matched by index. Reordering the fields would break the pairs.
 */
export const psr_bottom = {
  price: {
    type: 'group',
    adjustTooltip: true,
    chunks: {
      len: 2,
      labels: ['psr.sell.form.labels.price_gross', 'psr.sell.form.labels.price_final'],
      tooltips: ['psr.sell.form.tooltips.price_gross', 'psr.sell.form.tooltips.price_final'],
    },
    fields: {
      price: { ...amount, placeholder: 'psr.sell.form.placeholders.price' },
      currency,
      price_calculated: { ...amount, ...calculated, placeholder: '0' },
      currency_calculated: { ...currency, ...calculated },
    },
  },
} satisfies FormInputs;
