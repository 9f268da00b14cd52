import { pickBy } from 'es-toolkit';
import type { PSRItem } from '@/api/records/resale';
import type { WireResaleDetails, WireResaleItem } from '@/api/wire/resale';
import { asArray } from '@/utils/conversions';
import { fields, record, text, texts } from './read';

const TYPED_FIELDS = ['size', 'measurements', 'composition'];

export function psrItem(given: unknown): PSRItem {
  const { items, recomended_price, ...item } = record<WireResaleItem>(given);
  const details = fields<WireResaleDetails>(items);
  const status = text(item.main_status).toLowerCase();
  const images = texts(asArray(details.images));
  return {
    ...item,
    ...details,
    edit_price_tooltip: item.edit_price_tooltip || false,
    main_status: status === 'rejected' ? 'completed' : status,
    rejected: status === 'rejected',
    status: item.display_status,
    images,
    img: details.img || images[0],
    recommended_price: recomended_price,
  };
}

export const psrFormValues = (values: unknown) => ({
  ...Object.fromEntries(TYPED_FIELDS.map((name) => [name, { type: 'text' }])),
  ...pickBy(
    record(values),
    (value) => (Array.isArray(value) || typeof value === 'string') && value.length > 0,
  ),
});
