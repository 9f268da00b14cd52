/*
 * Converts wire products into the records used in lists and on the product page. A list product is
 * built field by field in apiProduct, whereas productPageRecord keeps the whole wire product and
 * adds or replaces fields. Similar products on the page go through productGroups and so become
 * list records again. Both paths take their prices from priceOf and finish in prepareExtraProps,
 * which adds the flags.
 */
import type { HomeBlock } from '@/api/records/page';
import type { ApiProduct, ProductGroup } from '@/api/records/product';
import type { FullProduct } from '@/api/records/productPage';
import type { WireFullProduct, WireProduct, WireProductGroup } from '@/api/wire/product';
import { sizedImages } from './images';
import { backgroundOf, discountBetween, labelsOf, mainCategoryOf, prepareExtraProps } from './productParts';

/**
 * The percent and amount are computed from the two prices, and just for a product on sale;
 * price_discount is the server's own figure and passes through in either case.
 */
function priceOf({ price, old_price, currency, diccount = 0, is_sale }: WireProduct): ApiProduct['price'] {
  const { amount, perc } = is_sale ? discountBetween(old_price, price) : { amount: 0, perc: 0 };
  return {
    currency_id: currency,
    base_price: old_price,
    final_price: price,
    price_discount: diccount,
    discount_percent: perc,
    discount_amount: amount,
  };
}

/**
 * In a list record id and product_id both hold the group, and the variant moves to towar_id: wire
 * product 12 of group 1 becomes id 1 with towar_id 12. On the product page id remains the variant.
 */
const apiProduct = (product: WireProduct): ApiProduct =>
  prepareExtraProps({
    id: product.towar_grupowanie_id,
    product_id: product.towar_grupowanie_id,
    towar_id: product.id,
    main_cat_id: mainCategoryOf(product),
    name: product.title,
    designer: { ...product.designer, nazwa: product.designer?.name },
    designer_ids: product.designers ?? [],
    lowest_price: product.lowest_price,
    price_include_duties: product.price_include_duties,
    price: priceOf(product),
    is_new: product.is_new,
    is_sale: product.is_sale,
    stock: product.stock,
    img: product.photo?.md ?? '',
    photos: sizedImages(product.photos, 'md'),
    size: product.size,
    sizes: product.sizes,
    color: product.color,
    colors: product.colors,
    premiere: product.premiere_date ? { premiere_date: product.premiere_date } : null,
    labels: labelsOf(product),
    promo_description: product.promo_description,
    runway_label: product.runway_label,
    sku: product.sku,
    slug: product.slug,
    gallery_bg: backgroundOf(product),
  });

export const apiProducts = (products: WireProduct[] = []) => products.map(apiProduct);

/**
 * A group without products gets an empty list, so its products can be mapped without a check.
 */
export const productGroups = (groups: WireProductGroup[] = []): ProductGroup[] =>
  groups.map((group) => ({ ...group, products: apiProducts(group.products) }));

export function productPageRecord(
  product: WireFullProduct,
  similarInAnswer?: WireProductGroup[],
): FullProduct {
  const { price_discount, discount_percent } = priceOf(product);
  // The product's own groups come before those sent beside it. An empty list of its own still
  // counts, since ?? passes over just null and undefined.
  const similar_products = productGroups(product.similar_products ?? similarInAnswer);
  // An unavailable field sent by the server decides, even when it is false. Without that field,
  // having similar products marks the product as unavailable. The discount pairs the server's
  // amount with the computed percent, and is false when there is no sale.
  return prepareExtraProps({
    ...product,
    towar_id: product.id,
    product_id: product.towar_grupowanie_id,
    main_cat_id: mainCategoryOf(product),
    avail_in_stores: product.available_in_stores,
    desc: product.description,
    desc_md: product.description_md || product.description?.trimStart(),
    labels: labelsOf(product),
    discount: product.is_sale ? { amount: price_discount, perc: discount_percent } : (false as const),
    images: sizedImages(product.photos, 'lg'),
    gallery_bg: backgroundOf(product),
    similar_products,
    unavailable: 'unavailable' in product ? Boolean(product.unavailable) : similar_products.length > 0,
    extras: product.extras as HomeBlock[] | undefined,
  });
}
