/*
 * Keeps a redacted log of what the payment screen was given and what it showed. An effect after
 * each render notes the changes, then the view, and marks a failed one. `record` looks for that
 * mark whenever it adds an entry, and posts the log if the order is paid by then. Callers get the
 * log and `record`, to add entries of their own.
 */
import { noop } from 'es-toolkit';
import { useEffect, useRef } from 'react';
import { apiInstance } from '@/api/client/apiInstance';
import { isStaffEmail } from '@/config/staff';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { isDevMode } from '@/runtime/devMode';
import { useAppSelector } from '@/store/hooks';
import { diff } from '@/utils/data/compare';
import { pushBounded } from '@/utils/log/buffer';
import { redact } from '@/utils/secrets/redact';
import { canPayAgain, type StatusState, type StatusView } from './statusRules';

type RecordType = 'mount' | 'update' | 'render' | 'renderContentFailed' | 'render - catched ERROR';
export type DevRecord = { type: RecordType; params: unknown; state: unknown; extra: unknown };

/**
 * The screen's history, kept for developers and staff alone. It goes to the server when an order
 * that was shown as failed turns out to be paid.
 */
export function useDevRecords(params: PaymentStatusParams, state: StatusState, view: StatusView) {
  const isStaffUser = useAppSelector(({ user }) => isStaffEmail(user.email_address));
  const logs = useRef<DevRecord[]>([]).current;
  // What the previous render held, or null before the first one.
  const drawn = useRef<{ params: PaymentStatusParams; state: StatusState }>(null);

  function record(type: RecordType, extra?: unknown, about: object = { params, state }) {
    if (!isDevMode() && !isStaffUser) return;
    // Entries are redacted before they are stored, so the log that is returned and posted holds no
    // raw params.
    pushBounded(logs, redact({ type, ...about, extra }) as DevRecord);
    if (state.is_paid && logs.some((entry) => entry.type === 'renderContentFailed'))
      apiInstance.call('tempSaveOrderDebugInfo:post', { logs }).catch(noop);
  }

  // Without a dependency list this runs after each render.
  useEffect(() => {
    // The first entry holds params and state in full, later ones only the differences.
    const before = drawn.current;
    drawn.current = { params, state };
    if (before)
      record('update', null, { params: diff(before.params, params), state: diff(before.state, state) });
    else record('mount');
    record('render', view);
    // This entry is what `record` looks for once the order is paid. A paid state makes the view a
    // success, so the mark always comes from an earlier render.
    if (view.outcome === 'failed') record('renderContentFailed', { canPayAgain: canPayAgain(params, state) });
  });

  return { logs, record };
}
