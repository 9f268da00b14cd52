import { noop } from 'es-toolkit';
import type { AlertButton, AlertButtons } from './alert/types';
import { openAlert, openDialog } from './modalApi';

export const alert = openAlert;
export const prompt = openDialog;

type ConfirmArguments =
  | [title: string | undefined, message: string, buttons: AlertButtons]
  | [message: string, buttons: AlertButtons];

/** An alert that can be declined: a single button or action gets a cancel button beside it. */
export function confirm(...args: ConfirmArguments) {
  const [title, message, buttons] = args.length === 3 ? args : [undefined, ...args];
  const entries = Array.isArray(buttons) ? buttons : [buttons];
  return openAlert(title, message, entries.length === 1 ? [...entries, noop] : entries);
}

type Action = () => unknown;

/** An alert whose texts are `title`, `desc`, `btn.yes` and `btn.no` under one translation key. */
export function keyedAlert(key: string, handlers: Action | { yes: Action; no?: Action }) {
  const { yes, no } = typeof handlers === 'function' ? { yes: handlers, no: undefined } : handlers;
  const buttons: AlertButton[] = [{ title: `${key}.btn.yes`, onPress: yes }];
  if (no) buttons.push({ title: `${key}.btn.no`, onPress: no, type: 'cancel' });
  return openAlert(`${key}.title`, `${key}.desc`, buttons, { translated: false });
}
