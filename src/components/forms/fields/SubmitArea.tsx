/*
 * Draws the submit button and the row that holds it, with a cancel button or a custom element on
 * the left. GroupView places the same SubmitButton inside a row of fields. Presses go to the
 * form's `submit` and `cancel`, and both buttons are disabled while the form is submitting.
 */
import { View } from 'react-native';
import { OstrelButton, type OstrelButtonProps } from '@/components/brand/buttons/OstrelButton';
import { FIELD_GAP, formCss } from '@/components/forms/formStyles';
import { css } from '@/styles/css';
import { row } from '@/styles/fragments';
import type { FormViewProps } from './types';

/**
 * `dontHideSubmitButton` outweighs the other two: with `dontSubmit` alone the button is hidden,
 * with both it shows.
 */
export const showsSubmit = ({
  hideSubmitButton,
  dontSubmit,
  dontHideSubmitButton,
}: FormViewProps['settings']) => Boolean(dontHideSubmitButton || !(hideSubmitButton || dontSubmit));

/** The compact one is as high as the field beside it. */
export function SubmitButton({ form, settings, compact }: FormViewProps & { compact?: boolean }) {
  const { buttonTitle = 'actions.submit', disabledUntilFilled, submitProps } = settings;
  const size: OstrelButtonProps['buttonStyle'] = compact && { height: css.input_txt.minHeight + 2 };
  // `submitProps` can replace the title, the handler or the disabled state. `buttonStyle` is
  // merged separately so that a custom style does not lose the compact height.
  return (
    <OstrelButton
      squared
      fullWidth
      halfPad
      title={buttonTitle}
      onPress={() => form.submit()}
      disabled={form.state.submitting || (disabledUntilFilled && !form.canSubmit())}
      {...submitProps}
      buttonStyle={[size, submitProps?.buttonStyle]}
    />
  );
}

/**
 * `customLeftButton` is used when there is no `onCancel`. The submit button is drawn
 * unconditionally here, so the caller has to ask `showsSubmit` first.
 */
export function SubmitArea({ form, settings }: FormViewProps) {
  const { onCancel, cancelTitle = 'actions.cancel', cancelProps, customLeftButton } = settings;
  const left = onCancel ? (
    <OstrelButton
      squared
      fullWidth
      halfPad
      variant="white"
      title={cancelTitle}
      disabled={form.state.submitting}
      onPress={() => form.cancel()}
      {...cancelProps}
    />
  ) : (
    customLeftButton
  );

  return (
    <View style={[row, { gap: FIELD_GAP, alignItems: 'center' }, formCss(settings).submit]}>
      {left ? <View style={css.flex1}>{left}</View> : null}
      <View style={css.flex1}>
        <SubmitButton form={form} settings={settings} />
      </View>
    </View>
  );
}
