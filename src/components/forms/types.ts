import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import type { OptionsWrapperProps, SelectorOption } from '@/components/modals/options/types';
import type { IconSpec } from '@/styles/icons/types';
import type { SegmentedControlProps } from '@/ui/selector/SegmentedControl';
import type { OstrelFieldAcceptProps } from './controls/OstrelFieldAccept';

export type FieldKind = 'text' | 'phone' | 'select' | 'switch' | 'checkbox' | 'radio' | 'group';
export type FailureKind = 'empty' | 'invalid' | 'min_length' | 'max_length';
export type InitialValue = string | number | boolean | null;

export type SwitchChoice = {
  order: number;
  label: string;
  translated?: boolean;
  icon?: IconSpec & { activeColor?: string };
  iconWrapperStyle?: StyleProp<ViewStyle>;
  selected?: boolean;
};

/** Each `msg_` key gets the field's name and the limit as its values. */
type Rules = Partial<Record<`msg_${FailureKind}`, string>> & {
  required?: boolean;
  is_email?: boolean;
  /** A regular expression with its own anchors. Like the other rules, it holds for an empty value too. */
  pattern?: string;
  min_length?: number;
  max_length?: number;
};

type Surroundings = {
  /** Keys, unless `translated`. The label shows only with `with_header`, on a checkbox and on a group. */
  label?: string;
  placeholder?: string;
  translated?: boolean;
  with_header?: boolean;
  tooltip?: string;
  desc?: string;
  icon?: IconSpec;
  error_border?: boolean;
  error_icon?: boolean;
  success_icon?: boolean;
  error_bottom_message?: boolean;
  inputStyle?: StyleProp<TextStyle>;
  backgroundColor?: string;
  /** The field's share of its group's row. */
  flex?: number;
};

type Typing = {
  is_pass?: boolean;
  /** Rewrites every change: as a card number, or by a pattern, its replacement and its flags. */
  autoReplace?: 'credit-card' | readonly [string, string, string];
  autoCompleteType?: TextInputProps['autoComplete'];
  disabled?: boolean;
  extra?: 'barcode-reader';
  onScannerOpen?: () => void;
  onScannerClose?: () => void;
};

type Choosing = {
  checked?: boolean;
  selected?: boolean;
  /** A list for a select, a record by key for a switch. */
  values?: readonly SelectorOption[] | Record<string, SwitchChoice>;
  modalProps?: OptionsWrapperProps;
  sorted?: boolean;
  as_text_with_one_value?: boolean;
  /** Of a checkbox's row. */
  props?: Partial<OstrelFieldAcceptProps>;
  textStyle?: StyleProp<TextStyle>;
  switchProps?: Partial<SegmentedControlProps<string>>;
};

type Grouping = {
  fields?: FormInputs;
  /** Cuts the members into runs of `len`, each with its own label. */
  chunks?: { len: number; labels?: readonly string[]; tooltips?: readonly string[] };
  adjustTooltip?: boolean;
};

export type FormAttributes = Rules &
  Surroundings &
  Typing &
  Choosing &
  Grouping & { type?: FieldKind; value?: InitialValue };

/** The attributes that the form does not know go to the text input. */
export type FormFieldDefinition = FormAttributes & Omit<TextInputProps, keyof FormAttributes | 'onPress'>;

/** The fields of a form by name, in their order. */
export type FormInputs = { readonly [name: string]: FormFieldDefinition };

/** Its text form is the number. */
export type PhoneValue = { number: string; country_id: string };

/** What the form holds for a field, and what it hands out. */
export type HeldValue = string | boolean;
export type FormValue = HeldValue | PhoneValue;

type Entries<Inputs> = { [Name in keyof Inputs & string]: [Name, Inputs[Name]] }[keyof Inputs & string];
type Ungrouped<Entry> = Entry extends [string, { fields: infer Members }] ? Entries<Members> : Entry;
type FieldEntry<Inputs> = Extract<Ungrouped<Entries<Inputs>>, [string, unknown]>;

type ValueOfKind<Kind> = Kind extends 'phone'
  ? PhoneValue | ''
  : Kind extends 'checkbox' | 'radio'
    ? boolean
    : string;
type ValueOf<Definition> = 'type' extends keyof Definition ? ValueOfKind<Definition['type']> : string;

/** The names of a form's fields, with the members of each group in its place. */
export type FieldName<Inputs = FormInputs> = FieldEntry<Inputs>[0];

/** The values of a form, typed by its definitions: `FormValues<typeof inputs.login>`. */
export type FormValues<Inputs = FormInputs> = {
  [Entry in FieldEntry<Inputs> as Entry[0]]: ValueOf<Entry[1]>;
};
