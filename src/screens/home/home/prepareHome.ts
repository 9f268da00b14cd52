import { noop } from 'es-toolkit';
import type { HomeBlock } from '@/api/records/page';
import { getFullUrl } from '@/config/fullUrl';
import { mainActions } from '@/store/main/actions';
import { selectDefaultCategory, selectPreferences } from '@/store/main/selectors';
import type { StoreAccess } from '@/store/thunk';
import { prefetchImages } from '@/ui/image/prefetchImages';
import { getHomeCat, isPageOf } from './homeLoader';

const picturesOf = (block: HomeBlock) => ('img' in block ? [block.img].flat() : []);

/**
 * Gets what the home tab draws first while the loading screen is still up: a page, unless an earlier run left
 * one, and its first picture. The tab still loads the page itself, and is the one to report a failure.
 */
export async function prepareHome({ dispatch, getState }: StoreAccess) {
  const catId = selectDefaultCategory(getState());
  if (!catId) return;
  const category = getHomeCat(catId, selectPreferences(getState()).homepage_category);
  const stored = () => getState().main.homepage;

  const before = stored();
  if (!isPageOf(category, before)) {
    // A slow answer must not replace one that the tab has stored meanwhile.
    await dispatch(
      mainActions.getHomepageV2(
        { category, isWanted: ({ items }) => items.length > 0 && stored() === before },
        noop,
      ),
    );
  }

  const page = stored();
  const picture = isPageOf(category, page) && page.items?.flatMap(picturesOf).find(Boolean);
  if (typeof picture === 'string') await prefetchImages([getFullUrl(picture)]);
}
