/*
 * Requests the values that one product filter can take and reshapes the answer for display. The
 * options are split into the endpoint, the answer keys and the request's parameters, which go to
 * standardCall together with a transformer. The transformer turns the key-to-name map under the
 * kind into a list of options, except for the size and colour kinds, whose answers pass through as
 * they came.
 */
import { runtimeKey } from '@/api/client/endpointKey';
import type { AnswerOf } from '@/api/endpoints/table';
import type { ResultsSummary } from '@/api/records/catalogue';
import type { ProductFilters } from '@/api/records/filters';
import { mapEndpoint } from '@/store/call/mapEndpoint';
import type { OnError } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';
import type { Id } from '@/utils/data/ids';
import { isObject } from '@/utils/data/typeTests';

export type FilterOption = { key: string; name: string };

/** `endpoint` and `keys` default to the kind; the rest are the request's parameters. */
export type FilterValuesOptions = ProductFilters & {
  endpoint?: string;
  keys?: string | string[];
  category_id?: Id;
  filters?: ProductFilters & { category_id?: Id };
};

/**
 * The transformer returns these kinds untouched. The list and the cases of FilterValues have to
 * agree, because the cast in the transformer hides a mismatch from the type checker.
 */
const KEPT_AS_SENT = ['sizes', 'size', 'color', 'colors'];

export type FilterValues<Kind extends string> = Kind extends 'sizes'
  ? AnswerOf<'size:get'>
  : Kind extends 'colors'
    ? AnswerOf<'color:get'>
    : Kind extends 'size' | 'color'
      ? Record<string, unknown>
      : Record<Kind, FilterOption[]> & Partial<ResultsSummary> & { default_val?: string };

/**
 * Turns { new: 'Newest' } into [{ key: 'new', name: 'Newest' }]. A value that is no object gives
 * an empty list. Integer-like keys come first in ascending order, whatever order they were sent
 * in.
 */
const toOptions = (values: unknown): FilterOption[] =>
  Object.entries(isObject(values) ? values : {}).map(([key, name]) => ({ key, name: String(name) }));

/**
 * An existing categories list wins, even an empty one. Otherwise a category_id of 277 adds
 * categories: [277] beside it, in a copy, so the caller's object is not changed.
 */
function withCategories(filters: NonNullable<FilterValuesOptions['filters']>) {
  return filters.categories || !filters.category_id
    ? filters
    : { ...filters, categories: [filters.category_id] };
}

export function getFilterValues<Kind extends string, E extends OnError>(
  kind: Kind,
  options: FilterValuesOptions = {},
  on_error?: E,
) {
  // The defaults apply to undefined alone. Taking endpoint, keys and filters out here keeps them
  // from being sent as plain parameters.
  const { endpoint = kind, keys = kind, filters, ...params } = options;
  // Both forms end as a list: 'sort' gives ['sort'], and a list stays as it is.
  const answerKeys: string[] = [keys].flat();
  return standardCall({
    endpoint: runtimeKey(mapEndpoint(endpoint)),
    params: { ...params, ...(filters && { filters: withCategories(filters) }) },
    keys: answerKeys,
    type: `PRODS/--getFilterValues--/${String(kind)}` as const,
    // Only the entry under the kind is replaced, so other requested keys, such as default_val,
    // survive.
    payload_transformer: (answer) =>
      (KEPT_AS_SENT.includes(kind)
        ? answer
        : { ...answer, [kind]: toOptions(answer[kind]) }) as FilterValues<Kind>,
    on_error,
  });
}
