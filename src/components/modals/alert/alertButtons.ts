import type { AlertButton, AlertButtons, AlertEntry } from './types';

type Actions = { onDismiss: () => void; onConfirm?: () => unknown };

export type ShownButton = AlertButton & {
  /** Its action is the caller's, so the alert closes or waits around it. */
  wrapped: boolean;
};

const isButton = (entry: AlertEntry): entry is AlertButton => typeof entry === 'object' && entry !== null;

function fromEntry(entry: AlertEntry, template?: AlertButton) {
  if (isButton(entry)) return entry;
  if (!template || !entry) return template;
  return typeof entry === 'string' ? { ...template, title: entry } : { ...template, onPress: entry };
}

/** The buttons of an alert, in the order in which they are shown. */
export function buildButtons(
  buttons: AlertButtons,
  { onDismiss, onConfirm = onDismiss }: Actions,
): ShownButton[] {
  const ok: AlertButton = { title: 'actions.ok', onPress: onConfirm };
  const cancel: AlertButton = { title: 'actions.cancel', onPress: onDismiss, type: 'cancel' };
  const entries = [buttons].flat();
  if (entries.length === 0) entries.push(undefined);

  const built = entries.flatMap((entry, place) => fromEntry(entry, [ok, cancel][place]) ?? []);
  if (entries.length === 2 && !entries.some(isButton)) built.reverse();

  return built.map((button) => {
    const wrapped = button.onPress !== onDismiss && button.onPress !== button.onCancel;
    const isCancel = button.type === 'cancel';
    if (isCancel && !wrapped) return { ...cancel, wrapped };
    return { ...button, title: button.title ?? (isCancel ? cancel : ok).title, wrapped };
  });
}

/** The button that is pressed for the shopper when the alert is closed in another way. */
export const findCancelling = (buttons: ShownButton[]) =>
  buttons.findLast(({ wrapped, type }) => wrapped && (type === 'cancel' || buttons.length === 1));
