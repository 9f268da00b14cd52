import { showSystemDialog } from './systemDialog';
import type { Decision, TestSheet } from './testSheetTypes';

/** Stands in for a payment provider's own screen. Returns a way to close it undecided. */
export function showTestSheet({ provider, summary }: TestSheet, decide: (decision: Decision) => void) {
  return showSystemDialog({
    title: `${provider} · Test payment`,
    message: `${summary}\nNo money will be taken.`,
    buttons: [
      { text: 'Cancel', onPress: () => decide('cancel') },
      { text: 'Decline', destructive: true, onPress: () => decide('decline') },
      { text: 'Approve', onPress: () => decide('approve') },
    ],
    onDismiss: () => decide('cancel'),
  });
}
