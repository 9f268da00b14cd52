import type { Call } from '@sandbox/core/call';
import { badRequest } from '@sandbox/core/errors';
import { memoize } from 'es-toolkit';
import { allProducts } from './catalogue';
import { allCategories, slugOf } from './categories';
import type { Product } from './product';
import { hash } from './random';
import { isOffered, variantsInStock } from './stock';

type Order = (a: Product, b: Product) => number;

export const SORT_ORDERS = {
  our_picks: () => 0,
  new: (a, b) => Number(b.model.isNew ?? 0) - Number(a.model.isNew ?? 0) || a.number - b.number,
  price_asc: (a, b) => a.price - b.price,
  price_desc: (a, b) => b.price - a.price,
} satisfies Record<string, Order>;

/** A server-defined collection holds about one product in this many. */
const COLLECTION_SHARE = 23;

const wordsOf = (words: string) => slugOf(words).split('-').filter(Boolean);

/** A typed word without its ending: "czerwona sukienka" is to find "Czerwony" and "Sukienki", and "boots" a boot. */
export const stemOf = (typed: string) => (typed.length > 4 ? typed.slice(0, -1) : typed);

/** Of a product's own category and all above it. */
const categorySlugs = ({ category: { path } }: Product) =>
  allCategories().flatMap(({ id, slugs }) => (path.includes(id) ? slugs : []));

const searchWords = memoize((product: Product) => {
  const { title, designer, colour } = product;
  const names = [title, colour.name].flatMap(Object.values);
  return wordsOf([designer.name, ...names, ...categorySlugs(product)].join(' '));
});

/** Each list filter, with the values by which a product passes it. */
const listFilters = ({
  device,
}: Call): Record<string, (product: Product) => (string | number | undefined)[]> => ({
  id: (product) => product.variants.map((variant) => variant.id),
  tgId: (product) => [product.id],
  ean: (product) => product.variants.map((variant) => variant.ean),
  category: (product) => product.category.path,
  categorySlug: categorySlugs,
  designer: (product) => [product.designer.id],
  designerSlug: (product) => [product.designer.slug],
  color: (product) => [product.colour.id],
  size: (product) => variantsInStock(device, product).map((variant) => variant.size),
  season: (product) => [product.season.id],
  discount: (product) => [product.model.discount],
});

/** The products that a list query asks for, leaving out the filters named in `ignoring`. */
export function searchProducts(call: Call, ignoring: string[] = []): Product[] {
  const { input, price } = call;
  const tests: ((product: Product) => boolean | undefined)[] = [(product) => isOffered(call, product)];

  // The app adds the shopper's department to every query, also to one that names its products.
  const namesProducts = ['id', 'tgId', 'ean'].some((name) => input.has(name));
  const ignored = namesProducts ? [...ignoring, 'category'] : ignoring;
  for (const [name, valuesOf] of Object.entries(listFilters(call))) {
    const wanted = ignored.includes(name) ? [] : input.texts(name);
    if (wanted.length > 0)
      tests.push((product) => valuesOf(product).some((value) => wanted.includes(String(value))));
  }
  if (!namesProducts) tests.push((product) => product.isPreOwned === input.flag('is_psr'));

  // The filter endpoints get these two flags under the app's own names.
  if (input.flag('isNew') || input.flag('is_new')) tests.push((product) => product.model.isNew);
  if (input.flag('isSale') || input.flag('is_sale')) tests.push((product) => Boolean(product.model.discount));

  const [from, to] = [input.number('priceFrom', 0), input.number('priceTo', Infinity)];
  tests.push((product) => price(product.price) >= from && price(product.price) <= to);

  for (const typed of wordsOf(input.text('string', '') || input.text('stringI18n', ''))) {
    tests.push((product) => searchWords(product).some((word) => word.startsWith(stemOf(typed))));
  }
  for (const collection of ['custom_url', 'custom_url_slug', 'custom_url_filter'].flatMap((name) =>
    input.texts(name),
  )) {
    tests.push((product) => hash(`${collection}${product.number}`) % COLLECTION_SHARE === 0);
  }
  return allProducts().filter((product) => tests.every((test) => test(product)));
}

/** Without a sort order, products asked for by id keep the order of their ids. */
export function sortProducts({ input }: Call, products: Product[]): Product[] {
  const ids = input.texts('tgId');
  const asked: Order = (a, b) => ids.indexOf(String(a.id)) - ids.indexOf(String(b.id));
  const key = input.text('sort', '');
  const order = key ? Object.entries(SORT_ORDERS).find(([known]) => known === key)?.[1] : asked;
  return [...products].sort(order ?? badRequest(`Unknown sort order "${key}"`));
}
