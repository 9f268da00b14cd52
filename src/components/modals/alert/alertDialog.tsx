/*
 * Opens alerts and prompts on the modal host that it is given. A prompt is an alert whose child is
 * a text field and whose last button submits that field, so both go through `showAlert`. The
 * host's count of openings tells an alert from a later dialog: it guards the cancel listener and
 * the closing after a submit.
 */
import { noop } from 'es-toolkit';
import { createRef } from 'react';
import { View } from 'react-native';
import type { ModalRef } from '@/components/modals/host/types';
import { placementOf } from '@/components/modals/layouts';
import { config } from '@/config/config';
import { _, getTranslatedOrNot } from '@/i18n/translate';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { withoutLinkMarkup } from '@/ui/text/inlineLinks';
import { isRecord } from '@/utils/data/typeTests';
import { isPlatformErrorText } from '@/utils/text/errorText';
import type { AlertButton, AlertButtons, AlertContent, ModalInputHandle, ModalInputProps } from './types';

export type AlertOptions = Pick<AlertContent, 'translated' | 'markDown'> & {
  layout?: string;
  /** Leaves room for the keyboard under the alert. */
  withKeyboard?: boolean;
  /** Given these, the option `translated` is not read. */
  props?: AlertContent;
};

export type PromptOptions = Pick<AlertOptions, 'translated'> & {
  defaultValue?: string;
  props?: AlertContent & { inputProps?: ModalInputProps };
};

/** Answering `{ error }` keeps the prompt open, with that text over the field. */
export type PromptHandler = (text: string) => unknown;
type SubmitEntry = PromptHandler | (Omit<AlertButton, 'onPress'> & { onPress: PromptHandler });
export type PromptButtons = SubmitEntry | [...AlertButton[], SubmitEntry];

type Call<Buttons, Options> = { title?: string; message: unknown; buttons: Buttons; options?: Options };
export type AlertCall = Call<AlertButtons, AlertOptions>;
export type PromptCall = Call<PromptButtons, PromptOptions>;

/** Shared by all alerts, so that a newer one's listener replaces an older one's. */
const CANCEL_LISTENER = 'alert';

/**
 * Errors become strings first, so that one with a platform error text is swapped for the general
 * message too. Other values pass unchanged.
 */
function readable(message: unknown) {
  const shown = message instanceof Error ? String(message) : message;
  return typeof shown === 'string' && isPlatformErrorText(shown) ? _('alerts.general_error') : shown;
}

export function showAlert(host: ModalRef, { title, message, buttons, options = {} }: AlertCall) {
  const { AlertView } = host.modalKit;
  const { layout = config.app.alert_layout, withKeyboard, translated, markDown } = options;
  const msg = readable(message);
  const name = translated === false ? getTranslatedOrNot(title || msg) : title || msg;
  // The number that `host.open` is about to give. With 4 openings so far this is 5; once another
  // dialog takes over, the count reads 6 and hiding that one does not run this alert's action.
  const number = host.opened + 1;
  const onHidden = (action: () => void) =>
    host.addStateChangeListener('isVisible', CANCEL_LISTENER, (isVisible) => {
      if (!isVisible && host.opened === number) action();
    });

  // The two `noop` handlers replace the host's defaults, so neither the backdrop nor the back
  // button closes an alert. The key gives an alert opened over another its own state.
  host.open({
    children: (
      <>
        <AlertView
          key={number}
          title={title}
          msg={msg}
          buttons={buttons}
          modalLayout={layout}
          onDismiss={host.close}
          onHidden={onHidden}
          markDown={markDown}
          {...(options.props ?? { translated })}
        />
        {withKeyboard && <View style={{ height: 1 }} />}
      </>
    ),
    role: 'alertdialog',
    'aria-label': typeof name === 'string' ? withoutLinkMarkup(name) : undefined,
    style: [placementOf(layout), withKeyboard && { justifyContent: 'space-evenly' }],
    layout,
    onBackdropPress: noop,
    onBackButtonPress: noop,
  });
}

/**
 * The last entry submits, and a bare function there gets the OK title. With nothing before it, a
 * cancel button is added.
 */
function splitSubmitButton(buttons: PromptButtons) {
  const entries = Array.isArray(buttons) ? buttons : [buttons];
  const last = entries.at(-1) as SubmitEntry;
  const others = entries.slice(0, -1) as AlertButton[];
  return {
    submitButton: typeof last === 'function' ? { title: 'actions.ok', onPress: last } : last,
    others: others.length > 0 ? others : [{ type: 'cancel' } as const],
  };
}

export function showPrompt(host: ModalRef, { buttons, options = {}, ...texts }: PromptCall) {
  const { ModalInput } = host.modalKit;
  const { submitButton, others } = splitSubmitButton(buttons);
  const { inputProps, ...content }: PromptOptions['props'] = options.props ?? {
    translated: options.translated,
  };
  const input = createRef<ModalInputHandle>();
  let isSubmitting = false;

  async function submit() {
    // Both the keyboard and the button call `submit`, so a second call during the first is
    // dropped.
    if (isSubmitting || !input.current) return false;
    isSubmitting = true;
    const { opened } = host;
    const text = input.current.getValue();
    input.current.blur();
    try {
      const result = await submitButton.onPress(text);
      // The field may be gone after the wait, hence the `?.`. An answer without a truthy `error`
      // closes the prompt, unless another dialog was opened meanwhile and moved the count on.
      if (isRecord(result) && result.error) {
        input.current?.setError(String(result.error));
        input.current?.focus();
      } else if (host.opened === opened) host.close();
    } catch (error) {
      crashReporter.notify(error);
    }
    isSubmitting = false;
    // The button is set to `wait`, and `false` is the answer that ends its waiting. After a failed
    // handler the prompt is thus ready for another try.
    return false;
  }

  const children = (
    <ModalInput
      aria-label={getTranslatedOrNot(texts.title || texts.message)}
      defaultValue={options.defaultValue}
      {...inputProps}
      ref={input}
      onSubmit={submit}
    />
  );
  showAlert(host, {
    ...texts,
    buttons: [...others, { ...submitButton, onPress: submit, wait: true }],
    options: { layout: config.app.prompt_layout, withKeyboard: true, props: { ...content, children } },
  });
}
