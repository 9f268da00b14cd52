import { useEffect, useEffectEvent, useRef, useState } from 'react';

export type SnackbarBehaviour = {
  /** While this stays on, every redraw by the owner shows a dismissed bar again. */
  visible?: boolean;
  /** Seconds until the bar hides (0: never). True is the default; false is never, or a longer time with `undo`. */
  autoDismiss?: number | boolean;
  undo?: () => void;
  dismissable?: boolean;
  onShow?: () => void;
  onHide?: () => void;
  onDismiss?: (...pressArguments: unknown[]) => void;
};

const DEFAULT_SECONDS = 3;

function secondsShown({ autoDismiss = true, undo }: SnackbarBehaviour) {
  if (typeof autoDismiss === 'number') return autoDismiss;
  if (autoDismiss) return DEFAULT_SECONDS;
  return undo ? 1.5 * DEFAULT_SECONDS : 0;
}

/** The bar's own shown flag and timer. `props` must be the component's props object: a new one renews the bar. */
export function useSnackbar(props: SnackbarBehaviour) {
  /** A new record for every showing, so that the timer starts again. */
  const [showing, setShowing] = useState<{ seconds: number }>();
  const wasVisible = useRef(false);
  const canBeDismissed = Boolean(props.dismissable || props.onDismiss || props.undo);
  const autoDismisses = Boolean(props.autoDismiss ?? true);

  function show() {
    setShowing({ seconds: secondsShown(props) });
    if (!showing) props.onShow?.();
  }

  function dismiss() {
    setShowing(undefined);
    props.onHide?.();
  }

  function onDismiss(...pressArguments: unknown[]) {
    if (canBeDismissed || autoDismisses) dismiss();
    props.onDismiss?.(...pressArguments);
  }

  const receive = useEffectEvent(({ visible = false }: SnackbarBehaviour) => {
    if (visible && (!showing || autoDismisses)) show();
    else if (!visible && wasVisible.current) onDismiss();
    wasVisible.current = visible;
  });
  useEffect(() => receive(props), [props]);

  const expire = useEffectEvent(onDismiss);
  useEffect(() => {
    if (!showing?.seconds) return;
    const timer = setTimeout(() => expire(), showing.seconds * 1000);
    return () => clearTimeout(timer);
  }, [showing]);

  return { hidden: !showing, canBeDismissed, show, dismiss, onDismiss };
}
