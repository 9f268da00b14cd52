/*
 * Lays out a gift card form between an optional footer and a header in one scroll view, with the
 * buttons in a bar tied to the keyboard. The form's own submit button is hidden, so Confirm
 * reaches the form through a ref. The form then calls `submit` with its values, which hands them
 * to the caller's `onSubmit`.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { TwoButtons } from '@/components/brand/buttons/TwoButtons';
import { Form } from '@/components/forms/Form';
import type { FormHandle, FormProps } from '@/components/forms/formProps';
import { KeyboardBar } from '@/components/forms/KeyboardBar';
import type { FormInputs, FormValues } from '@/components/forms/types';
import { alert } from '@/components/modals/alertShortcuts';
import { getTranslatedOrNot } from '@/i18n/translate';
import { css } from '@/styles/css';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';

type Props<Inputs> = Pick<FormProps<Inputs>, 'inputs' | 'initialVals' | 'autoFocus'> & {
  /** Ties the fields to the bar above the keyboard. */
  id: string;
  header: ReactNode;
  footer?: ReactNode;
  /** Gives the form the focus after this many milliseconds. */
  focusAfter?: number;
  /** A failure is shown in an alert, and the form stays as it was filled. */
  onSubmit: (values: FormValues<Inputs>) => Promise<unknown>;
  onCancel: () => unknown;
};

/** A form about a gift card, over a bar with Cancel and Confirm. */
export function CardFormPage<Inputs extends FormInputs>(props: Props<Inputs>) {
  // What is left in `formProps` goes to the form before the props set here, so a caller can't
  // override the ref or the submit handler.
  const { id, header, footer, focusAfter, onSubmit, onCancel, ...formProps } = props;
  const form = useRef<FormHandle<Inputs>>(null);

  useEffect(() => {
    // Without a delay, or with 0, no timer is set.
    if (!focusAfter) return;
    // A field that the user has focused during the wait keeps the focus. The timer is cleared on
    // unmount or when the delay changes.
    const timer = setTimeout(() => form.current?.isFocused() || form.current?.focus(), focusAfter);
    return () => clearTimeout(timer);
  }, [focusAfter]);

  async function submit(values: FormValues<Inputs>) {
    try {
      // Without the await, a rejected promise would escape the catch and no alert would appear.
      await onSubmit(values);
    } catch (error) {
      alert(getTranslatedOrNot(error));
    }
    form.current?.cancel();
  }

  return (
    <View style={css.flex1}>
      <KeyboardBar
        accessoryId={id}
        buttons={
          <TwoButtons spaceBetween>
            <OstrelButton fullWidth variant="light" title="actions.cancel" onPress={onCancel} />
            <OstrelButton fullWidth title="actions.confirm" onPress={() => form.current?.submit()} />
          </TwoButtons>
        }
      >
        <ScreenViewScroll full keyboardAware style={css.custom.pad_em}>
          {header}
          <Form
            {...formProps}
            ref={form}
            icons
            hideSubmitButton
            inputAccessoryViewID={id}
            onSubmit={submit}
          />
          {footer}
        </ScreenViewScroll>
      </KeyboardBar>
    </View>
  );
}
