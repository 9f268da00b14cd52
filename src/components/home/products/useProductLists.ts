import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { OstrelApiTransformer } from '@/api/answers/OstrelApiTransformer';
import type { ProductFilters } from '@/api/records/filters';
import type { ApiProduct } from '@/api/records/product';
import type { ProductLoader } from '@/components/home/block/types';
import type { TileProduct } from '@/components/product/tile/types';
import { useAppDispatch } from '@/store/hooks';
import { prodsActions } from '@/store/prods/actions';
import { getEmptyProdsArray } from '@/utils/lists';

export const toTiles = (products: readonly ApiProduct[]): TileProduct[] =>
  products.flatMap((product) => OstrelApiTransformer.product(product, 'home') ?? []);

/**
 * Loads `limit` products for each query, side by side. A list holds placeholders while it loads, and is empty
 * after a failure.
 */
export function useProductLists(queries: ProductFilters[], limit: number, getProducts?: ProductLoader) {
  const dispatch = useAppDispatch();
  const [lists, setLists] = useState<Record<string, TileProduct[]>>({});
  const placeholders = useMemo(() => getEmptyProdsArray(limit), [limit]);
  const requests = queries.map((query) => ({ ...query, limit }));

  async function fetchTiles(request: ProductFilters) {
    try {
      const answer = await (getProducts
        ? getProducts(request)
        : dispatch(prodsActions.getAll(request, true)));
      return toTiles(answer?.products ?? []).filter(({ id }) => id);
    } catch {
      return [];
    }
  }

  const loadAll = useEffectEvent((_wanted: string) => {
    for (const request of requests) {
      fetchTiles(request).then((tiles) =>
        setLists((known) => ({ ...known, [JSON.stringify(request)]: tiles })),
      );
    }
  });
  const wanted = JSON.stringify(requests);
  useEffect(() => loadAll(wanted), [wanted]);

  return requests.map((request): TileProduct[] => lists[JSON.stringify(request)] ?? placeholders);
}
