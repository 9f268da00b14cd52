/*
 * Binds a ProductPager to the store and to React. The pager asks for data through the source built
 * here, its state comes back through useSyncExternalStore, and the title, designer and visible
 * products are derived from that state and the catalogue.
 */
import { noop } from 'es-toolkit';
import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import type { ProductFilters } from '@/api/records/filters';
import { selectCatalogue } from '@/components/product/query/catalogue';
import { getMergedFilters } from '@/components/product/query/getMergedFilters';
import { getQueryDesignerAndCategory, getQueryTitle } from '@/components/product/query/querySubject';
import { exponeaEvents } from '@/push/marketing/exponeaEvents';
import { flushCache } from '@/store/call/flushCache';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { prodsActions } from '@/store/prods/actions';
import type { RootState } from '@/store/rootReducer';
import type { AppDispatch } from '@/store/thunk';
import { debugRegistry } from '@/utils/log/debug';
import { productsOfDesigner } from './listRules';
import { type ListSource, PAGE_SIZE, ProductPager } from './ProductPager';

function sourceOver(dispatch: AppDispatch, getState: () => RootState): ListSource {
  const catalogue = () => selectCatalogue(getState());
  let loadingCatalogue: Promise<unknown> | undefined;
  /** Every page asks again for what is missing, and only the first failure is told. */
  let onError: typeof noop | undefined;

  return {
    loadCatalogue() {
      // start runs the page load and the sale probe together, and both share this one promise. A
      // part already held yields false and sends no request. Clearing the promise afterwards lets
      // the next page check again.
      loadingCatalogue ??= Promise.all([
        catalogue().designers.length === 0 && dispatch(prodsActions.getDesigners(onError)),
        catalogue().categories.length === 0 && dispatch(prodsActions.getCategories(onError)),
      ]).finally(() => {
        loadingCatalogue = undefined;
        onError = noop;
      });
      return loadingCatalogue;
    },
    merge: (filters) => getMergedFilters(filters, catalogue()),
    loadPage: (params) => dispatch(prodsActions.getAll(params, true)),
    // A missing answer counts as no products.
    hasProducts: async (params) => Boolean((await dispatch(prodsActions.getAll(params)))?.products.length),
    flushCache: () => flushCache(['products', 'product']),
    sendListView: (filters, first) => void exponeaEvents.listView(filters, first),
  };
}

/** The list of the query that the screen was opened with; later route parameters change nothing. */
export function useProductList(routeFilters: ProductFilters) {
  const store = useAppStore();
  // The initializer runs once, so the pager lives as long as the component. A perPage of '5' gives
  // pages of 5; a missing one gives NaN and so 30.
  const [pager] = useState(
    () =>
      new ProductPager(
        sourceOver(store.dispatch, store.getState),
        routeFilters,
        Number(debugRegistry.perPage) || PAGE_SIZE,
      ),
  );
  // Both functions are fields of the pager and keep their identity, so renders do not subscribe
  // anew. getState returns the same object until a change replaces it, as this hook requires.
  const state = useSyncExternalStore(pager.subscribe, pager.getState);
  // stop makes pending answers stale, so none changes the state after unmounting. start begins
  // from an empty list, which lets the effect run again on the same pager.
  useEffect(() => {
    pager.start();
    return pager.stop;
  }, [pager]);

  const catalogue = useAppSelector(selectCatalogue);
  // Loading a page keeps the same filters object, so this is worked out again only for new filters
  // or a changed catalogue.
  const subject = useMemo(() => {
    const query = getMergedFilters(state.filters, catalogue);
    const { designer, category } = getQueryDesignerAndCategory(query, catalogue);
    return { query, designer, category, title: getQueryTitle(query, catalogue) };
  }, [state.filters, catalogue]);

  const designerId = subject.designer?.id;
  const shown = useMemo(() => productsOfDesigner(state.prods, designerId), [state.prods, designerId]);

  // With nothing to show there is no list whose end could ask for the next page.
  const needsMore = shown.length === 0 && state.prods.length > 0 && !state.loading;
  // If 30 products arrive and none belongs to the designer, this asks for more. Loading turns
  // needsMore false, and another page without a match turns it true again, which repeats the
  // request until the pager is finished.
  useEffect(() => {
    if (needsMore) pager.loadMore();
  }, [needsMore, pager]);

  return { pager, state, shown, ...subject };
}

export type ProductList = ReturnType<typeof useProductList>;
