import type { PSRFormValues } from '@/api/records/resale';
import type { CartState } from '@/store/cart/state';
import type { FavsState } from '@/store/favs/state';

export type PsrState = {
  isParticipated: boolean | null;
  formValues: PSRFormValues | null;
  cart: Pick<CartState, 'items' | 'tm' | 'last_added'>;
  favs: Pick<FavsState, 'items' | 'all_items' | 'tm' | 'count' | 'last_added'>;
  /** How many of the shopper's items have a price proposal that awaits an answer. */
  items_badge: number;
};

export const initialPsr: PsrState = {
  isParticipated: null,
  formValues: null,
  cart: { items: [], tm: 0, last_added: null },
  favs: { items: [], all_items: [], tm: 0, count: 0, last_added: null },
  items_badge: 0,
};
