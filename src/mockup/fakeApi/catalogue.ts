/*
 * Answers the catalogue calls from the mock tables: products, one product's details, designers,
 * categories, sort orders and the home page. Products and sort orders come in two forms, and a
 * _config key in the parameters selects the one the server uses. Details and home page both draw
 * on the shared LegacyHomepageMock, so each call shifts the pictures that the next one gets.
 */
import { _, translateDynamic } from '@/i18n/translate';
import { fakeDesigners } from '@/mockup/fakeDesigners';
import { LegacyHomepageMock } from '@/mockup/LegacyHomepageMock';
import { mockCategories } from '@/mockup/mockCategories';
import { mockProducts } from '@/mockup/mockProducts';
import type { AnyRecord } from '@/utils/data/typeTests';
import { DEBUG } from '@/utils/log/debug';
import { type FakeMethods, idOf } from './method';

const SORT_KEYS = ['new', 'recommended', 'price_asc', 'price_desc'];

/**
 * towar_id is looked up first when both ids are given. A lookup that throws becomes an error
 * answer, with the real message only in debug mode.
 */
function productDetails({ towar_id, id }: AnyRecord) {
  try {
    const product = towar_id
      ? mockProducts.getProductByTowarId(idOf(towar_id), 'show-fake')
      : mockProducts.getProduct(idOf(id), 'show-fake');
    const extras = [
      LegacyHomepageMock().genItem({
        lay: 'horizontal',
        img: 1,
        prods: 4,
        title: _('test.shop_the_look'),
        width: 200,
        height: 400,
      }),
      LegacyHomepageMock().genItem({
        prods: 6,
        title: _('test.recommended_for_you'),
        more: _('actions.see_more'),
      }),
    ];
    return { product: { ...product, extras } };
  } catch (error) {
    return { error: DEBUG ? String(error) : 'api.error.unknown_error' };
  }
}

/**
 * Builds a whole demonstration page for one picture and so moves the shared cursors on. Its first
 * block has four pictures, of which the first is taken.
 */
function demoBanner() {
  const [first] = LegacyHomepageMock().get();
  if (!first) throw new RangeError('The demonstration page is empty');
  return first.img?.[0];
}

/** An answer that stands in for one endpoint is read like the server's, so it names things as the server does. */
const standsInForEndpoint = (params: AnyRecord) => '_config' in params;

function products(params: AnyRecord) {
  const page = mockProducts.get(params);
  if (!standsInForEndpoint(params)) return page;
  // In the server's form id is the article's and the product's own id moves to
  // towar_grupowanie_id. A product without a discount reports 0.
  return {
    ...page,
    products: page.products.map((product) => ({
      ...product,
      id: product.towar_id,
      towar_grupowanie_id: product.id,
      diccount: product.discount ? product.discount.amount : 0,
      photo: { md: product.img },
      photos: product.images,
    })),
  };
}

/**
 * The app's form is a list that keeps the order of SORT_KEYS; the server's is an object from key
 * to name, with no default.
 */
function sortOrders(params: AnyRecord) {
  const sort = SORT_KEYS.map((key) => ({ key, name: translateDynamic(`filters.sort.${key}`) }));
  if (!standsInForEndpoint(params)) return { sort };
  return { sort: Object.fromEntries(sort.map(({ key, name }) => [key, name])), default_val: null };
}

/**
 * Calls make once for each department instead of sharing one result, so the three get different
 * draws from the cycling banners.
 */
const perDepartment = <T>(make: () => T) => ({ men: make(), women: make(), kids: make() });

export const catalogueMethods: FakeMethods = {
  products: { ms: 1, run: products },
  products_results_info: {
    run: () => ({ count: 356, price_min: 15, price_max: 25_000, currency_id: false }),
  },
  product_details: { ms: 2500, run: productDetails },
  designers: { run: () => ({ designers: fakeDesigners.get() }) },
  categories: { run: () => ({ categories: mockCategories.cats() }) },
  sort_orders: { run: sortOrders },
  homepage: {
    ms: 500,
    // Builds the demonstration page six times, three for the departments and three for their
    // banners.
    run: () => ({
      homepage: { ...perDepartment(() => LegacyHomepageMock().get()), banners: perDepartment(demoBanner) },
    }),
  },
};
