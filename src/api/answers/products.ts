import type { CartProduct } from '@/api/records/cart';
import type { HomeBlock } from '@/api/records/page';
import type { ApiProduct, FullProduct, ProductGroup } from '@/api/records/product';
import type { WireCartProduct } from '@/api/wire/cart';
import type { WireFullProduct, WireProduct, WireProductBase, WireProductGroup } from '@/api/wire/product';
import { sizedImages } from './images';
import {
  backgroundOf,
  designerIds,
  designerOf,
  discountBetween,
  labelsOf,
  mainCategoryOf,
  prepareExtraProps,
  variantsOf,
} from './productParts';
import { fields, id, listOrEmpty, number, record, records, text, texts } from './read';

function priceOf(product: WireProduct): ApiProduct['price'] {
  const base_price = number(product.old_price);
  const final_price = number(product.price);
  const { amount, perc } = product.is_sale
    ? discountBetween(base_price, final_price)
    : { amount: 0, perc: 0 };
  return {
    currency_id: text(product.currency),
    base_price,
    final_price,
    price_discount: number(product.diccount),
    discount_percent: perc,
    discount_amount: amount,
  };
}

function apiProduct(product: WireProduct): ApiProduct {
  const designer = designerOf(product.designer);
  return prepareExtraProps({
    id: id(product.towar_grupowanie_id),
    product_id: id(product.towar_grupowanie_id),
    towar_id: id(product.id),
    main_cat_id: mainCategoryOf(product),
    name: text(product.title),
    designer: { ...designer, nazwa: designer.name },
    designer_ids: designerIds(product.designers),
    lowest_price: product.lowest_price,
    price_include_duties: product.price_include_duties,
    price: priceOf(product),
    is_new: product.is_new,
    is_sale: product.is_sale,
    stock: number(product.stock),
    img: text(fields(product.photo).md),
    photos: sizedImages(texts(product.photos), 'md'),
    ...variantsOf(product),
    premiere: product.premiere_date ? { premiere_date: text(product.premiere_date) } : null,
    labels: labelsOf(product),
    promo_description: product.promo_description,
    runway_label: product.runway_label,
    sku: product.sku,
    slug: product.slug,
    gallery_bg: backgroundOf(product),
  });
}

export const apiProducts = (products: unknown) => records<WireProduct>(products).map(apiProduct);

export const productGroups = (groups: unknown): ProductGroup[] =>
  records<WireProductGroup>(groups).map((group) => ({ ...group, products: apiProducts(group.products) }));

/** The fields that every screen draws without checking them first. */
const essentialsOf = (product: WireProductBase) => ({
  title: text(product.title),
  designer: designerOf(product.designer),
  main_cat_id: mainCategoryOf(product),
  price: number(product.price),
  old_price: number(product.old_price),
  currency: text(product.currency),
  gallery_bg: backgroundOf(product),
  ...variantsOf(product),
});

export function fullProduct(given: unknown, similarInAnswer?: unknown): FullProduct {
  const product = record<WireFullProduct>(given);
  const { price_discount, discount_percent } = priceOf(product);
  const similar_products = productGroups(product.similar_products || similarInAnswer || []);
  return prepareExtraProps({
    ...product,
    ...essentialsOf(product),
    towar_id: id(product.id),
    product_id: id(product.towar_grupowanie_id),
    avail_in_stores: product.available_in_stores,
    desc: text(product.description),
    desc_md: text(product.description_md) || text(product.description).trimStart(),
    labels: labelsOf(product),
    discount: product.is_sale ? { amount: price_discount, perc: discount_percent } : (false as const),
    images: sizedImages(texts(product.photos), 'lg'),
    similar_products,
    unavailable: 'unavailable' in product ? Boolean(product.unavailable) : similar_products.length > 0,
    extras: records<HomeBlock>(listOrEmpty(product.extras)),
  });
}

export const cartProducts = (products: unknown): CartProduct[] =>
  records<WireCartProduct>(products).map((product) =>
    prepareExtraProps({ ...product, ...essentialsOf(product), stock: number(product.stock) }),
  );
