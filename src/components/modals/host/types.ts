import type { ComponentType, ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import type { AlertViewProps, ModalInputProps, ModalViewProps } from '@/components/modals/alert/types';
import type { OptionsWrapperProps } from '@/components/modals/options/types';
import type { Unsubscribe } from '@/utils/async/emitter';

/** What the host shows. The view's own props go to the box around the content. */
export type ModalProps = ViewProps & {
  /** "rounded-with-bar" is the bottom sheet and "alert" the centred box. */
  layout?: string;
  backdropOpacity?: number;
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  onSwipeComplete?: () => void;
  /** Runs when the modal closes, but not when another replaces it. */
  extraClose?: () => void;
  /** `requestClose` runs on a tap on the backdrop, and again once the sheet has slid out. */
  extras?: { requestClose?: () => void };
};

export type ModalState = { isVisible: boolean; isLoading: boolean; notKey: number };
export type ModalListener<Field extends keyof ModalState> = (value: ModalState[Field]) => void;

/** The views come with the host, so that opening a dialog pulls none of them into the caller's bundle. */
export type ModalKit = {
  AlertView: ComponentType<AlertViewProps>;
  ModalInput: ComponentType<ModalInputProps>;
  ModalView: ComponentType<ModalViewProps>;
  OptionsWrapper: ComponentType<OptionsWrapperProps>;
};

/** The modal host. Changes apply at once, and the operations are safe to pass as callbacks. */
export type ModalRef = {
  readonly state: ModalState;
  readonly modalKit: ModalKit;
  /** Counts the dialogs opened, which tells whether a given one has been replaced. */
  readonly opened: number;
  /** Replaces whatever is shown, and ends the loading state. */
  open(props: ModalProps): void;
  close(): void;
  reopen(): void;
  /** Replaces the content in place. */
  setModalProps(props: ModalProps): void;
  isOpen(): boolean;
  isClosed(): boolean;
  setLoading(isLoading?: boolean): void;
  /** The loading cover. Content that listens to "isLoading" draws it itself. */
  renderLoading(force?: boolean): ReactNode;
  /** A listener replaces an earlier one with the same key. It also hears a value set again unchanged. */
  addStateChangeListener<Field extends keyof ModalState>(
    field: Field,
    key: string,
    listener: ModalListener<Field>,
  ): Unsubscribe;
  removeStateChangeListener(field: keyof ModalState, key: string): void;
};
