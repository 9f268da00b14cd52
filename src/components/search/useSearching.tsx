import { useRef, useState } from 'react';
import { entryText, type Suggestion, type Suggestions } from '@/components/brand/search/historyRows';
import type { OstrelSearchBarHandle, OstrelSearchBarProps } from '@/components/brand/search/OstrelSearchBar';
import { analytics } from '@/platform/analytics/analytics';
import { useAppDispatch } from '@/store/hooks';
import { mainActions } from '@/store/main/actions';
import { searchActions } from '@/store/search/actions';
import type { SearchExtra, SearchHistoryEntry } from '@/store/search/state';
import type { Id } from '@/utils/data/ids';
import { SearchOverlay } from './SearchOverlay';
import { useSearchFocus } from './useSearchFocus';

/** A history entry, or a suggestion, which carries its kind as `key`. */
export type PressedItem = Suggestion & Partial<SearchHistoryEntry>;

export type SuggestionParams = { categories?: Id[] };

export type SearchingOptions = {
  /** The history group, and the kind of the suggestions. */
  searchKey: string;
  /** The overlay's distance from the top. */
  top?: number;
  /** No overlay and no suggestions. Submitted searches are still saved and reported. */
  hideHistory?: boolean;
  /** The screen whose top bar hides while the shopper searches; by default, the one around the caller. */
  componentId?: string;
  suggestionParams?: SuggestionParams;
  /** A submitted search, also an empty one. */
  onSearch?: (text: string) => unknown;
  /** Takes the place of the server's suggestions. */
  loadSuggestions?: (text: string) => Suggestions<Suggestion> | Promise<Suggestions<Suggestion>>;
  getHistoryItemTitle?: (entry: SearchHistoryEntry, text: string) => string | null | undefined;
  /** A press on a suggestion or on a history entry. */
  afterSuggestionClicked?: (item: PressedItem) => unknown;
};

/** Wires a search bar to a search text, a history and suggestions. Draw `overlay` last, over the screen. */
export function useSearching(options: SearchingOptions) {
  const { searchKey, hideHistory } = options;
  const dispatch = useAppDispatch();
  const bar = useRef<OstrelSearchBarHandle>(null);
  const newestRequest = useRef(0);
  const [qString, setQString] = useState('');
  const [suggestions, setSuggestions] = useState<Suggestions<Suggestion>>([]);
  const { isFocused, setFocused } = useSearchFocus(options.componentId);

  const saveSearchString = (text: string, extra?: SearchExtra) =>
    dispatch(searchActions.addItem(text, searchKey, extra));

  function report(text: string) {
    if (text) analytics.logEvent('search', { search_term: text, search_from: searchKey });
  }

  async function suggest(text: string, params = options.suggestionParams) {
    if (hideHistory) return;
    const request = ++newestRequest.current;
    if (!text) return setSuggestions([]);
    try {
      const found = await (options.loadSuggestions?.(text) ??
        dispatch(mainActions.getSearchSuggestions(searchKey, text, params, true)));
      if (request === newestRequest.current) setSuggestions(found);
    } catch {
      // Suggestions are a convenience: the last ones stay, and the shopper is not told.
    }
  }

  function handleSearch(typed: string, searching = false) {
    const text = typed.trim();
    setQString(text);
    void suggest(text);
    if (searching) return;
    options.onSearch?.(text);
    saveSearchString(text);
    report(text);
  }

  function handleHistoryItemPressed(item: PressedItem, isSuggestion?: boolean) {
    const text = entryText(item);
    bar.current?.handleChangeText(text);
    if (item.str) saveSearchString(item.str);
    if (isSuggestion) bar.current?.focus();
    else bar.current?.blur();
    report(text);
    options.afterSuggestionClicked?.(item);
  }

  const searchBarProps = {
    ref: bar,
    onSearch: (text) => handleSearch(text),
    onStateChange: ({ q, searching }) => q !== qString && handleSearch(q, searching),
    onFocus: () => setFocused(true),
    onBlur: () => setFocused(false),
  } satisfies OstrelSearchBarProps;

  return {
    /** The trimmed text, which follows typing after a pause. */
    qString,
    isFocused,
    searchBarProps,
    saveSearchString,
    getSearchRef: () => bar.current,
    reloadSuggestions: (params?: SuggestionParams) => suggest(qString, params),
    /** May be given straight to `onPress`. */
    resetSearch(callback?: unknown) {
      bar.current?.cancel();
      setQString('');
      if (typeof callback === 'function') callback();
    },
    overlay: isFocused && !hideHistory && (
      <SearchOverlay
        searchKey={searchKey}
        top={options.top}
        suggestions={suggestions}
        getTitle={options.getHistoryItemTitle}
        onPress={handleHistoryItemPressed}
      />
    ),
  };
}

export type Searching = ReturnType<typeof useSearching>;
