/*
 * Builds the form definition with which a single item field is edited. The base comes from the
 * sell form's inputs, and the editing settings are spread over it, so that the current value, the
 * required rule and the placeholder win.
 */
import { inputs } from '@/components/forms/inputs';
import type { FormFieldDefinition, FormInputs } from '@/components/forms/types';
import { hasTranslation } from '@/i18n/translate';
import { currencyChoice } from '@/screens/resale/shared/price';

type Edited = { name: string; value?: string; currencyId?: string };

/** The sell form's input for the field; nothing for a name that it does not have. */
export function editorInputs({ name, value, currencyId }: Edited): FormInputs | undefined {
  const own = `psr.edit_item_value.${name}.placeholder`;
  const editing = {
    value,
    required: true,
    autoFocus: true,
    returnKeyType: 'done',
    placeholder: hasTranslation(own) ? own : `psr.sell.form.placeholders.${name}`,
  } satisfies FormFieldDefinition;

  if (name === 'name' || name === 'description') return { [name]: { ...inputs.psr_top[name], ...editing } };
  if (name !== 'price') return undefined;
  const { price, currency } = inputs.psr_bottom.price.fields;
  // Only price takes the editing settings; currency gets its choice from currencyId and a required
  // flag of its own.
  const fields = {
    price: { ...price, ...editing, error_border: true, flex: 6 },
    currency: { ...currency, ...currencyChoice(currencyId), required: true },
  };
  return { price: { type: 'group', fields } };
}
