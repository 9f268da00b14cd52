/*
 * Connects the home loader to the store and to React. The loader owns the screen's state and
 * passes each change to `setState`, while fetched pages also go to the store. The hook returns
 * that state with the loader and the page that fits the category on show.
 */
import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { constants } from '@/config/constants';
import { toast } from '@/runtime/toast';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { mainActions } from '@/store/main/actions';
import { selectDefaultCategory, selectPreferences } from '@/store/main/selectors';
import { throws } from '@/utils/async/callbacks';
import { setGlobalMe } from '@/utils/log/debug';
import { createHomeLoader, getHomeCat, type HomeState, isPageOf } from './homeLoader';

export function useHomePage(testPreview?: boolean) {
  const store = useAppStore();
  const stored = useAppSelector(({ main }) => main.homepage);
  const preference = useAppSelector((root) => selectPreferences(root).homepage_category);
  const [state, setState] = useState<HomeState>(() => ({
    cat_id: selectDefaultCategory(store.getState()) ?? constants.SHOP_CATEGORY_IDS.WOMEN,
  }));

  // One loader lasts as long as the screen, so it keeps the `testPreview` of the first render.
  const [loader] = useState(() =>
    createHomeLoader(state, {
      // The preference is read from the store at call time, since the value from the first render
      // would grow stale in this closure.
      categoryName: (catId) => getHomeCat(catId, selectPreferences(store.getState()).homepage_category),
      fetchPage(category, isWanted) {
        // Cached answers are dropped first, so that a refresh is not served an old page.
        mainActions.flushCache(['getHomepage', 'getHomepageV2']);
        return store.dispatch(
          mainActions.getHomepageV2({ category, test_preview: testPreview, isWanted }, throws),
        );
      },
      onChange: setState,
      onKeptPage: (failure) => toast(String(failure)),
    }),
  );

  useEffect(() => {
    // The cleanup closes the loader, and a repeated run of this effect opens it again.
    const stop = loader.start();
    store.dispatch(mainActions.getCountries(noop));
    setGlobalMe(loader, 'home');
    return stop;
  }, [loader, store]);

  // The store's page, kept from an earlier run, serves until this screen has loaded its own.
  const category = getHomeCat(state.cat_id, preference);
  // The screen's own page comes first. After a switch from women to men, a women's page in either
  // place does not fit, so `page` is undefined until the new one arrives.
  const page = [state.page, stored].find((known) => isPageOf(category, known));
  return { ...state, page, loader };
}
