import { mapValues, omit, omitBy } from 'es-toolkit';
import { type AnyRecord, isRecord } from '@/utils/data/typeTests';
import { deviceState } from './device';

export const answerStyle = deviceState(() => ({ otherForms: false }));

/** Their contents are not the store's own, or are not data. */
const AS_THEY_ARE = ['adyen:post:id', 'appMainConfig:get', 'translation:get'];

const OPTIONAL = [
  'diccount',
  'gallery_bg',
  'lowest_price',
  'sku',
  'sum_price',
  'without_discounts',
  'without_gift',
];

/** Left out when they are false or 0. */
const OPTIONAL_WHEN_EMPTY = [
  'code_discount',
  'deliveryPrice',
  'duties',
  'is_new',
  'is_sale',
  'show_calculate_duties_button',
  'total_duties',
];

/** Written with two decimals, as a database gives them. */
const AMOUNT = /price$|^(amount|summary|total_with_prepaid)$/i;

const single = (list: unknown) => (Array.isArray(list) && list.length === 1 ? list[0] : list);
const keyed = (list: unknown) => (Array.isArray(list) ? { ...list } : list);

type Reshape = Record<string, (list: unknown) => unknown>;

const RESALE_ITEM: Reshape = { items: single, images: single };
const LINE: Reshape = { notifications: single };

/** By endpoint: the lists that may come as their only entry, or as a record. */
const LISTS: Partial<Record<string, Reshape>> = {
  'cart:get': LINE,
  'cart:post': LINE,
  'country:get': { countries: keyed },
  'order:get': { orders: keyed },
  'productShopStock:get:id': { shopStock: single },
  'psrItems:get': RESALE_ITEM,
  'psrProduct:get:id': RESALE_ITEM,
};

/** The same answer as another server might word it: numbers as texts, null for what is absent, and no more than needed. */
export function inOtherForms(key: string, answer: object) {
  function reword(value: unknown, name = ''): unknown {
    if (typeof value === 'number') return AMOUNT.test(name) ? value.toFixed(2) : String(value);
    if (typeof value === 'boolean') return Number(value);
    if (Array.isArray(value)) return value.map((entry) => reword(entry));
    if (!isRecord(value)) return value ?? null;
    const kept: AnyRecord = omitBy(
      omit(value, OPTIONAL),
      (field, name) => OPTIONAL_WHEN_EMPTY.includes(String(name)) && !field,
    );
    return mapValues(kept, (field, name) => reword(LISTS[key]?.[name]?.(field) ?? field, name));
  }
  return AS_THEY_ARE.includes(key) ? answer : reword(answer);
}
