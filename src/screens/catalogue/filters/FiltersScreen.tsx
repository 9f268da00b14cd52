/*
 * Draws the cards of a product filter and hands the finished choice back through
 * `setFiltersAndGo`. The state lives in one model, which this screen subscribes to; the cards and
 * the submit button work on that same model. `goDeeper` opens the value subscreen with functions
 * of the model and this screen's submit button, so a choice can be applied from either place and
 * both ways end in `apply`.
 */
import { useEffect, useRef, useSyncExternalStore } from 'react';
import type { ListFilterKey } from '@/api/records/filterValues';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { useTopBarButton } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams, ScreenProps } from '@/navigation/params/routeParams';
import { useAppSelector } from '@/store/hooks';
import { em } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenView } from '@/ui/screen/ScreenView';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { FilterCards } from './FilterCards';
import { SubmitButton } from './SubmitButton';
import { NO_PRICE } from './selection';
import { useFiltersModel } from './useFiltersModel';

export function FiltersScreen(props: ScreenProps<'filters'>) {
  const { model, hasCategories } = useFiltersModel(props);
  const state = useSyncExternalStore(model.subscribe, model.getState);
  const categories = useAppSelector(({ prods }) => prods.categories_by_id);
  const isSearching = useAppSelector(({ main }) => main.search_is_focused);
  useTopBarButton('clearAllFilters', () => void model.clearAll());

  // Applying closes the front modal, so it happens once, and only while that is still this screen.
  const mayApply = useRef(false);
  useEffect(() => {
    mayApply.current = true;
    return () => {
      mayApply.current = false;
    };
  }, []);

  // `mayApply` is tested after the await, not before: `funcBefore` may take a while, and the
  // screen can unmount or a second press can finish first. Of two presses that overlap, the first
  // to get past the test clears the ref and the other returns.
  async function apply(funcBefore?: () => unknown) {
    await funcBefore?.();
    if (!mayApply.current) return;
    mayApply.current = false;
    model.saveMemoFilters();
    props.setFiltersAndGo?.(model.prepareValuesForFilter());
  }

  const renderSubmitButton: RouteParams<'filters_select'>['renderSubmitButton'] = (style, options) => (
    <SubmitButton model={model} style={style} onApply={apply} {...options} />
  );

  function goDeeper(key: ListFilterKey | 'price') {
    // Read at the moment of the press. `vals`, `range` and `selected` are therefore a snapshot,
    // while the functions passed along keep asking the model.
    const { selection, table } = model.getState();
    NavigationService.navigate(
      'filters_select',
      {
        key,
        vals: model.valuesOf(key) ?? [],
        range: table.price.range,
        selected: selection[key] ?? NO_PRICE,
        main_cat_id: model.getMainCatId()[0],
        getTree: model.getPreparedFullTree,
        getResults: model.getResults,
        loadVals: model.loadFilterVal,
        renderSubmitButton,
      },
      { title: `filters.${key}` },
    );
  }

  function content() {
    if (state.filters_error)
      return <WholeScreenError error={state.filters_error} onPressRetry={() => model.reload()} />;
    // With `waiting_for` set this gives `false`, because the loader at the end of the screen is
    // then shown already and a second one would lie beneath it.
    if (!state.filters_ready || !hasCategories) return !state.waiting_for && <FSLoading />;
    return (
      <ScreenViewScroll full keyboardAware scrollEnabled={!isSearching} style={{ paddingBottom: em(7) }}>
        <FilterCards model={model} state={state} categories={categories} goDeeper={goDeeper} />
      </ScreenViewScroll>
    );
  }

  return (
    <ScreenView full>
      {content()}
      {renderSubmitButton()}
      {state.waiting_for && <FSLoading />}
    </ScreenView>
  );
}
