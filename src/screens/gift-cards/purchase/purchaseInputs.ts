/*
 * Builds the two fields of the gift card purchase form: a select for the amount and a checkbox for
 * accepting the rules, both required.
 */
import type { FormInputs } from '@/components/forms/types';
import { config } from '@/config/config';
import { getFormattedPrice } from '@/i18n/prices';
import { hasTranslation } from '@/i18n/translate';
import { isDevMode } from '@/runtime/devMode';

const TEST_VALUES = [0.69, 1];
const VALUE_REQUIRED = 'wku.form.value_is_required';

/** The same numbers are offered in every currency. */
export function purchaseInputs(currencyId?: string | null) {
  // The amount itself is the option's id. In dev mode two small amounts follow the configured
  // ones, so 0.69 appears last but one as "0.69 zł - do testów 😎", whatever the currency; `sorted:
  // false` asks for this order to be kept.
  const values = [
    ...config.app.wku.values.map((id) => ({ id, name: getFormattedPrice(id, currencyId) })),
    ...(isDevMode() ? TEST_VALUES : []).map((id) => ({ id, name: `${id} zł - do testów 😎` })),
  ];
  return {
    value: {
      type: 'select',
      required: true,
      placeholder: 'wku.labels.value',
      msg_empty: hasTranslation(VALUE_REQUIRED) ? VALUE_REQUIRED : undefined,
      values: values.map((option) => ({ ...option, props: { upper: false } })),
      sorted: false,
      modalProps: { useBookForChecked: true },
    },
    accept: {
      type: 'checkbox',
      required: true,
      label: 'wku.labels.regulations',
      msg_empty: 'wku.form.agreement_rules_is_required',
    },
  } satisfies FormInputs;
}
