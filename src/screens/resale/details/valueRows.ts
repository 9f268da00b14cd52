/*
 * Turns an item into the label and value rows of the details screen. valueRows walks the item's
 * own fields, sends the price to priceRows and the rest to rowOf, and joins the short arrays they
 * return, where an empty one means that the field has no row. Row order therefore follows field
 * order.
 */
import type { PSRItem } from '@/api/records/resale';
import { getFormattedPrice } from '@/i18n/prices';
import { hasTranslation } from '@/i18n/translate';
import { formatName } from '@/screens/resale/shared/formatName';

export type ValueRow = {
  key: string;
  label: string;
  text: string;
  /** The label stands above the value rather than beside it. */
  isStacked: boolean;
  editable?: boolean;
  /** Why the value cannot be edited. */
  tooltip?: string | false;
};

const STACKED = ['name', 'description', 'measurements', 'composition'];
const PRICES = ['sale_price', 'user_price', 'price_get'];
const SHOWN = [...STACKED, ...PRICES, 'category', 'designer', 'size', 'color', 'condition'];

function rowOf(key: string, value: unknown, item: PSRItem, extra?: Partial<ValueRow>): ValueRow[] {
  // Objects, null and booleans are dropped here even under a shown key.
  if (!SHOWN.includes(key) || (typeof value !== 'string' && typeof value !== 'number')) return [];
  return [
    {
      key,
      label: hasTranslation(`psr.label.${key}`, `psr.sell.form.labels.${key}`),
      text: PRICES.includes(key)
        ? getFormattedPrice(Number(value), item.currency || '!')
        : formatName(key, value),
      isStacked: STACKED.includes(key),
      ...extra,
    },
  ];
}

function priceRows(item: PSRItem) {
  const { price, price_to_return: payout } = item;
  const editing = { editable: Boolean(item.can_edit_price), tooltip: item.edit_price_tooltip };
  // Price 100 with payout 73.17 gives a sale_price row, which carries the editing settings, and a
  // plain price_get row; without a payout the single row is user_price. A price of 0 gives no row.
  return [
    ...(price ? rowOf(payout ? 'sale_price' : 'user_price', price, item, editing) : []),
    ...(payout ? rowOf('price_get', payout, item) : []),
  ];
}

/** What the seller entered, in the order in which the server sent it. */
export const valueRows = (item: PSRItem) =>
  Object.entries(item).flatMap(([field, value]) => {
    if (field === 'price') return priceRows(item);
    // A filled name has its own row, so the title only stands in when name is empty, and then
    // under the key 'name'.
    if (field === 'title') return item.name ? [] : rowOf('name', value, item);
    return rowOf(field, value, item);
  });
