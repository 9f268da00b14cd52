/*
 * Filters and sorts the held orders without changing the given array.
 */
import { orderBy } from 'es-toolkit';
import type { OrderRecord } from '@/api/records/order';

/** 0 is newest first. */
export type Sort = 0 | 1;

/**
 * A missing value becomes an empty text, which contains no query.
 */
const plain = (value: unknown) => String(value ?? '').toLowerCase();

/**
 * Expects a query in lower case, as filterOrders passes it; an empty one never gets here.
 */
function matches({ id, status_text, currency, items }: OrderRecord, query: string) {
  const ofLines = items?.flatMap(({ title, designer }) => [title, designer?.name]) ?? [];
  return (
    plain(currency) === query || [id, status_text, ...ofLines].some((text) => plain(text).includes(query))
  );
}

export const filterOrders = (orders: readonly OrderRecord[], query: string) =>
  query ? orders.filter((order) => matches(order, query.toLowerCase())) : orders;

export const sortOrders = (orders: readonly OrderRecord[], sort: Sort) =>
  orderBy(orders, ['date'], [sort === 0 ? 'desc' : 'asc']);
