import { orderBy } from 'es-toolkit';
import type { Id } from '@/utils/data/ids';
import { convertToDate } from '@/utils/time/dates';

export type DatedRecord = {
  date?: string;
  orderId?: Id;
  items?: readonly { designer?: { name?: string } | null; title?: string }[];
};

/** The records whose `field_name` is the tab's `key` belong to it. */
export type RecordTab<Item> = { key: string; title: string; field_name: keyof Item };

/** A position in this list is the id of the sort order. */
export const SORT_ORDERS = ['new_first', 'old_first'] as const;

export const sortRecords = <Item extends DatedRecord>(records: readonly Item[], sort: number) =>
  orderBy(records, [({ date = 0 }) => Number(convertToDate(date))], [sort === 0 ? 'desc' : 'asc']);

export function searchRecords<Item extends DatedRecord>(records: readonly Item[], qString = '') {
  const wanted = qString.toLowerCase();
  return records.filter(({ orderId = '', items = [] }) =>
    [orderId, ...items.flatMap(({ designer, title }) => [designer?.name, title])].some((text) =>
      String(text ?? '')
        .toLowerCase()
        .includes(wanted),
    ),
  );
}
