/*
 * Connects the bar above a product list to the layout preference in the store. A press on a layout
 * goes through `switchLayout` into the preferences, and the new value comes back through
 * `selectLayout`.
 */
import { LayoutAnimation } from 'react-native';
import { CountLayoutSortBar } from '@/components/product/bars/CountLayoutSortBar';
import { os } from '@/platform/os/os';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions } from '@/store/main/preferencesActions';
import type { RootState } from '@/store/rootReducer';
import { vem } from '@/styles/units';
import type { ListLayout } from './listRules';

/**
 * Shared with `ListSnackbarHeader`, which moves by this distance; the two have to stay equal.
 */
export const BAR_HEIGHT = vem(3);

const LAYOUTS = ['list', 'grid'] as const;

export const selectLayout = (state: RootState) => state.main.preferences.lay;

type Props = { count?: number; showFilters?: () => void };

export function ListHeaderBar({ count, showFilters }: Props) {
  const dispatch = useAppDispatch();
  const lay = useAppSelector(selectLayout);

  function switchLayout(chosen: ListLayout) {
    // Pressing the current layout neither dispatches nor leaves an animation waiting for some
    // later, unrelated change.
    if (chosen === lay) return;
    // Has to come before the dispatch, because it animates the next layout change.
    if (os.isIOS) LayoutAnimation.configureNext(LayoutAnimation.create(250, 'linear', 'opacity'));
    dispatch(preferencesActions.setLayout(chosen));
  }

  return (
    <CountLayoutSortBar
      count={count}
      leftTitle="products.count_of"
      rightTitle="actions.filter"
      layouts={LAYOUTS}
      selectedLayout={lay}
      switchLayout={switchLayout}
      showFilters={showFilters}
      containerStyle={{ height: BAR_HEIGHT }}
    />
  );
}
