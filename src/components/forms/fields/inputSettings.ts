/*
 * Turns a field's definition into the props of its input. Attributes meant for the form are
 * filtered out, and the rest is laid over defaults derived from the form's state and the field
 * that follows. The helpers for refs, look and validity are shared by the field components, so
 * those behave alike.
 */
import { omit } from 'es-toolkit';
import type { OstrelInputHandle, OstrelInputProps } from '@/components/forms/controls/OstrelInput';
import { formCss } from '@/components/forms/formStyles';
import { takesTyping } from '@/components/forms/model/fields';
import type { FormAttributes } from '@/components/forms/types';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import type { FieldViewProps } from './types';

/** What the form reads itself, and keeps from the text input. */
const FORM_ATTRIBUTES = [
  'type',
  'value',
  'required',
  'is_email',
  'is_pass',
  'pattern',
  'min_length',
  'max_length',
  'msg_empty',
  'msg_invalid',
  'msg_min_length',
  'msg_max_length',
  'translated',
  'with_header',
  'tooltip',
  'desc',
  'icon',
  'error_border',
  'error_icon',
  'success_icon',
  'error_bottom_message',
  'backgroundColor',
  'flex',
  'autoReplace',
  'autoCompleteType',
  'disabled',
  'extra',
  'onScannerOpen',
  'onScannerClose',
  'checked',
  'selected',
  'values',
  'modalProps',
  'sorted',
  'as_text_with_one_value',
  'props',
  'textStyle',
  'switchProps',
  'fields',
  'chunks',
  'adjustTooltip',
] as const satisfies (keyof FormAttributes)[];

const MULTILINE = { minHeight: em(8), paddingVertical: em(1) };

/**
 * Reads the form's list of invalid fields and does not validate anything itself.
 */
export const isInvalid = ({ form, field }: FieldViewProps) => form.state.invalid_fields.includes(field.name);

/** The `ref` by which the form reaches a field's control. */
export const controlRef =
  ({ form, field }: FieldViewProps) =>
  (control: OstrelInputHandle | null) => {
    // React passes null when the control unmounts, and also between renders because each render
    // makes a new ref function. Code reading `form.controls` must expect null.
    form.controls.set(field.name, control);
  };

/** The look of a field's input. */
export function inputLook(view: FieldViewProps) {
  // Leaving `error_border` out means a red border on error; it takes an explicit false to switch
  // that off.
  const { error_border = true, backgroundColor, multiline } = view.field;
  const look = formCss(view.settings);
  // Later styles win, so the error border overrides the one from the stylesheet. React Native
  // ignores the false and null entries.
  return {
    placeholderTextColor: look.placeholderColor,
    baseCss: { inputStyle: [look.input_txt, multiline && MULTILINE] },
    inputContainerStyle: [
      look.input_inner,
      backgroundColor ? { backgroundColor } : null,
      error_border && isInvalid(view) && { borderColor: colors.error },
    ],
  } satisfies OstrelInputProps;
}

/** The settings of an input that takes typing. The definition's own win. */
export function inputSettings(view: FieldViewProps): Omit<OstrelInputProps, 'ref'> {
  const { form, field, settings } = view;
  // `name` is taken out so that it does not reach the input with the rest of the definition.
  const { name, ...definition } = field;
  // Undefined after the last field, where the return key then submits the form instead of moving
  // on.
  const next = form.fieldAfter(field);
  // The definition is spread last, so the multiline resale description keeps its 'default' return
  // key. A new attribute meant for the form alone has to be added to FORM_ATTRIBUTES, or it ends
  // up on the input.
  return {
    ...inputLook(view),
    onChangeText: (text) => form.saveInputData(name, text),
    returnKeyType: next ? 'next' : 'go',
    onSubmitEditing: () => (next ? form.focusInput(next.name) : form.submit()),
    // The keyboard stays while the chain goes on to another text.
    blurOnSubmit: !field.multiline && next !== undefined && !takesTyping(next),
    autoCapitalize: field.is_email || field.is_pass ? 'none' : 'sentences',
    keyboardType: field.is_email ? 'email-address' : undefined,
    autoComplete: field.autoCompleteType,
    editable: !form.state.submitting && !field.disabled,
    autoFocus: form.autoFocused === field,
    // A definition with its own `onFocus` or `onBlur` would replace these, and the form would no
    // longer hear of the change.
    onFocus: () => form.noteFocus(name),
    onBlur: () => form.noteBlur(name),
    inputAccessoryViewID: settings.inputAccessoryViewID,
    ...omit(definition, FORM_ATTRIBUTES),
  };
}
