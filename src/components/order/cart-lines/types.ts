import type { CartLine } from '@/api/records/cart';

/** What the snackbar offers after lines have left the cart. `action` tells whether it brought them back. */
export type CartUndoRecord = { title: string; prods: CartLine[]; action: () => Promise<boolean> };

/** What the screen around the rows lends to a change of its lines. */
export type CartHost = {
  /** A reason makes the screen busy, and false frees it. */
  updateWaiting?: (reason: string | false) => unknown;
  switchEditing?: (editing: boolean) => void;
  /** Shows the undo snackbar. */
  updateSnackbar?: (record: CartUndoRecord) => void;
};
