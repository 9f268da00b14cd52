import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextInputProps, TextStyle } from 'react-native';
import type { TextProps } from '@/ui/text/Text';

type Action = () => unknown;
type TextInputs = Omit<TextProps, 'children'>;

export type AlertButton = {
  /** A translation key, unless `translated`. */
  title?: string;
  onPress?: Action;
  /** Its action also runs when the alert is closed without a button, as does that of an only button. */
  type?: 'cancel';
  /** Keeps the alert open and the button waiting, until the action closes the alert or answers false. */
  wait?: boolean;
  translated?: boolean;
  props?: TextInputs;
  /** When it is `onPress` itself, the button runs it and leaves the alert open. */
  onCancel?: Action;
};

/** A title or an action stands for OK at the first place and for Cancel at the second. */
export type AlertEntry = AlertButton | Action | string | null | undefined;
export type AlertButtons = AlertEntry | AlertEntry[];

export type AlertContent = {
  /** Off, the title and the message are translation keys. */
  translated?: boolean;
  asMarkdown?: boolean;
  /** Shown after the message. */
  markDown?: string;
  children?: ReactNode;
  onConfirm?: Action;
};

export type AlertViewProps = AlertContent & {
  title?: string;
  msg?: unknown;
  buttons?: AlertButtons;
  modalLayout: string;
  onDismiss: () => void;
  /** Has the action run when the alert is closed, until the answered function is called. */
  onHidden: (action: () => void) => () => void;
};

export type ModalInputHandle = {
  getValue(): string;
  setError(error?: string): void;
  focus(): void;
  blur(): void;
};

export type ModalInputProps = Omit<TextInputProps, 'value' | 'style' | 'onPress'> & {
  ref?: Ref<ModalInputHandle>;
  onSubmit?: (text: string) => void;
};

export type ModalViewProps = {
  title?: string;
  desc?: string;
  titleTextProps?: TextInputs;
  titleTextStyle?: StyleProp<TextStyle>;
  descTextProps?: TextInputs;
  descTextStyle?: StyleProp<TextStyle>;
  /** Drawn in place of the description. */
  renderContent?: () => ReactNode;
};
