import { createElement } from 'react';
import { config } from '@/config/config';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { actionSheet } from '@/platform/actionSheet/actionSheet';
import { os } from '@/platform/os/os';
import {
  type AlertCall,
  type AlertOptions,
  type PromptButtons,
  type PromptCall,
  type PromptOptions,
  showAlert,
  showPrompt,
} from './alert/alertDialog';
import type { AlertButtons, ModalViewProps } from './alert/types';
import { closeAfter, getModalRef, withHost } from './host/modalRef';
import type { ModalListener, ModalProps, ModalRef, ModalState } from './host/types';
import { AT_BOTTOM, placementOf } from './layouts';
import type { OptionsWrapperProps, SelectorOption, SelectorValue } from './options/types';

// Every operation that opens something answers the host, or nothing when the call has to wait for one.

const MOST_WITHOUT_FILTER = 69;
const MOST_DRAWN_AT_ONCE = 30;

/** A call whose second argument is not a text has no title. */
function readCall(args: unknown[]) {
  const [title, message, buttons, options] = typeof args[1] === 'string' ? args : [undefined, ...args];
  return { title, message, buttons, options };
}

/**
 * The title and the message are shown as given unless `translated` is off; the buttons' titles are keys.
 * Back and the backdrop do nothing. A message that is not a text can only be given without a title.
 */
export function openAlert(
  title: string | undefined,
  message: string,
  buttons?: AlertButtons,
  options?: AlertOptions,
): ModalRef | undefined;
export function openAlert(
  message: unknown,
  buttons?: Exclude<AlertButtons, string>,
  options?: AlertOptions,
): ModalRef | undefined;
export function openAlert(...args: unknown[]) {
  return withHost((host) => showAlert(host, readCall(args) as AlertCall));
}

/** A prompt. The last button submits the text; alone, it gets a cancel button beside it. */
export function openDialog(
  title: string | undefined,
  message: string,
  buttons: PromptButtons,
  options?: PromptOptions,
): ModalRef | undefined;
export function openDialog(
  message: string,
  buttons: PromptButtons,
  options?: PromptOptions,
): ModalRef | undefined;
export function openDialog(...args: unknown[]) {
  return withHost((host) => showPrompt(host, readCall(args) as PromptCall));
}

type SimpleModalOptions = Omit<ModalViewProps, 'title' | 'desc'> & {
  layout?: string;
  onDismiss?: () => void;
};

/** A title over a description, both keys, or over `renderContent`. However it is closed, `onDismiss` runs once. */
export function openModal(title?: string, desc?: string, options: SimpleModalOptions = {}) {
  const { layout = config.app.alert_layout, onDismiss, ...inputs } = options;
  return withHost((host) =>
    host.open({
      children: createElement(host.modalKit.ModalView, { title, desc, ...inputs }),
      style: placementOf(layout),
      layout,
      extraClose: onDismiss,
      onBackButtonPress: host.close,
    }),
  );
}

export type SelectorOptions = {
  /** By default, from seventy options on. */
  withFilter?: boolean;
  /** The title of the screen that Android opens for a list with a filter. */
  fullModalTitle?: string;
  props?: OptionsWrapperProps;
  modalProps?: ModalProps;
};

type Titled = { title?: string };

/** A list of options to choose one from. Its title is that of `value`, else that of `values`. */
export function openModalSelector<Option extends SelectorOption>(
  value: (NonNullable<SelectorValue> & Titled) | null | undefined,
  values: readonly Option[] & Titled,
  onChange: (option: Option) => unknown,
  options: SelectorOptions = {},
): ModalRef | undefined {
  const title = value?.title || values.title;
  const withFilter = options.withFilter ?? values.length > MOST_WITHOUT_FILTER;
  const useFlatList = values.length > MOST_DRAWN_AT_ONCE;
  const onScreen = withFilter && os.isAndroid;

  const modalRef = withHost((host) => {
    if (onScreen) {
      NavigationService.navigate(
        'full_modal_selector',
        { item: value, items: values, onPress: onChange, withFilter, useFlatList, extras: options },
        { title: options.fullModalTitle || title || 'app.empty' },
      );
      return;
    }
    const children = createElement(host.modalKit.OptionsWrapper, {
      key: host.opened,
      title: title || 'actions.select',
      value,
      values,
      withFilter,
      useFlatList,
      globalFooterHeight: 0,
      onChange: (option: Option) => closeAfter(host, () => onChange(option)),
      onDismiss: host.close,
      ...options.props,
    });
    host.open({ children, style: AT_BOTTOM, ...options.modalProps });
  });
  return onScreen ? undefined : modalRef;
}

export const openModalSelectorAndroid = openModalSelector;

type RemoveOption = { id: 0; name: string };

/** The system's action sheet, which needs no host. `withRemove` adds a destructive entry with the id 0. */
export function openModalSelectorIOS<Option extends { name: string }, WithRemove extends boolean = false>(
  _value: unknown,
  values: readonly Option[],
  onChange: (option: Option | (WithRemove extends true ? RemoveOption : never)) => unknown,
  withRemove?: WithRemove,
): undefined {
  const entries = withRemove ? [...values, { id: 0, name: _('actions.remove') }] : values;
  const sheet = {
    options: [...entries.map(({ name }) => name), _('actions.cancel')],
    cancelButtonIndex: entries.length,
    destructiveButtonIndex: withRemove ? values.length : undefined,
  };
  actionSheet.show(sheet, (index) => {
    if (index < entries.length) onChange(entries[index] as Option);
  });
}

/** The selector that features use: the option list, unless the settings ask for the system's own. */
export const openNativeSelector: typeof openModalSelector = (value, values, onChange, options) => {
  if (config.app.use_custom_native_selector) return openModalSelector(value, values, onChange, options);
  return os.isIOS
    ? openModalSelectorIOS(value, values, onChange)
    : openModalSelectorAndroid(value, values, onChange, options);
};

/** A listener replaces an earlier one with the same key. */
export function addModalListener<Field extends keyof ModalState>(
  field: Field,
  key: string,
  listener: ModalListener<Field>,
) {
  return withHost((host) => host.addStateChangeListener(field, key, listener));
}

export function removeModalListener(field: keyof ModalState, key: string) {
  withHost((host) => host.removeStateChangeListener(field, key));
}

export function closeModal() {
  getModalRef()?.close();
}
