/*
 * Builds the events for a product view, a request for an availability notice and a category view.
 * The product events share describe, which lays the caller's product over the marketing record,
 * itself laid over the shopper's properties. The category view takes its depth, id and name from
 * the store's category and the rest of its path from the record of the list's first product.
 */
import { groupIdOf, mainCategoryOf } from '@/api/answers/productParts';
import type { ProductFilters } from '@/api/records/filters';
import type { FullProduct } from '@/api/records/productPage';
import { constants } from '@/config/constants';
import { getStore } from '@/store/store';
import { asArray } from '@/utils/data/conversions';
import { type Id, sameId } from '@/utils/data/ids';
import { getCommonProperties } from './exponeaHelper';
import { getMarketingProduct } from './listEvents';
import { senders } from './senders';

/** A tile's record, or that of a page which failed to load, has only some of these. */
type KnownProduct = Partial<
  Pick<
    FullProduct,
    'id' | 'towar_id' | 'product_id' | 'title' | 'stock' | 'category' | 'main_category_id' | 'main_cat_id'
  >
> & { designer?: { id?: Id } | null };

async function describe(product: KnownProduct) {
  const common = getCommonProperties();
  // Without a variant id there is nothing to look up, and the empty record lets the fallbacks
  // below decide.
  const record = product.towar_id ? await getMarketingProduct(product.towar_id) : {};
  const isForKids = sameId(mainCategoryOf(product), constants.SHOP_CATEGORY_IDS.KIDS);
  // Keys written after the spreads replace the record's even when undefined. category_id is the
  // fourth id or else the deepest: [1, 5, 9] gives 9, and [1, 5, 9, 12, 20] gives 12. Unknown
  // stock counts as not available.
  return {
    ...common,
    ...record,
    age_group: record.age_group ?? (isForKids ? 'kids' : 'adult'),
    available: Number(product.stock) > 0,
    brand_id: product.designer?.id?.toString(),
    category_id: record.categories_id?.[3] || record.categories_id?.at(-1),
    gender: record.gender ?? product.category?.[0]?.gender,
    product_id: groupIdOf(product),
    title: product.title,
    variant_id: product.towar_id,
  };
}

export async function productView(product: KnownProduct) {
  senders.view_item({ ...(await describe(product)), stock_level: product.stock });
}

export async function productAvailNotify(
  product: KnownProduct & { size?: { name?: string } },
  channel: string[],
  email?: string,
) {
  const described = await describe(product);
  // An address typed for this notice goes before the account's, and an empty one falls through to
  // it.
  senders.avail_notification({
    ...described,
    channel,
    customer: email || described.customer || '<no-email-provided>',
    size: product.size?.name || '[UNKNOWN SIZE]',
  });
}

/** Only a list of one category, and of at most one designer, is a category view. */
export async function listView(filters: ProductFilters, first: { towar_id?: Id }) {
  const [categories, designers] = [asArray(filters.categories), asArray(filters.designers)];
  if (categories.length !== 1 || designers.length > 1 || !first.towar_id) return;
  const record = await getMarketingProduct(first.towar_id);
  const category = getStore().getState().prods.categories_by_id[String(categories[0])];
  // A category the store does not know has no depth or name to report, so no event goes out.
  if (!category) return;

  const level = category.path?.length ?? 0;
  // The first product may lie deeper than the listed category, so its path is cut to level. At
  // level 2 the first two ids and category_2 are sent, but not category_3.
  senders.view_category({
    ...getCommonProperties(),
    ...(designers.length > 0 && { brand: record.brand, brand_id: designers[0] }),
    categories_id: record.categories_id?.slice(0, level),
    category_id: category.id,
    category_name: category.name,
    category_1: record.category_1,
    ...(level > 1 && { category_2: record.category_2 }),
    ...(level > 2 && { category_3: record.category_3 }),
    level,
  });
}
