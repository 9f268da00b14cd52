import { noop, partition } from 'es-toolkit';
import { alert } from '@/components/modals/alertShortcuts';
import { getFormattedPrice } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import type { Id } from '@/utils/data/ids';
import type { CostlyOrder } from './recentOrders';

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
    const stop = host?.addStateChangeListener('isVisible', `order-question-${host.opened}`, (isVisible) => {
      if (isVisible) return;
      stop?.();
      setTimeout(() => resolve(false));
    });
    if (!host) resolve(false);
  });

/** Says what is known of each earlier order that may have cost money. */
export function wantsAnother(earlier: Pick<CostlyOrder, 'state' | 'id'>[]) {
  const [unanswered, answered] = partition(earlier, ({ state }) => state === 'unanswered');
  const known = answered.map(({ state, id }) => _(`order.again.${state}`, [String(id)]));
  if (unanswered.length === 1) known.push(_('order.again.unanswered'));
  if (unanswered.length > 1) known.push(_('order.again.unanswered_more'));
  return ask([...known, _('order.again.question')].join('\n\n'), 'order.again.confirm');
}

/** The store has taken the order at another amount than the shopper had seen. */
export function acceptsTotal(kind: 'online' | 'cod', id: Id, seen: Due, due: Due) {
  const amounts = [seen, due].map(({ amount, currency }) => getFormattedPrice(amount, currency));
  const question = _(`order.new_total.${kind}`, [String(id), ...amounts]);
  // "Cancel" would read as cancelling the order, which stands.
  return ask(question, 'order.new_total.confirm', 'order.new_total.decline');
}
