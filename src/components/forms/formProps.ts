import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { OstrelButtonProps } from '@/components/brand/buttons/OstrelButton';
import type { LogoProps } from '@/ui/image/Logo';
import type { LinkHandler } from '@/ui/text/inlineLinks';
import type { FormCss } from './formStyles';
import type { FieldName, FormInputs, FormValues, HeldValue, InitialValue } from './types';

/** True shows the messages and marks the fields, a function gets the messages instead, false shows nothing. */
export type ShowMode = boolean | ((messages: string[]) => void);

export type FormHandle<Inputs = FormInputs> = {
  submit(): void;
  /** Ends the submitting state, clears the error and runs `onCancel`. */
  cancel(): void;
  isValid(show?: ShowMode): boolean;
  canSubmit(): boolean;
  getInputKeyValuePairs(): FormValues<Inputs>;
  /** Sets a value as if it were typed. */
  saveInputData(name: FieldName<Inputs>, value?: InitialValue): void;
  /** Sets a value without `onSave`, and leaves the focus alone. */
  silentUpdateInputValue(name: FieldName<Inputs>, value?: InitialValue, done?: () => void): void;
  toggleInputValue(name: FieldName<Inputs>): void;
  focus(): void;
  focusInput(name: FieldName<Inputs>): void;
  /** Acts as if the focus had left the form, without taking it from the control. */
  blur(): void;
  blurOthers(name?: FieldName<Inputs>): void;
  isFocused(): boolean;
};

export type FormProps<Inputs = FormInputs> = {
  ref?: Ref<FormHandle<Inputs>>;
  /** Read once: give the form a new `key` to change its fields. */
  inputs: Inputs;
  initialVals?: Partial<Record<FieldName<Inputs>, InitialValue>>;
  /** The form stays locked until `fail` is called with the text to show, or `cancel()` unlocks it. */
  onSubmit?: (values: FormValues<Inputs>, fail: (error?: string) => void) => unknown;
  onError?: () => void;
  /** A phone's region is reported too, under the field's name followed by "_country_id". */
  onSave?: (name: FieldName<Inputs> | `${string}_country_id`, value: HeldValue, previous: HeldValue) => void;
  /** Runs shortly after the focus has left the form. */
  saveOnBlur?: (values: FormValues<Inputs>) => void;
  validateOnBlur?: boolean;
  doNotValidate?: boolean;
  /** Adds a cancel button. */
  onCancel?: () => void;
  buttonTitle?: string;
  cancelTitle?: string;
  submitProps?: OstrelButtonProps;
  cancelProps?: OstrelButtonProps;
  customLeftButton?: ReactNode;
  hideSubmitButton?: boolean;
  disabledUntilFilled?: boolean;
  /** A submit only validates. With `dontHideSubmitButton` it also calls `onSubmit`, without locking the form. */
  dontSubmit?: boolean;
  dontHideSubmitButton?: boolean;
  /** The group or field in whose row the submit button stands. */
  groupForSubmit?: keyof Inputs & string;
  /** The submitting state follows its changes. */
  disabled?: boolean;
  /** Shown, and ends the submitting state, whenever the form is drawn with it. */
  error?: string | false | null;
  showLoader?: boolean;
  displayErrors?: boolean;
  /** Focuses the first empty field. */
  autoFocus?: boolean;
  /** Draws the fields' icons and the password toggles. */
  icons?: boolean;
  logo?: LogoProps;
  footer?: ReactNode;
  onLinkPress?: LinkHandler;
  inputAccessoryViewID?: string;
  /** Underlined fields in place of framed ones. */
  new?: boolean;
  overridenCss?: FormCss;
  containerStyle?: StyleProp<ViewStyle>;
};
