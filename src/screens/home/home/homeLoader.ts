import { constants } from '@/config/constants';
import type { Homepage } from '@/store/main/state';

export type HomeState = {
  cat_id: number;
  /** The page that this screen loaded last. */
  page?: Homepage;
  fatalError?: unknown;
  refreshing?: boolean;
  /** A category switch is under way. */
  loading?: boolean;
  forcedSpinner?: boolean;
};

type Host = {
  categoryName(catId: number): string;
  /** Stores the page only when `isWanted` says so. */
  fetchPage(category: string, isWanted: (page: Homepage) => boolean): Promise<Homepage>;
  onChange(state: HomeState): void;
  /** A load failed, and the page loaded before it stays. */
  onKeptPage(failure: unknown): void;
};

const EMPTY_PAGE = 'webview.load_iframe_error';
const CLEAR = { fatalError: undefined, refreshing: false, loading: false, forcedSpinner: false };

export const getHomeCat = (catId: number, preference?: string | null) =>
  (preference || constants.SHOP_CATEGORIES[catId] || 'women').toLowerCase();

/** A page without a category serves for any. */
export const isPageOf = (category: string, page?: Partial<Homepage>) =>
  Boolean(page?.items?.length) && (page?.category ?? category) === category;

/** Loads the home page. Loads may overlap: one that ends for a category since left changes nothing. */
export function createHomeLoader(initial: HomeState, host: Host) {
  let state = initial;
  let isOpen = true;

  function update(changes: Partial<HomeState>) {
    state = { ...state, ...changes };
    host.onChange(state);
  }

  async function loadScreen(): Promise<void> {
    const { cat_id } = state;
    const category = host.categoryName(cat_id);
    const isCurrent = () => isOpen && state.cat_id === cat_id;
    try {
      const page = await host.fetchPage(category, ({ items }) => isCurrent() && items.length > 0);
      if (page.items.length === 0) throw EMPTY_PAGE;
      if (isCurrent()) update({ page, fatalError: undefined });
    } catch (failure) {
      if (!isCurrent()) return;
      if (state.page?.category === category) return host.onKeptPage(failure);
      const { WOMEN } = constants.SHOP_CATEGORY_IDS;
      if (cat_id === WOMEN) return update({ fatalError: failure });
      update({ cat_id: WOMEN });
      await loadScreen();
    }
  }

  async function loadWith(flags: Partial<HomeState>) {
    update({ ...CLEAR, ...flags });
    await loadScreen();
    update({ refreshing: false, loading: false, forcedSpinner: false });
  }

  return {
    /** Returns what ends it, after which no answer is stored. */
    start() {
      isOpen = true;
      loadScreen();
      return () => {
        isOpen = false;
      };
    },
    retryLoad: () => loadWith({}),
    refresh: () => loadWith({ refreshing: true }),
    refreshWithLoader: () => loadWith({ refreshing: true, forcedSpinner: true }),
    switchCat: (cat_id: number) => loadWith({ cat_id, loading: true }),
  };
}
