/*
 * Flattens resale items, whose details arrive nested under items, and fills the gaps in the values
 * of the resale form.
 */
import { pickBy } from 'es-toolkit';
import type { PSRFormValues, PSRItem } from '@/api/records/resale';
import type { WireResaleItem, WireResaleOption } from '@/api/wire/resale';

export function psrItem({ items, recomended_price, ...outer }: WireResaleItem): PSRItem {
  const item = { ...outer, ...items };
  // Nested fields win in the merge, so the outer status is read separately to take precedence.
  // 'REJECTED' becomes main_status 'completed' with rejected set to true.
  const status = (outer.main_status ?? item.main_status)?.toLowerCase();
  return {
    ...item,
    edit_price_tooltip: item.edit_price_tooltip || false,
    main_status: status === 'rejected' ? 'completed' : status,
    rejected: status === 'rejected' || Boolean(item.rejected),
    status: outer.display_status ?? item.status,
    images: item.images ?? [],
    img: item.img || item.images?.[0],
    recommended_price: recomended_price,
  };
}

/**
 * Empty values are removed before the spread, so an empty size list leaves the default text field
 * in place.
 */
export const psrFormValues = (values: Record<string, WireResaleOption[] | string>): PSRFormValues => ({
  size: { type: 'text' },
  measurements: { type: 'text' },
  composition: { type: 'text' },
  ...pickBy(values, (value) => value.length > 0),
});
