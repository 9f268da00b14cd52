/*
 * Draws a field whose value is picked from a list in the native selector. The form holds the
 * chosen id as text; the option's name is looked up for display on each render. A field can
 * instead appear as plain text when there is nothing to choose from.
 */
import { View } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { OstrelInput } from '@/components/forms/controls/OstrelInput';
import { selectOptions } from '@/components/forms/model/fields';
import { openNativeSelector } from '@/components/modals/modalApi';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { sameId } from '@/utils/data/ids';
import { FieldFrame } from './FieldFrame';
import { controlRef, inputLook } from './inputSettings';
import type { FieldViewProps } from './types';

export function SelectField(view: FieldViewProps) {
  const { form, field } = view;
  const options = selectOptions(field);
  const value = form.textOf(field.name);

  // This also covers options that are not there at all, so it must stand before the check for
  // missing options. It shows the held value itself, not an option's name.
  if (field.as_text_with_one_value && (options?.length ?? 0) < 2) {
    return (
      <FieldFrame {...view}>
        <View style={{ height: css.input_txt.minHeight + 2, justifyContent: 'center' }}>
          <OstrelText translated p3 left style={{ width: em(3.5) }}>
            {value}
          </OstrelText>
        </View>
      </FieldFrame>
    );
  }
  if (!options) return null;

  // When no option matches, `current` is undefined, the input gets no text and its placeholder can
  // show.
  const current = options.find(({ id }) => sameId(id, value));
  // `editable` is compared with false because leaving it out means the field can be changed.
  const isLocked = form.state.submitting || field.editable === false || field.readOnly || field.disabled;
  const open = () => {
    form.blurOthers(field.name);
    // `sorted` is passed on when it is explicitly false, and `modalProps` can still override it.
    const props = { ...(field.sorted === false && { sorted: false }), ...field.modalProps };
    openNativeSelector(current, options, ({ id }) => form.saveInputData(field.name, String(id)), { props });
  };

  // The input takes no typing: a press opens the selector, and a locked field gets no press
  // handler.
  return (
    <FieldFrame {...view}>
      <OstrelInput
        {...inputLook(view)}
        ref={controlRef(view)}
        label={field.label}
        placeholder={field.placeholder}
        inputStyle={field.inputStyle}
        style={field.style}
        value={current?.name ?? ''}
        editable={false}
        onPress={isLocked ? undefined : open}
        rightIcon={<Icon icon="arrow-down" style={{ marginRight: em(1) }} />}
      />
    </FieldFrame>
  );
}
