/*
 * Turns form definitions into the rows and fields that a form works with, and works out the value
 * each field starts with. `buildGroups` copies and translates the definitions; `initialValueOf`
 * then reads such a copy, using `switchChoices` for switches.
 */
import { sortBy } from 'es-toolkit';
import type {
  FormFieldDefinition,
  FormInputs,
  HeldValue,
  InitialValue,
  SwitchChoice,
} from '@/components/forms/types';
import type { SelectorOption } from '@/components/modals/options/types';
import { getTranslatedOrNot } from '@/i18n/translate';

/** The form's own copy of a definition, with its texts translated. */
export type Field = FormFieldDefinition & { name: string };

/** A row of the form. A field outside any group is a group of its own. */
export type Group = Pick<FormFieldDefinition, 'label' | 'tooltip' | 'adjustTooltip' | 'chunks'> & {
  name: string;
  members: Field[];
};

const isList = (values: Field['values']): values is readonly SelectorOption[] => Array.isArray(values);

export const selectOptions = ({ values }: Field) => (isList(values) ? values : undefined);

export function switchChoices({ values = {} }: Field): (SwitchChoice & { key: string })[] {
  // Object keys that look like integers come in numeric order however they were written, so the
  // sequence shown rests on `order`.
  const choices = isList(values) ? [] : Object.entries(values).map(([key, choice]) => ({ ...choice, key }));
  return sortBy(choices, ['order']);
}

export const takesTyping = ({ type = 'text' }: Field) => type === 'text' || type === 'phone';

export function buildGroups(inputs: FormInputs): Group[] {
  // Shared by all groups of the form: the first field of a name wins, and a later one is left out,
  // which can leave its group without members.
  const taken = new Set<string>();
  function build([name, definition]: [string, FormFieldDefinition]): Field[] {
    if (taken.has(name)) return [];
    taken.add(name);
    const shown = (text?: string) => (text && !definition.translated ? getTranslatedOrNot(text) : text);
    return [
      {
        ...definition,
        name,
        label: shown(definition.label),
        placeholder: shown(definition.placeholder),
        'aria-label': shown(definition['aria-label']),
      },
    ];
  }

  return Object.entries(inputs).map(([name, definition]) => {
    if (definition.type !== 'group') return { name, members: build([name, definition]) };
    const { label, tooltip, adjustTooltip, chunks, fields = {} } = definition;
    return { name, label, tooltip, adjustTooltip, chunks, members: Object.entries(fields).flatMap(build) };
  });
}

export function initialValueOf(field: Field, given?: InitialValue): HeldValue {
  if (field.type === 'checkbox' || field.type === 'radio')
    return Boolean(field.checked || field.selected || field.value || given);
  // The definition's own value goes before the given one.
  if (field.type !== 'switch') return String(field.value || given || '');
  const choices = switchChoices(field);
  // The key is compared as text, so a value of 1 finds '1'. After that comes the choice marked as
  // selected, then the first in order, and with no choices an empty string.
  const chosen =
    choices.find(({ key }) => key === String(field.value)) ?? choices.find(({ selected }) => selected);
  return (chosen ?? choices[0])?.key ?? '';
}
