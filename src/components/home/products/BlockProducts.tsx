/*
 * Shows a block's products, preferring those delivered with it over a request. Carried products
 * are converted to tiles and the loader gets no queries; otherwise the block's first filter entry
 * is loaded.
 */
import { useMemo } from 'react';
import type { ComposedBlock } from '@/api/records/page';
import { prepareFilters } from '@/components/home/block/blockPress';
import type { HomeItemProps } from '@/components/home/block/types';
import { HomeProductsList } from './HomeProductsList';
import { toTiles, useProductLists } from './useProductLists';

/** The products of a block without banners: those that came with it, or else those of its filters. */
export function BlockProducts({ data, defaultCategory, getProducts, ...host }: HomeItemProps<ComposedBlock>) {
  const { full_prods } = data;
  const count = Number(data.prods);
  const filters = prepareFilters(data.filters, { slide: 0, defaultCategory });
  const carried = useMemo(() => (Array.isArray(full_prods) ? toTiles(full_prods) : undefined), [full_prods]);
  // The hook has to run on each render, so an empty list is what turns loading off. `loaded` is
  // then undefined.
  const [loaded] = useProductLists(carried ? [] : [filters], count, getProducts);

  // Side by side depends on the count asked for, not on how many products arrive.
  return (
    <HomeProductsList
      iconsVerbose
      prods={carried ?? loaded}
      double={count < 3}
      doubleProducts={host.doubleProducts}
      horizontalProdsLay={host.horizontalProdsLay ?? 'mini'}
      horizontalStyle={host.productListStyle}
      inset={!data.extras?.fullWidth}
    />
  );
}
