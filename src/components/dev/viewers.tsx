/*
 * Puts the JSON viewers behind a developer-mode check and a lazy import, so their modules load at
 * the first real render. Json chooses between the single and the list viewer, and DevLogs feeds
 * the log buffer to the list viewer, with an optional fold.
 */
import { lazy, Suspense, useState } from 'react';
import { isDevMode } from '@/runtime/devMode';
import { Button } from '@/ui/buttons/Button';
import { all_logs } from '@/utils/log/buffer';
import type { JsonArrProps } from './JsonArrView';

/* Any screen may mount these: for a shopper they draw nothing and load nothing. */

const JsonView = lazy(async () => ({ default: (await import('./JsonView')).JsonView }));
/**
 * `lazy` expects a default export, so the named one is handed over under that key.
 */
const JsonArrView = lazy(async () => ({ default: (await import('./JsonArrView')).JsonArrView }));

export function JsonArr(props: JsonArrProps) {
  return <Suspense>{isDevMode() && <JsonArrView {...props} />}</Suspense>;
}

export function Json({ arr, buttons, maxLen, ...props }: JsonArrProps) {
  // A value in another source wins over `arr`, even 0 or ''; then `arr`, `buttons` and `maxLen`
  // are dropped.
  if (arr && (props.val ?? props.json ?? props.text ?? props.children) === undefined)
    return <JsonArr {...props} {...{ arr, buttons, maxLen }} />;
  return <Suspense>{isDevMode() && <JsonView {...props} />}</Suspense>;
}

type DevLogsProps = {
  /** Starts folded behind a button. */
  hidden?: boolean;
  logs?: readonly unknown[] | (() => readonly unknown[]);
  buttons?: boolean;
  titlePrefix?: string;
};

export function DevLogs({ hidden, logs = all_logs, buttons = true, titlePrefix = 'Logs' }: DevLogsProps) {
  // `hidden` sets the first state only; changing it later adds or removes the button but does not
  // fold the list.
  const [folded, setFolded] = useState(Boolean(hidden));
  if (!isDevMode()) return null;
  return (
    <>
      {hidden && (
        <Button
          title={`${folded ? 'Show' : 'Hide'} ${titlePrefix}`}
          translated
          onPress={() => setFolded(!folded)}
        />
      )}
      {!folded && <JsonArr val={logs} buttons={buttons} />}
    </>
  );
}
