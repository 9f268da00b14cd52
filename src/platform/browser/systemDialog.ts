import { backButton } from '@/platform/backButton/backButton';
import { element, showOverApp } from './dom';

export type SystemDialog = {
  title: string;
  message?: string;
  /** Fields and the like, between the message and the buttons. */
  content?: HTMLElement[];
  buttons: { text: string; destructive?: boolean; onPress?: () => void }[];
  /** At the bottom of the screen, with one button a row. */
  asSheet?: boolean;
  /** Lets the back button and the backdrop close the dialog. */
  onDismiss?: () => void;
};

/** Stands in for whatever a phone's system or an SDK draws over the app. Returns a way to close it. */
export function showSystemDialog({
  title,
  message = '',
  content = [],
  buttons,
  asSheet,
  onDismiss,
}: SystemDialog) {
  const closeThen = (action?: () => void) => () => {
    close();
    action?.();
  };
  const controls = buttons.map(({ text, destructive, onPress }) =>
    element('button', { className: destructive ? 'destructive' : '', onclick: closeThen(onPress) }, text),
  );
  const dialog = element(
    'div',
    { className: 'system-dialog', role: 'alertdialog', ariaModal: 'true', ariaLabel: title || message },
    ...(title ? [element('h2', {}, title)] : []),
    element('p', {}, message),
    ...content,
    element('footer', {}, ...controls),
  );
  if (asSheet) dialog.classList.add('sheet');
  const dismiss = () => onDismiss && closeThen(onDismiss)();
  const backdrop = element('div', { className: 'system-backdrop' }, dialog);
  backdrop.onclick = (event) => {
    if (event.target === backdrop) dismiss();
  };
  // The second click of a double click was meant for what brought the dialog up.
  backdrop.addEventListener('click', (event) => event.detail > 1 && event.stopPropagation(), true);
  const releaseBack = backButton.subscribe(() => {
    dismiss();
    return true;
  });

  function close() {
    releaseBack();
    backdrop.remove();
  }

  showOverApp(backdrop);
  controls.at(-1)?.focus();
  return close;
}
