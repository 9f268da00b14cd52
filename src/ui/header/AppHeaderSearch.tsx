/*
 * Switches between a normal header with a search button and a `SearchBar`, depending on
 * `searching`. Every change of the state passes through `change`, which updates a ref, the React
 * state and the caller's listener in that order. Submitting closes the bar and then reports the
 * query.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { getTranslatedOrNot } from '@/i18n/translate';
import { css } from '@/styles/css';
import { colors } from '@/styles/palette';
import { SearchBar } from '@/ui/elements/SearchBar';
import { AppHeader, type AppHeaderProps } from './AppHeader';
import { HeaderButtonSearch } from './headerButtons';

type SearchState = { searching: boolean; q: string };

export type AppHeaderSearchHandle = Record<'searchStart' | 'searchEnd' | 'hide' | 'cancel', () => void>;

export type AppHeaderSearchProps = Pick<
  AppHeaderProps,
  'title' | 'titleTranslated' | 'titleStyle' | 'leftComponent' | 'style'
> & {
  ref?: Ref<AppHeaderSearchHandle>;
  placeholder?: string;
  /**
   * Starts each search with an empty field; otherwise the previous query is shown again.
   */
  clearOnShow?: boolean;
  onSearch(query: string): void;
  onStateChange?(state: SearchState): void;
};

const { outer, outer2, search } = css.app_header;

/** A header that turns into a search bar. */
export function AppHeaderSearch({
  ref,
  placeholder = 'placeholders.search',
  clearOnShow,
  onSearch,
  onStateChange,
  ...header
}: AppHeaderSearchProps) {
  const [state, setState] = useState<SearchState>({ searching: false, q: '' });
  // Holds the newest state between renders, so that handlers running before the next render do not
  // work with old values.
  const latest = useRef(state);

  // Merges into the ref and not into `state`. Two calls in a row, `{ q: 'ab' }` and then `{
  // searching: false }`, thus end as `{ searching: false, q: 'ab' }` even without a render between
  // them.
  function change(changes: Partial<SearchState>) {
    latest.current = { ...latest.current, ...changes };
    setState(latest.current);
    onStateChange?.(latest.current);
  }

  const searchStart = () => change({ searching: true, ...(clearOnShow && { q: '' }) });
  // Leaves `q` alone, unlike the handle's `cancel`, which empties it as well.
  const searchEnd = () => change({ searching: false });
  useImperativeHandle(ref, () => ({
    searchStart,
    searchEnd,
    hide: searchEnd,
    cancel: () => change({ searching: false, q: '' }),
  }));

  if (!state.searching)
    return <AppHeader {...header} rightComponent={<HeaderButtonSearch onPress={searchStart} />} />;
  return (
    <SearchBar
      autoFocus
      showCancel
      autoCapitalize="none"
      value={state.q}
      placeholder={getTranslatedOrNot(placeholder)}
      underlineColorAndroid={colors.mid}
      containerStyle={[outer, search.wrapper, { height: outer2.height, alignSelf: 'center' }, header.style]}
      inputContainerStyle={search.search_inner}
      inputStyle={search.search_input}
      onChangeText={(q) => change({ q })}
      onCancel={searchEnd}
      onSubmitEditing={() => {
        // Closing first means the listener hears of the end of the search before `onSearch` runs.
        // The query survives this, as `searchEnd` does not touch it.
        searchEnd();
        onSearch(latest.current.q);
      }}
    />
  );
}
