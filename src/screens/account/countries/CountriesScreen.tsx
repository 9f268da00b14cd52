import { useEffect } from 'react';
import { View } from 'react-native';
import { OstrelAlphabetListView } from '@/components/brand/alphabet/OstrelAlphabetListView';
import { OstrelSearchBar } from '@/components/brand/search/OstrelSearchBar';
import { useSearching } from '@/components/search/useSearching';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { mainActions } from '@/store/main/actions';
import { selectCountryId } from '@/store/main/selectors';
import { em } from '@/styles/units';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { ScreenView } from '@/ui/screen/ScreenView';
import { CountryRow } from './CountryRow';
import { countrySections } from './countrySections';

export function CountriesScreen(props: ScreenProps<'region'>) {
  const store = useAppStore();
  const countries = useAppSelector(({ main }) => main.countries);
  const currentCountryId = useAppSelector(selectCountryId);
  const { qString, searchBarProps, resetSearch } = useSearching({
    searchKey: 'countries',
    hideHistory: true,
  });
  useDebugName('ctr', props);

  useEffect(() => {
    if (store.getState().main.countries.length === 0) void store.dispatch(mainActions.getCountries());
  }, [store]);

  if (countries.length === 0) return <OstrelPlaceHolder fromTemplate="az_list" />;
  return (
    <ScreenView full>
      <View style={{ paddingBottom: em(1) }}>
        <OstrelSearchBar {...searchBarProps} />
      </View>
      <OstrelAlphabetListView
        getSections={() => countrySections(countries, qString)}
        cell={CountryRow}
        cellProps={{ currentCountryId, withoutConfirm: props.withoutConfirm === true }}
        emptyProps={{ onPress: resetSearch }}
        keyboardShouldPersistTaps="always"
      />
    </ScreenView>
  );
}
