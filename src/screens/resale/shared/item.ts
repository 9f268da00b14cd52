import type { PSRItem } from '@/api/records/resale';
import type { Flag } from '@/api/wire/common';

export const itemId = ({ id, orderId }: PSRItem) => id || orderId;

/** The palette's colour for the state text of a submission or an order. */
export function statusColor({ rejected, arrived }: { rejected?: Flag; arrived?: Flag }) {
  if (rejected) return 'wrong';
  return arrived ? 'success' : undefined;
}

export const foldIcon = (expanded: boolean) => (expanded ? 'arrow-small-up' : 'arrow-small-down');
