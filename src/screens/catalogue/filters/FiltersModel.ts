/*
 * Keeps the query, the filter table, the selection and the count behind the filters screen, and
 * tells its listeners after each change. `initFilters` loads in two passes, the lazy filters last,
 * and derives the selection from the query between them. Later choices go through `select` or
 * `updateFilterPrice`, and `updateSummary` then refreshes sizes and count. Async steps compare the
 * token they started with to the newest one, so that late answers do not overwrite newer state.
 */
import { isEqual, noop, xor } from 'es-toolkit';
import type { ProductFilters } from '@/api/records/filters';
import type {
  FilterDefinition,
  FilterKey,
  FiltersMemo,
  FilterTable,
  ListFilterKey,
  ValueLists,
} from '@/api/records/filterValues';
import { selectDefaultCategory } from '@/store/main/selectors';
import { prodsActions } from '@/store/prods/actions';
import type { RootState } from '@/store/rootReducer';
import type { AppDispatch } from '@/store/thunk';
import type { Id } from '@/utils/data/ids';
import { filterDefinitions, filterKeys, loadedValues } from './definitions';
import {
  chosenPrice,
  cleanQuery,
  mainCategoryIds,
  mostSpecific,
  orderedIds,
  queryOf,
  type Selection,
  selectionOf,
} from './selection';
import { categoryTree, convertValsToTree } from './valueTree';

export type FiltersState = {
  /**
   * The cleaned query; it also carries what the selection has no place for, such as the search
   * text.
   */
  incoming: ProductFilters;
  table: FilterTable;
  selection: Selection;
  /**
   * True once the first pass is done, while lazy values may still be on their way.
   */
  filters_ready: boolean;
  filters_error?: string;
  /**
   * Set by `clearAll`, and unset when the first pass is done or the load fails.
   */
  waiting_for?: 'clearing';
  count?: number;
};

type Store = { getState(): RootState; dispatch: AppDispatch };

/** The values, selection and result count of one filters screen. Its state is replaced, never changed. */
export class FiltersModel {
  private state: FiltersState;
  private readonly listeners = new Set<() => void>();
  /** Tokens of the newest load and the newest count: older ones may not report. */
  private newestLoad = 0;
  private newestCount = 0;

  constructor(
    private readonly store: Store,
    query: ProductFilters,
    private readonly keepMemo: (memo?: FiltersMemo) => void,
  ) {
    const table = filterDefinitions();
    const incoming = cleanQuery(query);
    // Provisional, as no values are loaded yet: `initFilters` works the selection out again.
    this.state = { incoming, table, selection: selectionOf(incoming, table, []), filters_ready: false };
  }

  /**
   * An arrow function, like `subscribe`, so that it keeps `this` when passed on as a callback.
   */
  getState = () => this.state;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  getMainCatId() {
    return mainCategoryIds(
      this.state.incoming,
      this.categories,
      selectDefaultCategory(this.store.getState()),
    );
  }

  /** The selection follows at the next load. */
  setIncoming(query: ProductFilters) {
    this.set({ incoming: cleanQuery(query) });
  }

  /** Loads what the memo, if it still fits the query, does not hold. Never rejects. */
  async initFilters(memo?: FiltersMemo) {
    // Comes before the token is noted, so that earlier loads and counts are stale from here on.
    this.abandon();
    const load = this.newestLoad;
    const isStale = () => load !== this.newestLoad;
    const fresh = filterDefinitions(this.getMainCatId()[0], this.state.incoming);
    // The price parameters serve as the memo's key: they change with the department and the flags,
    // but not with the search text.
    const fits = memo && isEqual(memo.filters.price.call_params, fresh.price.call_params);
    this.set({
      table: fits ? memo.filters : fresh,
      filters_ready: false,
      filters_error: undefined,
      count: undefined,
    });

    try {
      // Designers live in the store and not in the memo, so they are fetched only when the store
      // has none.
      if (this.store.getState().prods.designers.length === 0)
        await this.store.dispatch(prodsActions.getDesigners());
      if (isStale()) return;
      await this.loadPass(false);
      if (isStale()) return;
      // Reads the table anew, because the first pass has filled it in. The second pass leaves the
      // selection alone, so choices made meanwhile survive.
      const selection = selectionOf(this.state.incoming, this.state.table, this.getMainCatId());
      this.set({ selection, filters_ready: true, waiting_for: undefined });
      // Saved already here, so that leaving during the second pass keeps what the first has
      // loaded.
      this.saveMemoFilters();

      await this.loadPass(true);
      if (isStale()) return;
      this.saveMemoFilters();
      await this.updateSummary();
    } catch {
      if (isStale()) return;
      // Other requests of the failed load may still answer; with the tokens raised they change
      // nothing.
      this.abandon();
      this.set({ filters_ready: false, filters_error: 'app.error', waiting_for: undefined });
      // Replaces the memo saved after the first pass with none.
      this.keepMemo();
    }
  }

  reload() {
    this.keepMemo();
    return this.initFilters();
  }

  /** Leaves only the main category. */
  async clearAll() {
    // `waiting_for` is set before the first `await`, so even two calls in a row start a single
    // load.
    if (this.state.waiting_for) return;
    this.set({ waiting_for: 'clearing', incoming: { categories: this.getMainCatId() } });
    await this.reload();
  }

  /** Drops the answers that are still on their way. */
  abandon() {
    this.newestLoad++;
    this.newestCount++;
  }

  saveMemoFilters() {
    this.keepMemo({ filters: this.state.table });
  }

  /** What is counted and applied. With no category the list would fall back on the stored department. */
  prepareValuesForFilter(): ProductFilters {
    const query = queryOf(this.state.incoming, this.state.selection);
    return query.categories.length > 0 ? query : { ...query, categories: this.getMainCatId() };
  }

  /**
   * With several values allowed, the id is added or removed. A single value replaces the last one,
   * and pressing it again empties the choice only where `uncheckable` is set.
   */
  toggleSelection(key: ListFilterKey | 'sort', id: string) {
    const { single, uncheckable } = this.state.table[key];
    const current = this.state.selection[key];
    if (!single) this.select(key, xor(current, [id]));
    else this.select(key, uncheckable && current.includes(id) ? [] : [id]);
  }

  /** A chip's press. A failed count keeps the last one. */
  async removeValue(key: ListFilterKey, id: string) {
    this.select(
      key,
      this.state.selection[key].filter((other) => other !== id),
    );
    await this.updateSummary().catch(noop);
  }

  async removeSearchText() {
    const { q: _removed, ...incoming } = this.state.incoming;
    this.set({ incoming });
    await this.updateSummary().catch(noop);
  }

  updateFilterPrice(bounds: readonly number[]) {
    this.set({
      selection: { ...this.state.selection, price: chosenPrice(bounds, this.state.table.price.range) },
    });
    return this.updateSummary();
  }

  /** Takes over the choice of the value subscreen. */
  getResults = (ids: readonly Id[], key: ListFilterKey | 'price') => {
    // The price comes as two bounds in the list that holds ids for the other keys.
    if (key === 'price') return this.updateFilterPrice(ids.map(Number));
    // Clearing the categories leads back to the main category and not to an empty choice.
    this.select(key, key === 'categories' && ids.length === 0 ? this.getMainCatId() : ids);
    return this.updateSummary();
  };

  /** The categories and designers are the store's; the others are absent until they have loaded. */
  valuesOf(key: FilterKey): ValueLists | undefined {
    if (key === 'designers') return [this.store.getState().prods.designers];
    if (key !== 'categories') return this.state.table[key].vals;
    // Gives one list for each top category, an empty one where it has no subcategories.
    return this.store.getState().prods.categories.map(({ subcats = [] }) => subcats);
  }

  /**
   * For categories the given lists are ignored: the tree comes from the main category in the
   * store, or from no values when the store does not know it.
   */
  getPreparedFullTree = (key: ListFilterKey, lists: ValueLists) => {
    if (key !== 'categories') return convertValsToTree(key, lists);
    const main = this.categories[String(this.getMainCatId()[0])];
    return main ? categoryTree(main) : convertValsToTree(key, []);
  };

  loadFilterVal = async (key: ListFilterKey) => {
    const load = this.newestLoad;
    const loaded = await this.fetchValues(key);
    // After a newer load the table may belong to another department, so the caller gets the values
    // but the table does not.
    if (load === this.newestLoad) {
      this.fillIn(key, loaded);
      this.saveMemoFilters();
    }
    return loaded.vals ?? [];
  };

  /** Reloads the sizes, which depend on the other choices, and then the count. Rejects when the newest count fails. */
  async updateSummary() {
    // Raised before the first `await`, so the last call wins. If calls 4 and 5 overlap, call 4
    // finds 5 here when its sizes arrive and stops without asking for a count.
    const request = ++this.newestCount;
    const query = this.prepareValuesForFilter();
    // When the sizes fail, the old ones stay and the count is still asked for.
    const sizes = await this.fetchValues('sizes').catch(noop);
    if (request !== this.newestCount) return;
    if (sizes) this.fillIn('sizes', sizes);

    try {
      const count = await this.store.dispatch(prodsActions.getProductsCount(query, true));
      if (request === this.newestCount) this.set({ count });
    } catch (failure) {
      // The failure of an older count is swallowed, since the newer one decides what is shown.
      if (request === this.newestCount) throw failure;
    }
  }

  private get categories() {
    return this.store.getState().prods.categories_by_id;
  }

  private set(changes: Partial<FiltersState>) {
    // Replaced before the listeners run, so that they read the new state, and as a new object, so
    // that a comparison by reference sees the change.
    this.state = { ...this.state, ...changes };
    for (const listener of this.listeners) listener();
  }

  private select(key: ListFilterKey | 'sort', given: readonly Id[]) {
    const ids = orderedIds(given);
    // A category chosen together with its parent drops the parent: [277, 2770] becomes ["2770"].
    const kept = key === 'categories' ? mostSpecific(ids, this.state.incoming, this.categories) : ids;
    this.set({ selection: { ...this.state.selection, [key]: kept } });
  }

  private fillIn(key: FilterKey, loaded: FilterDefinition) {
    // The table is read when the answer arrives. One noted before the request would undo what
    // parallel loads have filled in since.
    const { table } = this.state;
    this.set({ table: { ...table, [key]: { ...table[key], ...loaded } } });
  }

  private async fetchValues(key: FilterKey) {
    // Sizes are asked for with the current choice, the others with the parameters from their
    // definition.
    const params =
      key === 'sizes' ? { filters: this.prepareValuesForFilter() } : this.state.table[key].call_params;
    return loadedValues(key, await this.store.dispatch(prodsActions.getFilterValues(key, params, true)));
  }

  private async loadPass(isLazy: boolean) {
    const { newestLoad: load, state } = this;
    // Filters that already have values or a range are passed over, which is how a fitting memo
    // spares requests.
    const missing = filterKeys(state.table).filter((key) => {
      const { call_params, lazy = false, vals, range } = state.table[key];
      return call_params && lazy === isLazy && !vals && !range;
    });
    // The requests run side by side, and the first rejection fails the pass without stopping the
    // others.
    await Promise.all(
      missing.map(async (key) => {
        const loaded = await this.fetchValues(key);
        if (load === this.newestLoad) this.fillIn(key, loaded);
      }),
    );
  }
}
