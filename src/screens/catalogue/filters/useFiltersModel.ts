/*
 * Creates the filter model for one opening of the screen and ties its loading to the store and the
 * route's props. The incoming query has to reach the model before loading starts, and effects run
 * in the order they are written, so `setIncoming` stays above the loading effect.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { selectCurrencyId, selectPreferences } from '@/store/main/selectors';
import { isFunction, isRecord } from '@/utils/data/typeTests';
import { FiltersModel } from './FiltersModel';

/** The screen's model. It loads once the categories are known, and afresh for a new language or currency. */
export function useFiltersModel({ filters, getSavedFilters, onApply }: ScreenProps<'filters'>) {
  const store = useAppStore();
  const [model] = useState(() => new FiltersModel(store, {}, (memo) => onApply?.(memo)));
  const hasCategories = useAppSelector((state) => state.prods.categories.length > 0);
  const locale = useAppSelector((state) => `${selectPreferences(state).lang} ${selectCurrencyId(state)}`);
  const openedIn = useRef(locale);

  useEffect(() => model.setIncoming(isRecord(filters) ? filters : {}), [model, filters]);
  useDebugName('filters', model);

  // An effect event reads the current `getSavedFilters` without making it a dependency, so a new
  // function from the parent does not start another load.
  const restore = useEffectEvent(() =>
    model.initFilters(isFunction(getSavedFilters) ? getSavedFilters() : undefined),
  );
  useEffect(() => {
    if (!hasCategories) return;
    // Saved filters are restored while the locale is still the one last loaded for; after a change
    // the model reloads instead.
    void (locale === openedIn.current ? restore() : model.reload());
    openedIn.current = locale;
    return () => model.abandon();
  }, [model, hasCategories, locale]);

  return { model, hasCategories };
}
