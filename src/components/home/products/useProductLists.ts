/*
 * Loads several product lists at once and returns them in the order of the queries. Each answer is
 * stored together with its request, and rendering looks lists up by equal request, so answers may
 * arrive in any order and a late one for an old query can't appear under a new one.
 */
import { isEqual } from 'es-toolkit';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { OstrelApiTransformer } from '@/api/answers/OstrelApiTransformer';
import type { ProductFilters } from '@/api/records/filters';
import type { ApiProduct } from '@/api/records/product';
import type { ProductLoader } from '@/components/home/block/types';
import type { TileProduct } from '@/components/product/tile/types';
import { useAppDispatch } from '@/store/hooks';
import { prodsActions } from '@/store/prods/actions';
import { getEmptyProdsArray } from '@/utils/data/lists';
import { useStableValue } from '@/utils/react/hooks';

/**
 * Products for which the transformer gives null or undefined are left out.
 */
export const toTiles = (products: readonly ApiProduct[]): TileProduct[] =>
  products.flatMap((product) => OstrelApiTransformer.product(product, 'home') ?? []);

type Loaded = { request: ProductFilters; tiles: TileProduct[] };

async function fetchTiles(request: ProductFilters, getProducts: ProductLoader) {
  try {
    const answer = await getProducts(request);
    // A missing answer counts as an empty list, and tiles without an id are dropped.
    return toTiles(answer?.products ?? []).filter(({ id }) => id);
  } catch {
    return [];
  }
}

/**
 * Loads `limit` products for each query, side by side. A list holds placeholders while it loads, and is empty
 * after a failure.
 */
export function useProductLists(queries: ProductFilters[], limit: number, getProducts?: ProductLoader) {
  const dispatch = useAppDispatch();
  // `map` builds a new array on each render. Without a stable reference the effect below would
  // load again after every render.
  const requests = useStableValue(queries.map((query) => ({ ...query, limit })));
  const [loaded, setLoaded] = useState<Loaded[]>([]);
  const placeholders = useMemo(() => getEmptyProdsArray(limit), [limit]);

  const fromShop: ProductLoader = (request) => dispatch(prodsActions.getAll(request, true));
  // Reads the current `getProducts` without making it a dependency, so a host that passes a new
  // function on each render doesn't cause a reload.
  const load = useEffectEvent(async (request: ProductFilters) => {
    const tiles = await fetchTiles(request, getProducts ?? fromShop);
    // Works on the latest state because several loads may finish close together. An earlier list
    // for an equal request is replaced, not doubled.
    setLoaded((lists) => [...lists.filter((list) => !isEqual(list.request, request)), { request, tiles }]);
  });
  useEffect(() => {
    for (const request of requests) void load(request);
  }, [requests]);

  return requests.map(
    (request): TileProduct[] => loaded.find((list) => isEqual(list.request, request))?.tiles ?? placeholders,
  );
}
