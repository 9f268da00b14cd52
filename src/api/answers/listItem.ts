import type { ApiProduct, ProductListItem } from '@/api/records/product';
import { getSizedOstrelImg, sizedImages } from './images';
import {
  backgroundOf,
  designerIds,
  labelsOf,
  mainCategoryOf,
  premiereDate,
  prepareExtraProps,
  prepareIdNamesShapedObjForProd,
  variantsOf,
} from './productParts';
import { id, number, record, text, texts } from './read';

/** Throws for a source that lacks its price record or its designer. */
export function productListItem(given: unknown): ProductListItem {
  const source = record<ApiProduct & { designers?: unknown }>(given);
  const price = record(source.price);
  const designer = record(source.designer);
  const img = text(source.img);
  const photos = texts(source.photos);
  const variants = variantsOf(source);
  const item: ProductListItem = prepareExtraProps({
    id: source.product_id,
    towar_id: source.towar_id,
    main_cat_id: mainCategoryOf(source),
    img: getSizedOstrelImg(img, 'md'),
    img_medium: getSizedOstrelImg(img, 'md'),
    img_big: getSizedOstrelImg(img, 'lg'),
    photos: sizedImages(photos, 'md'),
    photos_big: sizedImages(photos, 'lg'),
    title: text(source.name),
    designer: { id: id(designer.id), name: text(designer.nazwa) },
    designer_ids: designerIds(source.designer_ids ?? source.designers),
    lowest_price: source.lowest_price,
    price_include_duties: source.price_include_duties,
    price: number(price.final_price),
    old_price: number(price.base_price),
    currency: text(price.currency_id),
    is_sale: source.is_sale,
    is_new: source.is_new,
    premiere_date: source.premiere ? premiereDate(source.premiere.premiere_date) : false,
    discount: source.is_sale
      ? { amount: number(price.price_discount), perc: number(price.discount_percent) }
      : false,
    ...variants,
    colors: variants.colors ?? [],
    labels: Array.isArray(source.labels) ? source.labels : labelsOf(source),
    promo_description: source.promo_description,
    runway_label: source.runway_label,
    gallery_bg: backgroundOf(source),
    _from_list_or_home: true,
  });
  return prepareIdNamesShapedObjForProd(item);
}
