/*
 * Builds the requests that list, add and replace favourites. Callers describe a product in several
 * forms, such as a whole tile, a list or a single record, and these are reduced to a group id with
 * a size name. Fields left undefined here are removed later by the transformer.
 */
import { omit } from 'es-toolkit';
import { asArray, recordOf } from '@/utils/data/conversions';
import type { AnyRecord } from '@/utils/data/typeTests';
import { joinedIds } from './filters';
import { _maybeAddIsPsr } from './preOwned';

/**
 * A missing page, or page 0, becomes 1.
 */
export const transform_favsAddPager = (params: AnyRecord): AnyRecord => ({
  ...omit(params, ['per_page', 'groups']),
  page: params.page || 1,
});

export function favsFilters(given: unknown) {
  const { sort, categories, is_available, is_sale, page, is_psr } = recordOf(given);
  return transform_favsAddPager({
    sort,
    categories: joinedIds(categories),
    available: is_available,
    discount: is_sale,
    page,
    is_psr,
  });
}

const sizeName = (size: unknown) => (typeof size === 'string' ? size : recordOf(size).name);

/**
 * The nested target wins over the product's own fields, and the grouping id wins over `id`.
 */
function favProduct(given: unknown) {
  const product = recordOf(given);
  const target = recordOf(product.towar_id);
  return {
    tgId: target.tgId || product.towar_grupowanie_id || product.id,
    size: target.size || sizeName(product.size),
  };
}

export function addToFavs(params: AnyRecord): AnyRecord {
  const target = recordOf(params.towar_id);
  // An image marks a whole tile. It is reduced to id and size and sent through again; the new
  // target has no image, so this repeats only once.
  if (target.img) {
    return addToFavs({
      towar_id: { tgId: target.id, size: sizeName(target.size) },
      filters: params.filters || target.filters,
      is_psr: params.is_psr,
    });
  }
  // The text 'NULL' stands for no group and must not reach the request.
  const group = params.group || target.group;
  const given = Array.isArray(params.towar_id)
    ? params.towar_id
    : params.products || target.products || params;
  // The first product alone decides the pre-owned flag below, unless `is_psr` is given.
  const products = asArray(given).map(favProduct);
  return {
    products,
    filters: favsFilters(params.filters),
    group: group === 'NULL' ? undefined : group,
    ..._maybeAddIsPsr({ ...products[0], is_psr: params.is_psr }),
  };
}

/**
 * Unlike adding, this sends no filters, and so no page, when the caller gives none.
 */
export function replaceFav(params: AnyRecord) {
  const target = recordOf(params.towar_id);
  return {
    size: sizeName(target.size),
    colorTowarId: target.id || undefined,
    group: params.group_id || target.group_id || undefined,
    filters: params.filters ? favsFilters(params.filters) : undefined,
  };
}
