/*
 * Shows the shop as one tab per department, with a search bar above and a search overlay on top.
 * The selected tab supplies the category for the search, and the search in turn puts the pages out
 * of reach while it has the focus. Categories come from the store; until they are there, a loading
 * or error screen stands in for the tabs.
 */
import { View } from 'react-native';
import { OstrelSearchBar } from '@/components/brand/search/OstrelSearchBar';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { TabView } from '@/components/brand/tab-view/TabView';
import type { Searching } from '@/components/search/useSearching';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { outOfReach } from '@/platform/os/outOfReach';
import { useDebugName } from '@/runtime/useDebugName';
import { departmentRoutes } from '@/screens/catalogue/departments/departmentRoutes';
import { useDepartmentTabs } from '@/screens/catalogue/departments/useDepartmentTabs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { prodsActions } from '@/store/prods/actions';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { useLoad } from '@/ui/loading/useLoad';
import { ScreenView } from '@/ui/screen/ScreenView';
import { sameId } from '@/utils/data/ids';
import { nextID } from '@/utils/secrets/tokens';
import { ShopTab } from './ShopTab';
import { useShopSearch } from './useShopSearch';

/** The margin below reaches the search overlay, so that no strip of the page shows between them. */
const ShopSearch = ({ searchBarProps }: Pick<Searching, 'searchBarProps'>) => (
  <View style={[css.shop.search_bar.wrapper, { paddingBottom: em(0.5) }]}>
    <OstrelSearchBar {...searchBarProps} renderCodeScanner />
  </View>
);

export function ShopScreen(props: ScreenProps<'shop'>) {
  const dispatch = useAppDispatch();
  const categories = useAppSelector((state) => state.prods.categories);
  const load = useLoad(() => dispatch(prodsActions.getCategories(true)));
  const routes = departmentRoutes('shop');
  // focusSearch is hoisted, but it reads search, which is assigned on the next statement and
  // itself needs categoryId from here. The hook may therefore keep the function for later, but
  // calling it during this first pass would throw.
  const { index, categoryId, setIndex, scrollProps } = useDepartmentTabs(routes, props, focusSearch);
  const search = useShopSearch(categoryId);
  useDebugName('shop', { ...props, index, load, search });

  // Without a mounted search bar there is no ref, and the call does nothing.
  function focusSearch() {
    search.getSearchRef()?.focus();
  }

  // This test comes before the one for an empty list, because a failed first load leaves no
  // categories either and would otherwise show the loading screen with no way to retry.
  if (load.status === 'failed') {
    return (
      <WholeScreenError
        error="products.categories.load_error"
        onPressRetry={() => search.resetSearch(load.retry)}
      />
    );
  }
  if (categories.length === 0) return <FSLoading />;

  // A page is built for every route, and renderScene below returns them all together. A route
  // whose cat_id matches no category passes undefined to ShopTab. collapsable={false} keeps React
  // Native from flattening the wrapper out of the native view tree. Each press on the designers
  // gets a fresh navId.
  const pages = routes.map(({ key, cat_id }, page) => (
    <View key={key} {...outOfReach(search.isFocused)} collapsable={false} style={css.flex1}>
      <ShopTab
        category={categories.find(({ id }) => sameId(id, cat_id))}
        index={page}
        scrollProps={scrollProps(page)}
        onPressAll={() => NavigationService.productList({ categories: [cat_id] }, true)}
        onPressDesigners={() =>
          NavigationService.navigate('designers', { id: cat_id, slug: undefined, navId: nextID() })
        }
      />
    </View>
  ));

  // The overlay comes after the tabs, so it is drawn over them.
  return (
    <ScreenView full>
      <TabView
        upper
        routes={routes}
        index={index}
        setIndex={setIndex}
        renderExtraContainer={() => <ShopSearch searchBarProps={search.searchBarProps} />}
        renderScene={() => pages}
      />
      {search.overlay}
    </ScreenView>
  );
}
