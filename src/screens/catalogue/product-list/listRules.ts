import type { ProductFilters } from '@/api/records/filters';
import type { ProductListItem } from '@/api/records/product';
import type { MergedFilters } from '@/components/product/query/getMergedFilters';
import { css } from '@/styles/css';
import { type Id, includesId, sameId } from '@/utils/data/ids';

export type ListLayout = 'grid' | 'list';

const SALE_PROBE_SIZE = 6;

export const rowHeight = (lay: ListLayout) => css.prod_list.prod[lay].wrapper.height;

export const saleOf = (categories: Id[], designers: Id[]) => ({
  categories,
  designers,
  is_new: false,
  is_sale: true,
});

/** Only a query for just one designer in one category is worth asking whether its sale has anything. */
export function saleProbeOf({ categories, designers, ...others }: MergedFilters): ProductFilters | undefined {
  if (categories.length !== 1 || designers.length !== 1 || Object.keys(others).length > 0) return undefined;
  return { ...saleOf(categories, designers), offset: 0, limit: SALE_PROBE_SIZE };
}

/** A designer's list shows that designer's own products and collaborations. */
export function productsOfDesigner(prods: ProductListItem[], designerId?: Id) {
  if (designerId === undefined) return prods;
  return prods.filter(
    ({ designer, designer_ids }) =>
      !designer?.id || sameId(designer.id, designerId) || includesId(designer_ids, designerId),
  );
}

/** The offset at which the other layout shows the products that `offset` showed in the one before. */
export function restoreListPosition(offset: number, lay: ListLayout, headerHeight: number) {
  const passed = offset - headerHeight;
  if (passed <= 0) return Math.max(0, offset);
  const rows =
    lay === 'list'
      ? Math.ceil(Math.floor(passed) / (rowHeight('grid') / 2))
      : Math.floor(Math.round(passed / rowHeight('list')) / 2);
  return Math.round(headerHeight + rows * rowHeight(lay));
}
