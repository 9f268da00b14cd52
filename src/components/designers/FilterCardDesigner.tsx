/*
 * Lets the shopper search an alphabetical list of designers and pick from it. The records come
 * from the store, are narrowed to the main category, and are then grouped under the search text
 * into the sections that `DesignerAlphabet` draws. While the store has none, an effect requests
 * them and a placeholder is shown; a failure puts up an error screen, whose retry starts the
 * request again.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import type { DesignerRecord } from '@/api/records/catalogue';
import { OstrelSearchBar, type OstrelSearchBarProps } from '@/components/brand/search/OstrelSearchBar';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { useSearching } from '@/components/search/useSearching';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { prodsActions } from '@/store/prods/actions';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import type { Id } from '@/utils/data/ids';
import { useLatest } from '@/utils/react/hooks';
import { DesignerAlphabet, type DesignerCellProps } from './DesignerAlphabet';
import { designerSections, designersOf } from './designerSections';

type Props = {
  /** The chosen ids, joined by commas. */
  selected?: Id;
  /**
   * Gets the whole record on every press; whether that adds or removes the designer is up to the
   * caller.
   */
  onSelect: (designer: DesignerRecord) => unknown;
  /**
   * Without it the list holds all designers.
   */
  mainCatId?: Id;
  /**
   * Spread last, so an `onPress` or `selected` given here replaces the one built below.
   */
  cellProps?: DesignerCellProps;
  inputAccessoryViewId?: string;
};

/** The designer picker. It fills its parent, and the caller keeps the selection. */
export function FilterCardDesigner({
  selected = '',
  onSelect,
  mainCatId,
  cellProps,
  inputAccessoryViewId,
}: Props) {
  const dispatch = useAppDispatch();
  const all = useAppSelector((state) => state.prods.designers);
  // Typing in the search bar changes neither input, so the filtering and sorting are not repeated
  // for each letter. The sort works on a filtered copy and leaves the store's array as it is.
  const designers = useMemo(() => designersOf(all, mainCatId), [all, mainCatId]);
  const { qString, searchBarProps, resetSearch } = useSearching({
    searchKey: 'designers',
    hideHistory: true,
  });
  const [failed, setFailed] = useState(false);
  // Judged by the store and not by a request made here, so designers that are already loaded show
  // at once.
  const isReady = all.length > 0;

  // `failed` keeps the effect from asking again in a loop. Retry clears it, and that change alone
  // makes the effect run once more.
  useEffect(() => {
    if (!isReady && !failed) void dispatch(prodsActions.getDesigners(() => setFailed(true)));
  }, [dispatch, isReady, failed]);
  useDebugName('fcard_designers', { designers, selected, failed });

  // The rows get one lasting handler, so that a redraw of the caller does not redraw them all.
  const latestOnSelect = useLatest(onSelect);
  // The ref is read at the moment of the press, so the newest `onSelect` is called although this
  // function stays the same.
  const onPress = useCallback((designer: DesignerRecord) => latestOnSelect.current(designer), []);

  // Comes before the readiness check: after a failure the list is still empty, and the placeholder
  // would hide the error.
  if (failed) {
    return <WholeScreenError error="products.designers.load_error" onPressRetry={() => setFailed(false)} />;
  }
  if (!isReady) {
    return (
      <View style={css.flex1}>
        <OstrelPlaceHolder fromTemplate="az_list" />
        <View style={{ marginTop: -em(1.5) }}>
          <OstrelPlaceHolder tpl={['0']} h={em(7.2)} />
        </View>
      </View>
    );
  }
  // `selected` becomes a list of texts: 12 gives ['12'] and '12,7' gives ['12', '7']. An empty
  // text splits into one empty piece, which the filter drops, so nothing is marked.
  return (
    <View style={css.flex1}>
      <View style={css.designers.search_bar.wrapper}>
        <OstrelSearchBar
          {...searchBarProps}
          searchBarProps={{ inputAccessoryViewID: inputAccessoryViewId }}
        />
      </View>
      <DesignerAlphabet
        sections={designerSections(designers, qString)}
        cellProps={{ onPress, selected: String(selected).split(',').filter(Boolean), ...cellProps }}
        resetSearch={resetSearch}
      />
    </View>
  );
}

/** The search bar of a designer card, held at the given text. */
export function FilterCardContentDesigner({ q, ...bar }: OstrelSearchBarProps & { q: string }) {
  // `value` follows the spread, so `q` wins over a value that the bar's own props bring.
  return (
    <View style={css.product_filters.search.wrapper}>
      <OstrelSearchBar {...bar} searchBarProps={{ ...bar.searchBarProps, value: q }} />
    </View>
  );
}
