/*
 * Holds the return form as plain data and turns it into the items of a return request. changeForm
 * is a pure reducer that answers each change with a new form. returnItems joins the ticked ids
 * with the order's lines and their choices, and firstFault examines the result. Faults are looked
 * for in the items, not in the form, so a half-filled form is a normal state.
 */
import { clamp } from 'es-toolkit';
import type { OrderReturnRequest } from '@/api/endpoints/orders';
import type { OrderItemRecord } from '@/api/records/order';
import type { WireReturnReason } from '@/api/wire/order';
import { withNulls } from '@/api/wire/readers';
import { sameId } from '@/utils/data/ids';
import { multiplyMoney } from '@/utils/numbers/money';

export type LineChoice = { count?: number; reason?: WireReturnReason; comment?: string };

export type ReturnForm = {
  /** Variant ids, in the order in which they were ticked. */
  selected: string[];
  /** By variant id. A line keeps its choices while it is not ticked. */
  choices: Record<string, LineChoice>;
};

/**
 * Each change carries its line, which gives the id to file it under and the limit for a count.
 */
export type ReturnFormChange = { line: OrderItemRecord } & (
  | { type: 'switchSelected' }
  | { type: 'changeCount'; count: number }
  | { type: 'setReason'; reason: WireReturnReason }
  | { type: 'setComment'; comment: string }
);

type ReturnItem = OrderReturnRequest['items'][number];

export const emptyForm: ReturnForm = { selected: [], choices: {} };

export function changeForm(form: ReturnForm, change: ReturnFormChange): ReturnForm {
  const { selected, choices } = form;
  const id = String(change.line.towar_id);
  // Merges into the line's earlier choices. A key given as undefined still overwrites, which is
  // how `setReason` clears the comment.
  const choose = (choice: LineChoice) => ({
    selected,
    choices: { ...choices, [id]: { ...choices[id], ...choice } },
  });

  switch (change.type) {
    case 'switchSelected':
      return {
        choices,
        selected: selected.includes(id) ? selected.filter((other) => other !== id) : [...selected, id],
      };
    case 'changeCount':
      // Keeps the count between 1 and the line's own: for a line of 3, a 9 becomes 3 and a 0
      // becomes 1.
      return choose({ count: clamp(change.count, 1, change.line.count ?? 1) });
    case 'setReason':
      // A comment belongs to the reason it was typed for, so it does not outlive a new choice.
      return choose({ reason: change.reason, comment: undefined });
    case 'setComment':
      return choose({ comment: change.comment });
  }
}

function returnItem(
  line: OrderItemRecord,
  { count = 0, reason, comment: typed }: LineChoice = {},
): ReturnItem {
  // Several pieces without a choice give 0, which faultOf reports; a single piece needs no choice
  // and goes as 1.
  const return_qty = Number(line.count) > 1 ? count : 1;
  // A comment of blanks becomes empty: `return_comment` then takes the reason's title, and faultOf
  // counts the comment as missing.
  const comment = typed?.trim();
  // The keys after the spread override the line's own. A whole line keeps its given sum, which may
  // differ from price times count; a part is computed.
  return {
    ...withNulls(line),
    order_item_id: line.id,
    return_qty,
    return_reason_id: reason?.id,
    return_comment: comment || reason?.title,
    selected_reason: reason && { ...reason, towar_id: line.towar_id, comment },
    sum_price: return_qty === line.count ? line.sum_price : multiplyMoney(line.price, return_qty),
  };
}

/**
 * Walks the ticks rather than the lines, so the items keep the order of ticking.
 */
export const returnItems = (lines: readonly OrderItemRecord[], { selected, choices }: ReturnForm) =>
  selected.flatMap((id) => {
    const line = lines.find(({ towar_id }) => sameId(towar_id, id));
    // A ticked id that matches no line adds no item.
    return line ? [returnItem(line, choices[id])] : [];
  });

/**
 * The order of the tests decides which fault is named when an item has several.
 */
function faultOf({ id, return_qty, selected_reason: reason }: ReturnItem) {
  if (!id) return 'Invalid data';
  if (return_qty === 0) return 'order.return.choose_qty';
  if (!reason) return 'order.return.choose_reason';
  return reason.is_comment && !reason.comment ? 'order.return.error.no_comment' : undefined;
}

/** The first thing that the shopper must still put right. */
export const firstFault = (items: readonly ReturnItem[]) =>
  items.length === 0 ? 'order.return.choose_products' : items.map(faultOf).find(Boolean);
