import { useState } from 'react';
import { View } from 'react-native';
import { OstrelSearchBar } from '@/components/brand/search/OstrelSearchBar';
import { TabView } from '@/components/brand/tab-view/TabView';
import { useSearching } from '@/components/search/useSearching';
import type { RouteProps } from '@/navigation/params/routeParams';
import { useAppSelector } from '@/store/hooks';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { isFunction } from '@/utils/data/typeTests';
import { useTimeout } from '@/utils/react/hooks';
import { DesignerListTab } from './DesignerListTab';

type Props = RouteProps<'designers_list'>;

/** Lets the screen slide in before the keyboard rises. */
const FOCUS_DELAY = 500;

function DesignerPages({ params, getSections, extraFilters }: Props) {
  const { routes, favDesigners: onlyFavourites, search: wantsFocus } = params;
  const [index, setIndex] = useState(params.index);
  const search = useSearching({ searchKey: 'designers', hideHistory: true });
  // The opener's `getSections` reads the favourites; this makes a change of them ask again.
  useAppSelector((state) => onlyFavourites && state.user_data.fav_designers);

  useTimeout(Boolean(wantsFocus), FOCUS_DELAY, () => search.getSearchRef()?.focus());

  const sections = routes.map(({ cat_id }) => getSections(cat_id, search.qString, onlyFavourites));
  const hasLetters = Object.keys(sections[index] ?? {}).length > 0;

  // Hidden rather than removed: its text still filters the other pages.
  const searchBar = (
    <View
      style={[
        css.designers.search_bar.wrapper,
        { paddingVertical: em(1) },
        !hasLetters && { display: 'none' },
      ]}
    >
      <OstrelSearchBar {...search.searchBarProps} />
    </View>
  );
  const pages = routes.map(({ key, cat_id }, page) => (
    <DesignerListTab
      key={key}
      categoryId={cat_id}
      sections={sections[page] ?? {}}
      onlyFavourites={onlyFavourites}
      extraFilters={extraFilters}
      resetSearch={search.resetSearch}
    />
  ));

  return (
    <TabView
      upper
      routes={routes}
      index={index}
      setIndex={setIndex}
      renderExtraContainer={() => searchBar}
      renderScene={() => pages}
    />
  );
}

/** Designers from A to Z, as the opener's `getSections` gives them. It loads nothing itself. */
export const DesignersList = (props: Props) =>
  props.params && isFunction(props.getSections) ? <DesignerPages {...props} /> : <FSLoading />;
