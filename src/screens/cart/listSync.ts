import { useState } from 'react';
import type { Id } from '@/utils/data/ids';

/** Equal for lists of the same ids, in whatever order. */
export const idsKey = (ids: readonly Id[]) => ids.map(String).sort().join();

/**
 * Loads may overlap. Each takes a ticket as it starts, which answers false once a later load has
 * reported, so that a slow answer never replaces a newer one.
 */
export function useLoadTickets() {
  const [takeTicket] = useState(() => {
    let issued = 0;
    let reported = 0;
    return () => {
      const mine = ++issued;
      return () => {
        reported = Math.max(reported, mine);
        return reported === mine;
      };
    };
  });
  return takeTicket;
}
