/*
 * Joins the stored search entries of the shared group and of one search key into a single list,
 * and draws it with the suggestions it is given. Removing and clearing are dispatched to the
 * store, whose change redraws the list.
 */
import type { Suggestion } from '@/components/brand/search/historyRows';
import { SearchHistory, type SearchHistoryProps } from '@/components/brand/search/SearchHistory';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { searchActions } from '@/store/search/actions';
import { DEFAULT_SEARCH_GROUP, type SearchHistoryEntry } from '@/store/search/state';

type Props = SearchHistoryProps<SearchHistoryEntry, Suggestion> & { searchKey: string };

/** The shared history and that of one search key, with the suggestions. */
export function SearchOverlay({ searchKey, ...view }: Props) {
  const dispatch = useAppDispatch();
  const groups = useAppSelector((state) => state.search);
  // The set keeps entries from showing twice when the search key is the shared group itself; a
  // group with nothing stored adds nothing.
  const history = [...new Set([DEFAULT_SEARCH_GROUP, searchKey])].flatMap((key) => groups[key] ?? []);

  return (
    <SearchHistory
      history={history}
      onRemove={({ id }) => dispatch(searchActions.removeItem(id))}
      onClear={() => dispatch(searchActions.clear(searchKey))}
      {...view}
    />
  );
}
