/*
 * Shows the countries by first letter with a search bar above them, and lets the shopper pick one.
 * The list comes from the store through `useCountries`, the query from `useSearching`, and
 * `countrySections` joins the two. The change of country itself is left to `CountryRow`.
 */
import { View } from 'react-native';
import { OstrelAlphabetListView } from '@/components/brand/alphabet/OstrelAlphabetListView';
import { OstrelSearchBar } from '@/components/brand/search/OstrelSearchBar';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { useSearching } from '@/components/search/useSearching';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppSelector } from '@/store/hooks';
import { selectCountryId } from '@/store/main/selectors';
import { em } from '@/styles/units';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { ScreenView } from '@/ui/screen/ScreenView';
import { CountryRow } from './CountryRow';
import { countrySections } from './countrySections';
import { useCountries } from './useCountries';

export function CountriesScreen(props: ScreenProps<'region'>) {
  const { countries, loading, error, refresh } = useCountries();
  const currentCountryId = useAppSelector(selectCountryId);
  const { qString, searchBarProps, resetSearch } = useSearching({
    searchKey: 'countries',
    hideHistory: true,
  });
  useDebugName('ctr', props);

  // Stored countries come before loading and errors, so the placeholder and the error screen are
  // limited to an empty store.
  if (countries.length === 0)
    return loading ? (
      <OstrelPlaceHolder fromTemplate="az_list" />
    ) : (
      <WholeScreenError error={error} onPressRetry={refresh} />
    );
  // The sections are worked out from the current query, and `resetSearch` is the way out of an
  // empty result. `withoutConfirm` must be exactly true to skip the question in the rows.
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
