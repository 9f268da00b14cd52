/*
 * Shows the favourites, with a second tab when there are pre-owned ones. `useFavourites` supplies
 * both lists; the filters kept here apply to the new ones alone, before they reach their scene.
 * Two refs lead to the scenes' lists, so that choosing filters or pressing the current navigation
 * tab again can scroll them up.
 */
import { useRef, useState } from 'react';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { type TabRoute, TabView } from '@/components/brand/tab-view/TabView';
import { openCustomOstrelSelector } from '@/components/modals/customSelector';
import { CountLayoutSortBar } from '@/components/product/bars/CountLayoutSortBar';
import { FilterSelector } from '@/components/product/selectors/FilterSelector';
import type { FilterChoice } from '@/components/product/selectors/localFilters';
import { useSameTabPress } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { palette } from '@/styles/palette';
import { FSLoading } from '@/ui/loading/FSLoading';
import { useOnChange } from '@/utils/react/hooks';
import { type FavsListHandle, FavsListScene } from './FavsListScene';
import { FILTER_SECTIONS, filterFacts, filterFavourites } from './favsFilters';
import { useFavourites } from './useFavourites';

const ROUTES: TabRoute[] = [
  { key: 'new', title: 'labels.status_new' },
  { key: 'pre-owned', title: 'psr.label.title', textProps: { upper: true, color: palette.success } },
];

export function FavsScreen({ fromPsr }: ScreenProps<'favs'>) {
  const favourites = useFavourites();
  const { products, psr_products, loading, error, refreshWithLoader } = favourites;
  const askedIndex = fromPsr ? 1 : 0;
  const [index, setIndex] = useState(askedIndex);
  const [filters, setFilters] = useState<FilterChoice>({});
  const newList = useRef<FavsListHandle>(null);
  const psrList = useRef<FavsListHandle>(null);
  // This may turn false while `index` is still 1, for instance after the last pre-owned favourite
  // is removed. Code that reads `index` therefore has to check this first.
  const hasTabs = psr_products.length > 0;

  // `useState` takes its argument only on the first render, so a later change of `fromPsr` on an
  // open screen has to be copied over here.
  useOnChange(askedIndex, () => setIndex(askedIndex));
  useDebugName('favs', favourites);

  // Both lists go up, the hidden one too. A list that is not mounted has no handle and is skipped.
  function scrollToTop() {
    newList.current?.scrollToTop();
    psrList.current?.scrollToTop();
  }

  // The first press on a scrolled list goes to the top; a press when already there reloads.
  useSameTabPress(() => {
    const shownList = hasTabs && index === 1 ? psrList : newList;
    if (shownList.current?.isScrolled()) scrollToTop();
    else refreshWithLoader();
  });

  function saveFilters(chosen: FilterChoice) {
    // The new choice replaces the old one whole, so passing {} from the filtered empty view clears
    // all the filters.
    setFilters(chosen);
    scrollToTop();
  }

  function onFilterPress() {
    // The selector gets the facts of all new favourites, not just those shown, so options hidden
    // by the present filters can still be weighed.
    const props = { data: products.map(filterFacts), sections: FILTER_SECTIONS, selected: filters };
    openCustomOstrelSelector(FilterSelector, undefined, saveFilters, { props });
  }

  // The full-screen loader is for having no new favourites to show; a reload with some in hand
  // keeps the lists on screen.
  if (loading && products.length === 0) return <FSLoading />;

  const shown = filterFavourites(products, filters);
  // Favourites that exist but are all filtered out get a button that clears the filters. Having
  // none leads to the shop.
  const emptyView =
    products.length > 0 ? (
      <WholeScreenInformator infoName="empty_favs_filtered" onButtonPress={() => saveFilters({})} />
    ) : (
      <WholeScreenInformator infoName="empty_favs" onButtonPress={NavigationService.navToShop} />
    );
  // The bar depends on the unfiltered count, so it stays, with its filter button, when nothing
  // passes. With 5 of 12 passing it shows "5/12", and with all passing just 12.
  const bar = products.length > 0 && (
    <CountLayoutSortBar
      count={shown.length < products.length ? `${shown.length}/${products.length}` : shown.length}
      loading={loading}
      leftTitle="products.count_of"
      rightTitle="actions.filter"
      showFilters={onFilterPress}
    />
  );

  // Shared by both scenes: an error or a reload concerns the two lists together.
  const scene = { loading, error, emptyView, refreshList: refreshWithLoader };
  const newScene = <FavsListScene key="new" ref={newList} {...scene} products={shown} bar={bar} />;
  if (!hasTabs) return newScene;
  return (
    <TabView
      bold
      routes={ROUTES}
      index={index}
      setIndex={setIndex}
      renderScene={() => [
        newScene,
        <FavsListScene key="pre-owned" ref={psrList} {...scene} products={psr_products} />,
      ]}
    />
  );
}
