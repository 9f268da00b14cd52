/*
 * Chooses what a product-list route shows: an error or department chooser, the tiles, or one of
 * several states without products. The pager behind useProductList holds the products and flags,
 * and this component turns them into one view per render. Retry, pull to refresh and a chosen
 * department lead back to pager.refreshList, while the reset button goes through resetFilters.
 */
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import type { ProductFilters } from '@/api/records/filters';
import { WholeScreenEmpty } from '@/components/brand/states/WholeScreenEmpty';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { ChooseMainCategory } from '@/components/department/ChooseMainCategory';
import { SnackbarCart } from '@/components/product/bars/SnackbarCart';
import { QuickPayCover } from '@/components/product/quick-pay/QuickPayCover';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { setTitle } from '@/navigation/setup/topBar';
import { useAppSelector } from '@/store/hooks';
import { selectDefaultCategory } from '@/store/main/selectors';
import { css } from '@/styles/css';
import { ScreenView } from '@/ui/screen/ScreenView';
import { isRecord } from '@/utils/data/typeTests';
import { PreOwnedEmptyList, SaleEmptyList } from './EmptyLists';
import { ListHeaderBar } from './ListHeaderBar';
import { LoadingDebugger } from './LoadingDebugger';
import { ProductsListView } from './ProductsListView';
import { useFiltersHandOver } from './useFiltersHandOver';
import { useProductList } from './useProductList';

export function ProductsListScreen({ filters, componentId }: ScreenProps<'product_list'>) {
  // Parameters that are not a record count as an empty query, so the reads of is_psr and tgId
  // below cannot fail.
  const opened: ProductFilters = isRecord(filters) ? filters : {};
  const list = useProductList(opened);
  const { pager, state, query, title } = list;
  const { showFilters, resetFilters } = useFiltersHandOver(list);
  const hasDepartment = Boolean(useAppSelector(selectDefaultCategory));
  // Number comes before Boolean because the text '0' is truthy: '0' becomes 0 and then false, '1'
  // becomes true, and a missing value becomes NaN and then false.
  const isPsr = Boolean(Number(opened.is_psr));
  const hideFilters = Boolean(opened.tgId);

  useLayoutEffect(() => void setTitle(title, componentId), [title, componentId]);

  // An error wins even when earlier pages are held, so a failed third page replaces the tiles too.
  // loadMore does nothing while the error stands; refreshList clears it and begins again at the
  // first page. The hooks stay above this return so that they run in the same order on every
  // render.
  if (state.error || !hasDepartment) {
    const refresh = (done: () => void) => {
      pager.refreshList();
      // refreshList gives nothing to wait for, so the pull gesture ends at once and the pager's
      // loading state takes over.
      done();
    };
    return (
      <ScreenView flex onRefresh={refresh}>
        {state.error ? (
          <WholeScreenError error="products.list.load_error" onPressRetry={pager.refreshList} />
        ) : (
          <ChooseMainCategory
            hasLogo
            defaultCategory={query.categories[0]}
            onCategorySetSuccess={pager.refreshList}
          />
        )}
      </ScreenView>
    );
  }

  // The order of the tests counts. A reset also has finished false, so forceLoading must come
  // first to get its own code. An unfinished list is still loading, not empty. The sale flag is
  // fetched beside the first page and may arrive after it, in which case the general empty state
  // gives way to the sale one.
  function withoutProducts() {
    if (state.forceLoading) return <LoadingDebugger info="from renderNoProds" code="RNP+FL" state={state} />;
    if (!state.finished) return <LoadingDebugger info="from renderList" code="RL+NPL" state={state} />;
    if (state.isSaleProducts) return <SaleEmptyList query={query} />;
    if (isPsr) return <PreOwnedEmptyList query={query} />;
    return (
      <WholeScreenEmpty
        icon="info.no_results"
        info="products.list.no_prods"
        buttonText="products.filters.reset"
        onButtonPress={resetFilters}
      />
    );
  }

  return (
    <ScreenView full top0>
      <QuickPayCover alpha={0.5}>
        {list.shown.length > 0 ? (
          <ProductsListView {...{ list, showFilters, hideFilters }} />
        ) : (
          <>
            <ListHeaderBar count={state.count} showFilters={hideFilters ? undefined : showFilters} />
            <View style={css.flex1}>{withoutProducts()}</View>
          </>
        )}
        <SnackbarCart isPsr={isPsr} />
      </QuickPayCover>
    </ScreenView>
  );
}
