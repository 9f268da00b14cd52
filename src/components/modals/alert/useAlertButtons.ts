/*
 * Prepares an alert's buttons and runs their actions, also when the alert is closed without a
 * press. The layout effect registers a listener for that, and a press that closes or waits removes
 * it first, so no second action follows. Waiting is kept as a place, since the buttons are built
 * anew at each render.
 */
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { buildButtons, findCancelling, type ShownButton } from './alertButtons';
import type { AlertViewProps } from './types';

export function useAlertButtons({ buttons: given, onDismiss, onConfirm, onHidden }: AlertViewProps) {
  const buttons = buildButtons(given, { onDismiss, onConfirm });
  const [waiting, setWaiting] = useState<number>();
  const stopListening = useRef<() => void>(undefined);

  async function waitFor(button: ShownButton) {
    setWaiting(buttons.indexOf(button));
    try {
      if ((await button.onPress?.()) !== false) return;
    } catch (error) {
      crashReporter.notify(error);
    }
    setWaiting(undefined);
  }

  function press(button: ShownButton) {
    if (button.wrapped || button.onPress === onDismiss) stopListening.current?.();
    if (button.wrapped && button.wait) return waitFor(button);
    // Closing comes before the action, so that a dialog opened by the action is not closed again.
    if (button.wrapped) onDismiss();
    return button.onPress?.();
  }

  const cancel = useEffectEvent(() => {
    const button = findCancelling(buttons);
    if (button) press(button);
  });
  useLayoutEffect(() => {
    stopListening.current = onHidden(() => cancel());
    return stopListening.current;
  }, [onHidden]);

  return { buttons, waiting, press };
}
