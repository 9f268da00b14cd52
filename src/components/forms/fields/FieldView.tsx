/*
 * Picks the component that draws a single field by the field's type and passes the whole view on
 * to it. Checkboxes are drawn here too, with their state read from and toggled through the form.
 */
import { OstrelFieldAccept } from '@/components/forms/controls/OstrelFieldAccept';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import { isInvalid } from './inputSettings';
import { SelectField } from './SelectField';
import { SwitchField } from './SwitchField';
import { PhoneField, TextField } from './TextField';
import type { FieldViewProps } from './types';

/**
 * `field.props` comes late so that it can override the settings above it. The style is merged
 * afterwards, or a custom style would drop the top margin.
 */
function CheckboxField(view: FieldViewProps) {
  const { form, field, settings } = view;
  const invalid = isInvalid(view);
  return (
    <OstrelFieldAccept
      translated
      text={field.label ?? ''}
      maxLines={3}
      onLinkPress={settings.onLinkPress}
      checked={Boolean(form.state.values[field.name])}
      onCheck={() => form.toggleInputValue(field.name)}
      isError={invalid}
      switchProps={invalid ? { errorColor: colors.error } : undefined}
      {...field.props}
      style={[{ marginTop: em(1.25) }, field.props?.style]}
    />
  );
}

/**
 * A new field type needs an entry here, because FieldView looks its component up by type.
 */
const VIEWS = {
  text: TextField,
  radio: TextField,
  phone: PhoneField,
  select: SelectField,
  switch: SwitchField,
  checkbox: CheckboxField,
};

export function FieldView(view: FieldViewProps) {
  const { type = 'text' } = view.field;
  // Groups have no component of their own in VIEWS; GroupView draws their members one by one.
  if (type === 'group') return null;
  const Control = VIEWS[type];
  return <Control {...view} />;
}
