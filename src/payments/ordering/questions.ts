import { noop } from 'es-toolkit';
import { alert } from '@/components/modals/alertShortcuts';
import { getFormattedPrice } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import type { Id } from '@/utils/data/ids';
import type { CostlyState } from './recentOrders';

/** An amount to pay. */
export type Due = { amount: number; currency: string };

/** Anything but a yes is a no. */
const ask = (question: string, yes: string, no?: string) =>
  new Promise<boolean>((resolve) => {
    const host = alert(question, [
      { title: yes, onPress: () => resolve(true) },
      { title: no, onPress: noop, type: 'cancel' },
    ]);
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

/** The store has taken the order at another amount than the shopper had seen. */
export function acceptsTotal(kind: 'online' | 'cod', id: Id, seen: Due, due: Due) {
  const amounts = [seen, due].map(({ amount, currency }) => getFormattedPrice(amount, currency));
  const question = _(`order.new_total.${kind}`, [String(id), ...amounts]);
  // "Cancel" would read as cancelling the order, which stands.
  return ask(question, 'order.new_total.confirm', 'order.new_total.decline');
}
