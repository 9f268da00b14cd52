import { uniqBy } from 'es-toolkit';
import { OstrelApiTransformer } from '@/api/answers/OstrelApiTransformer';
import type { ProductFilters } from '@/api/records/filters';
import type { ApiProduct, ProductListItem } from '@/api/records/product';
import type { MergedFilters } from '@/components/product/query/getMergedFilters';
import { saleProbeOf } from './listRules';

export type ListState = {
  filters: ProductFilters;
  /** In the server's order, each product once. */
  prods: ProductListItem[];
  count?: number;
  loading: boolean;
  /** No further page is asked for. */
  finished: boolean;
  error?: string;
  /** The query's designer has products on sale in its category. */
  isSaleProducts: boolean;
  /** A reset is under way. */
  forceLoading: boolean;
};

type Page = { products: ApiProduct[]; count?: number };

export type ListSource = {
  /** Loads the designers and the categories where they are missing. Never rejects. */
  loadCatalogue(): Promise<unknown>;
  merge(filters: ProductFilters): MergedFilters;
  loadPage(params: ProductFilters): Promise<Page>;
  /** Never rejects. */
  hasProducts(params: ProductFilters): Promise<boolean>;
  flushCache(): void;
  sendListView(filters: MergedFilters, first: ProductListItem): void;
};

export const PAGE_SIZE = 30;
const MOST_QUEUED = 2;
const MOST_RELOADS = 2;
const RESET_DELAY_MS = 750;
const LOAD_ERROR = 'products.list.load_error';

const emptyList = (filters: ProductFilters): ListState => ({
  filters,
  prods: [],
  loading: true,
  finished: false,
  isSaleProducts: false,
  forceLoading: false,
});

/** The pages of one product-list query. One page loads at a time, and only the newest run may change the state. */
export class ProductPager {
  private state: ListState;
  private readonly listeners = new Set<() => void>();
  /** Changes whenever the list starts over or stops, which makes all that was asked before stale. */
  private token = 0;
  private pagesReceived = 0;
  /** How many calls of `loadMore` wait for the current page. */
  private quee = 0;
  private reloadListOnFailCount = 0;
  private eventSent = false;
  private resetTimer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly source: ListSource,
    private readonly routeFilters: ProductFilters,
    private readonly limit = PAGE_SIZE,
  ) {
    this.state = emptyList(routeFilters);
  }

  getState = () => this.state;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  start = () => {
    this.startOver();
    void this.loadProds();
    void this.loadSaleProds();
  };

  stop = () => {
    this.token += 1;
    clearTimeout(this.resetTimer);
  };

  loadMore = () => {
    const { loading, finished, error } = this.state;
    if (loading) this.quee = Math.min(this.quee + 1, MOST_QUEUED);
    else if (!finished && !error) void this.loadProds();
  };

  /** Keeps a page's worth of products ahead of the shopper. */
  onLastVisible = (index: number) => {
    if (!this.state.loading && index > this.state.prods.length - this.limit) this.loadMore();
  };

  refreshList = () => {
    this.startOver({ isSaleProducts: this.state.isSaleProducts });
    this.source.flushCache();
    void this.loadProds();
  };

  setFilters = async (filters: ProductFilters) => {
    const token = this.startOver({ filters });
    await this.loadSaleProds();
    if (token === this.token) this.refreshList();
  };

  /** Back to the query with which the list was opened. */
  resetList = () => {
    this.startOver({ filters: this.routeFilters, forceLoading: true });
    this.eventSent = false;
    this.resetTimer = setTimeout(this.start, RESET_DELAY_MS);
  };

  private set(change: Partial<ListState>) {
    this.state = { ...this.state, ...change };
    for (const listener of this.listeners) listener();
  }

  private startOver(change?: Partial<ListState>) {
    this.stop();
    this.pagesReceived = 0;
    this.quee = 0;
    this.set({ ...emptyList(this.state.filters), count: undefined, error: undefined, ...change });
    return this.token;
  }

  private async loadSaleProds() {
    const { filters } = this.state;
    await this.source.loadCatalogue();
    const probe = saleProbeOf(this.source.merge(filters));
    const isSaleProducts = probe !== undefined && (await this.source.hasProducts(probe));
    if (isSaleProducts && filters === this.state.filters) this.set({ isSaleProducts });
  }

  private async loadProds() {
    const { token, limit } = this;
    this.set({ loading: true });
    try {
      await this.source.loadCatalogue();
      if (token !== this.token) return;
      const query = this.source.merge(this.state.filters);
      const page = await this.source.loadPage({ ...query, limit, offset: this.pagesReceived * limit });
      if (token === this.token) this.receive(page, query);
    } catch (failure) {
      if (token === this.token) this.set({ loading: false, error: String(failure ?? '') || LOAD_ERROR });
    }
  }

  private receive({ products, count }: Page, query: MergedFilters) {
    if (count === undefined) throw LOAD_ERROR;
    const records = products.map((product) => OstrelApiTransformer.product(product, 'home'));
    if (records.includes(undefined) && this.reloadListOnFailCount++ < MOST_RELOADS) return this.refreshList();

    const held = this.state.prods;
    const readable = records.filter((record): record is ProductListItem => Boolean(record?.id));
    const prods = uniqBy([...held, ...readable], ({ id }) => String(id));
    if (products.length > 0 && prods.length === 0) throw LOAD_ERROR;

    this.pagesReceived += 1;
    // After a page that adds nothing, asking on could go round for ever.
    const finished =
      this.pagesReceived * this.limit >= count ||
      products.length < this.limit ||
      prods.length === held.length;
    this.set({ prods, count, finished, loading: false });

    if (!this.eventSent && prods[0]) {
      this.eventSent = true;
      this.source.sendListView(query, prods[0]);
    }
    if (this.quee > 0) {
      this.quee -= 1;
      this.loadMore();
    }
  }
}
