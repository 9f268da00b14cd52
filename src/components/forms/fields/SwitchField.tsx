/*
 * Draws a field with a few fixed choices as a segmented switch. The choices come from the field's
 * definition, `optionOf` turns each into an option for the selector, and the chosen key is saved
 * in the form.
 */
import { View } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { formCss } from '@/components/forms/formStyles';
import { switchChoices } from '@/components/forms/model/fields';
import type { SwitchChoice } from '@/components/forms/types';
import { css } from '@/styles/css';
import { colors } from '@/styles/palette';
import { SwitchSelector } from '@/ui/selector/SwitchSelector';
import { isInvalid } from './inputSettings';
import type { FieldViewProps } from './types';

const look = css.login.not_new;

function optionOf({ order, label, translated, icon, iconWrapperStyle }: SwitchChoice) {
  if (!icon) return { order, label, translated };
  // Colours set on the icon win over those of the stylesheet. They are taken out of `glyph`
  // because the drawn colour depends on whether the choice is selected.
  const { activeColor = look.switch_icon_active.color, color = look.switch_icon.color, ...glyph } = icon;
  const customIcon = (selected: boolean) => (
    <Icon
      size={look.switch_icon.fontSize}
      {...glyph}
      color={selected ? activeColor : color}
      style={iconWrapperStyle}
    />
  );
  return { order, label, translated, customIcon };
}

export function SwitchField(view: FieldViewProps) {
  const { form, field, settings } = view;
  const choices = switchChoices(field);
  // The form holds a key but the selector takes a position, so the key is looked up in the list.
  // With nothing chosen the index is -1.
  const index = choices.findIndex(({ key }) => key === form.textOf(field.name));
  // JavaScript enumerates integer-like keys in ascending order, whatever order the entries were
  // added in, so each option carries its own `order`. `switchProps` comes last and can override
  // the value and the height.
  return (
    <View style={formCss(settings).input_wrapper}>
      <SwitchSelector
        options={Object.fromEntries(choices.map((choice) => [choice.key, optionOf(choice)]))}
        onChange={(key) => form.saveInputData(field.name, key)}
        borderType="square"
        borderColor={isInvalid(view) ? colors.error : look.switch.borderColor}
        textStyle={[css.p3, { textTransform: look.switch_txt.textTransform }, field.textStyle]}
        switchSelectorProps={{
          value: index,
          height: css.input_txt.minHeight + 2,
          'aria-label': field.label,
          ...field.switchProps,
        }}
      />
    </View>
  );
}
