/*
 * Imitates the sensor's prompt with a system dialog whose buttons decide whether the owner is
 * recognised.
 */
import { showSystemDialog } from '@/platform/browser/systemDialog';
import { simulatedBiometrics } from './simulated';
import type { Biometrics } from './types';

export const biometrics: Biometrics = {
  isSensorAvailable: async () => simulatedBiometrics.sensor,

  simplePrompt: ({ promptMessage, cancelButtonText }) =>
    new Promise((resolve) => {
      // Shared by the cancel button and a dismissal, so the promise settles whichever way the user
      // closes the dialog.
      const cancel = () => resolve(false);
      showSystemDialog({
        title: promptMessage,
        buttons: [
          { text: cancelButtonText, onPress: cancel },
          { text: 'Recognise me', onPress: () => resolve(true) },
        ],
        onDismiss: cancel,
      });
    }),
};
