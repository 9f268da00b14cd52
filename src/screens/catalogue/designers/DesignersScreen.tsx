/*
 * Loads the designers of the departments and shows one tab page for each. The shown index lives in
 * `useDepartmentTabs` and the data in `useLoad`, and moving on to the list screen needs both. That
 * screen loads nothing itself: it gets a `getSections` function that reads the data held here. The
 * search bar, the page banners and a second press on the bottom tab all go there through
 * `moveToDesigners`.
 */
import { View } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { OstrelSearchBar } from '@/components/brand/search/OstrelSearchBar';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { TabView } from '@/components/brand/tab-view/TabView';
import { designerSections } from '@/components/designers/designerSections';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { departmentRoutes, getIndexFromCatId } from '@/screens/catalogue/departments/departmentRoutes';
import { useDepartmentTabs } from '@/screens/catalogue/departments/useDepartmentTabs';
import { useAppStore } from '@/store/hooks';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { useLoad } from '@/ui/loading/useLoad';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { DesignerCategory } from './DesignerCategory';
import { favouritesAmong, loadDepartments } from './departments';

/** Looks like the search field, and leads to the list that has the real one. */
const InertSearchBar = ({ onPress }: { onPress(): void }) => (
  <TouchableNice
    role="link"
    aria-label={_('placeholders.search_in')}
    style={[css.designers.search_bar.wrapper, { paddingTop: em(1) }]}
    onPress={onPress}
  >
    <View aria-hidden style={{ pointerEvents: 'none' }}>
      <OstrelSearchBar searchBarProps={{ editable: false, tabIndex: -1 }} />
    </View>
  </TouchableNice>
);

export function DesignersScreen(props: ScreenProps<'designers'>) {
  const store = useAppStore();
  const routes = departmentRoutes('designers');
  const load = useLoad(() => store.dispatch(loadDepartments(routes.map(({ cat_id }) => cat_id))));
  // The handler is a function declaration further down, so hoisting makes it available here.
  const { index, setIndex, scrollProps } = useDepartmentTabs(routes, props, moveToDesignersWithSearch);
  useDebugName('designers', { ...props, index, load });

  function moveToDesigners(extra?: { search?: boolean; favDesigners?: boolean }, title?: string) {
    // The bottom tab can be pressed during the load or after a failure, because the hook above
    // runs before the early returns. There is nothing to list then.
    if (load.status !== 'loaded') return;
    const departments = load.value;

    // The designers are those held at the moment of navigation, but the favourites are read from
    // the store at each call, so a heart changed on the list screen counts in the next answer.
    function getSections(categoryId: number, query: string, onlyFavourites?: boolean) {
      // `loadDepartments` answers in the order of the ids it was given, which is the order of the
      // routes, so an index among the routes fits the departments too.
      const designers = departments[getIndexFromCatId(routes, categoryId)]?.designers ?? [];
      const { fav_designers } = store.getState().user_data;
      return designerSections(onlyFavourites ? favouritesAmong(designers, fav_designers) : designers, query);
    }

    NavigationService.navigate(
      'designers_list',
      { params: { routes, index, ...extra }, getSections },
      { title },
    );
  }

  // Takes no arguments, so that a press event can never land in `extra` and be spread into the
  // route params.
  function moveToDesignersWithSearch() {
    moveToDesigners({ search: true });
  }

  // These returns must stay below all the hooks, which React needs to be called in the same order
  // on each render.
  if (load.status === 'failed')
    return <WholeScreenError error="products.designers.load_error" onPressRetry={load.retry} />;
  if (load.status === 'loading') return <OstrelPlaceHolder fromTemplate="az_list" />;

  const pages = load.value.map((department, page) => (
    <DesignerCategory
      key={department.categoryId}
      {...department}
      scrollProps={scrollProps(page)}
      onPressAll={() => moveToDesigners()}
      onPressFavourites={() => moveToDesigners({ favDesigners: true }, 'nav.fav_designers')}
    />
  ));

  return (
    <TabView
      upper
      routes={routes}
      index={index}
      setIndex={setIndex}
      renderExtraContainer={() => <InertSearchBar onPress={moveToDesignersWithSearch} />}
      renderScene={() => pages}
    />
  );
}
