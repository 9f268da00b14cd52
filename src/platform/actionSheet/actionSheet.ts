/*
 * Shows the choices as a system dialog in the form of a sheet, and answers with the position of
 * the pressed option. Dismissing the dialog answers with the cancel index, as a press on that
 * option would.
 */
import { showSystemDialog } from '@/platform/browser/systemDialog';
import type { ActionSheet } from './types';

export const actionSheet: ActionSheet = {
  show({ options, cancelButtonIndex, destructiveButtonIndex }, onChoose) {
    showSystemDialog({
      title: '',
      asSheet: true,
      buttons: options.map((text, index) => ({
        text,
        destructive: index === destructiveButtonIndex,
        onPress: () => onChoose(index),
      })),
      onDismiss: () => onChoose(cancelButtonIndex),
    });
  },
};
