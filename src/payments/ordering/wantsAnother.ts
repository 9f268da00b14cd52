import { noop } from 'es-toolkit';
import { alert } from '@/components/modals/alertShortcuts';
import { _ } from '@/i18n/translate';
import type { RecentOrder } from './recentOrders';

/** Says what is known of an earlier order that may have cost money, and asks. Anything but a yes is a no. */
export function wantsAnother(state: Exclude<RecentOrder['state'], 'unpaid'>, id: RecentOrder['id']) {
  const question = _(`order.again.${state}`, id ? [String(id)] : []);

  return new Promise<boolean>((resolve) => {
    const host = alert(question, [{ title: 'order.again.confirm', onPress: () => resolve(true) }, noop]);
    // Also when another dialog has taken this one's place. A button's action runs just after the closing.
    const stop = host?.addStateChangeListener('isVisible', 'another-order', (isVisible) => {
      if (isVisible) return;
      stop?.();
      setTimeout(() => resolve(false));
    });
    if (!host) resolve(false);
  });
}
