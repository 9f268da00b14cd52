/*
 * Flattens an API product into the item that lists and the home page draw. Nested price and
 * designer records become plain fields, and picture addresses are rewritten to the sizes needed.
 * The finished item then goes through two helpers shared with other product records.
 */
import type { ApiProduct, ProductListItem } from '@/api/records/product';
import { getSizedOstrelImg, sizedImages } from './images';
import {
  backgroundOf,
  labelsOf,
  mainCategoryOf,
  premiereDate,
  prepareExtraProps,
  prepareIdNamesShapedObjForProd,
} from './productParts';

/** The blocks of a product page bring their products ready-made; one without a price record or a designer throws. */
export function productListItem(source: ApiProduct & { designers?: unknown[] }): ProductListItem {
  // Missing photos become an empty list, but price and designer have no default, because an item
  // cannot be drawn without them.
  const { price, designer, img, photos = [] } = source;
  // Several fields have a fallback: designer ids come from `designers` when `designer_ids` is
  // missing, and labels are derived from the source when it brings none. Premiere date and
  // discount are false, not undefined, when they do not apply.
  const item: ProductListItem = prepareExtraProps({
    id: source.product_id,
    towar_id: source.towar_id,
    main_cat_id: mainCategoryOf(source),
    img: getSizedOstrelImg(img, 'md'),
    img_medium: getSizedOstrelImg(img, 'md'),
    img_big: getSizedOstrelImg(img, 'lg'),
    photos: sizedImages(photos, 'md'),
    photos_big: sizedImages(photos, 'lg'),
    title: source.name,
    designer: { id: designer.id, name: designer.nazwa },
    designer_ids: (source.designer_ids ?? source.designers ?? []).map(Number),
    lowest_price: source.lowest_price,
    price_include_duties: source.price_include_duties,
    price: price.final_price,
    old_price: price.base_price,
    currency: price.currency_id,
    is_sale: source.is_sale,
    is_new: source.is_new,
    premiere_date: source.premiere ? premiereDate(source.premiere.premiere_date) : false,
    discount: source.is_sale ? { amount: price.price_discount, perc: price.discount_percent } : false,
    size: source.size,
    sizes: source.sizes,
    color: source.color,
    colors: source.colors ?? [],
    labels: source.labels ?? labelsOf(source),
    promo_description: source.promo_description,
    runway_label: source.runway_label,
    gallery_bg: backgroundOf(source),
    _from_list_or_home: true,
  });
  return prepareIdNamesShapedObjForProd(item);
}
