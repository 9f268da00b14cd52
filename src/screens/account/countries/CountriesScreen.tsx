import { View } from 'react-native';
import { OstrelAlphabetListView } from '@/components/brand/alphabet/OstrelAlphabetListView';
import { OstrelSearchBar } from '@/components/brand/search/OstrelSearchBar';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { useSearching } from '@/components/search/useSearching';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppSelector } from '@/store/hooks';
import { mainActions } from '@/store/main/actions';
import { selectCountryId } from '@/store/main/selectors';
import type { AppThunk } from '@/store/thunk';
import { useReloadable } from '@/store/useReloadable';
import { em } from '@/styles/units';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { ScreenView } from '@/ui/screen/ScreenView';
import { CountryRow } from './CountryRow';
import { countrySections } from './countrySections';

const loadCountries: AppThunk<void> = async (dispatch, getState) => {
  if (getState().main.countries.length === 0) await dispatch(mainActions.getCountries(true));
};

export function CountriesScreen(props: ScreenProps<'region'>) {
  const countries = useAppSelector(({ main }) => main.countries);
  const currentCountryId = useAppSelector(selectCountryId);
  const { qString, searchBarProps, resetSearch } = useSearching({
    searchKey: 'countries',
    hideHistory: true,
  });
  const { loading, error, refresh } = useReloadable(loadCountries);
  useDebugName('ctr', props);

  if (countries.length === 0)
    return loading ? (
      <OstrelPlaceHolder fromTemplate="az_list" />
    ) : (
      <WholeScreenError error={error} onPressRetry={refresh} />
    );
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
