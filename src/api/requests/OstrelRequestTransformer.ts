/*
 * Turns the parameters of an API call into the request that is sent. The endpoint name, the method
 * and the presence of an id select a row of the request table; the row's result loses its empty
 * values, and then its booleans become integers. Calls without a row skip the reshaping.
 */
import { cloneDeep, mapValues, omitBy } from 'es-toolkit';
import { booleansToInteger } from '@/utils/data/conversions';
import { isEmptyArray } from '@/utils/data/emptyList';
import type { Id } from '@/utils/data/ids';
import { type AnyRecord, isRecord } from '@/utils/data/typeTests';
import { transform_favsAddPager } from './favourites';
import { transform_filterParams, transform_translate } from './filters';
import { _maybeAddIsPsr } from './preOwned';
import { type GetState, REQUEST_TABLE } from './requestTable';

/**
 * Zero, false and '' do not count as empty, so an empty gift note is still sent.
 */
const isEmptyValue = (value: unknown) =>
  value === undefined ||
  value === null ||
  Number.isNaN(value) ||
  isEmptyArray(value) ||
  (Array.isArray(value) && value.length === 0);

/** Lists keep the positions of their entries. */
function cleaned(value: unknown): unknown {
  // Removing an entry would shift the later ones: [1, null, 3] becomes [1, undefined, 3].
  if (Array.isArray(value)) return value.map((entry) => (isEmptyValue(entry) ? undefined : cleaned(entry)));
  return isRecord(value) ? withoutEmpty(value) : value;
}

/**
 * Fields are dropped before their contents are cleaned, so a record that loses all its fields
 * stays as {}.
 */
const withoutEmpty = (params: AnyRecord): AnyRecord => mapValues(omitBy(params, isEmptyValue), cleaned);

/** The parameters that the API expects for this endpoint. The caller's own are never changed. */
function transform(
  name: string,
  params: object = {},
  method = 'get',
  id?: Id,
  getState?: GetState,
): AnyRecord {
  const verb = method.toLowerCase();
  // The id only chooses the row and is not passed to it: "favProduct", "PUT" and 1 give
  // `trans_one_favProduct_put`.
  const row = REQUEST_TABLE[`trans_${id === undefined ? '' : 'one_'}${name}_${verb}`];
  if (row) return booleansToInteger(withoutEmpty(row({ ...params }, getState)));
  // Without a row, other methods get the caller's own object back, with its nulls and booleans as
  // they were.
  return verb === 'get' ? booleansToInteger(cloneDeep({ ...params })) : (params as AnyRecord);
}

export const OstrelRequestTransformer = {
  transform,
  transform_filterParams,
  transform_translate,
  transform_favsAddPager,
  _maybeAddIsPsr,
};
