import { noop } from 'es-toolkit';
import { alert } from '@/components/modals/alertShortcuts';
import { _ } from '@/i18n/translate';
import type { Id } from '@/utils/data/ids';
import type { CostlyState } from './recentOrders';

/** Anything but a yes is a no. */
const ask = (question: string, yes: string) =>
  new Promise<boolean>((resolve) => {
    const host = alert(question, [{ title: yes, onPress: () => resolve(true) }, noop]);
    // Also when another dialog has taken this one's place. A button's action runs just after the closing.
    const stop = host?.addStateChangeListener('isVisible', 'order-question', (isVisible) => {
      if (isVisible) return;
      stop?.();
      setTimeout(() => resolve(false));
    });
    if (!host) resolve(false);
  });

/** Says what is known of an earlier order that may have cost money. */
export const wantsAnother = (state: CostlyState, id?: Id) =>
  ask(_(`order.again.${state}`, id ? [String(id)] : []), 'order.again.confirm');
