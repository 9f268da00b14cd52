/*
 * Turns a mock product into the record that a product page shows. The input is first checked
 * against a shape, then its size and colour records become lists, from which the current variant
 * is chosen. Pictures, category, discount and premiere date come from helpers shared with real
 * products. The descriptive texts are random filler, so two calls with the same product give
 * different texts.
 */
import { range } from 'es-toolkit';
import type { HomeBlock } from '@/api/records/page';
import type { FakeProduct } from '@/api/records/productPage';
import type { IdName } from '@/api/wire/common';
import { anyRecord, flag, id, listOf, needed, number, or, recordOf, shape, text } from '@/api/wire/readers';
import { constants } from '@/config/constants';
import { sameId } from '@/utils/data/ids';
import { token } from '@/utils/secrets/tokens';
import { randomSentence } from '@/utils/text/filler';
import { getSizedOstrelImg, sizedImages } from './images';
import { backgroundOf, discountBetween, mainCategoryOf, premiereDate } from './productParts';

/**
 * A product that lacks a field marked `needed` is rejected as a whole, while the other fields may
 * be missing. Sizes are keyed by their name, and colours by their id.
 */
const mockProduct = shape({
  id,
  product_id: needed(id),
  towar_id: needed(id),
  main_category_id: number,
  main_cat_id: number,
  category_id: id,
  images: listOf(shape({ src: needed(text) })),
  naglowek: text,
  projektant_id: or('', id),
  projektant: or('', text),
  price: number,
  price_gross: number,
  currency_id: text,
  is_sale: flag,
  is_premiere: flag,
  label_red: text,
  sizes: needed(recordOf(shape({ towar_id: needed(id), stock: or(0, number) }))),
  colors: needed(recordOf(text)),
  extras: listOf(anyRecord),
  gallery_bg: text,
});

const paragraph = () => randomSentence(15, 25);

/**
 * Gives `count` random sentences on separate lines, each within the given range of words.
 */
const lines = (count: number, minWords: number, maxWords: number) =>
  range(count)
    .map(() => randomSentence(minWords, maxWords))
    .join('\n');

/** A product of the mock data as an app record. Throws for one without sizes or colours. */
export function fakeProduct(given: unknown): FakeProduct {
  const mock = mockProduct(given);
  if (!mock) throw new TypeError('The mock product is incomplete');
  // `price_gross` serves as the price before the sale; the discount is worked out between it and
  // `price`, and only for a product on sale.
  const { towar_id, price, price_gross: old_price } = mock;
  // The id of a size is the `towar_id` of its variant, which is what lets the product's own
  // `towar_id` pick the current size.
  const sizes = Object.entries(mock.sizes).map(([name, size]) => ({ id: size.towar_id, name }));
  const colors = Object.entries(mock.colors).map(([colorId, name]) => ({ id: colorId, name }));
  // Picks the variant with the product's `towar_id`, or else the first; an empty list gives
  // undefined. With sizes { S: { towar_id: 11 }, M: { towar_id: 12, stock: 3 } } and `towar_id`
  // 12, the size is M, and its name then finds the stock of 3.
  const chosen = (variants: IdName[]) =>
    variants.find((variant) => sameId(variant.id, towar_id)) ?? variants[0];
  const images = mock.images?.map((image) => image.src) ?? [];
  // Without pictures the main image is an empty string, so the image fields stay strings.
  const [img = ''] = images;
  return {
    id: mock.product_id,
    towar_id,
    main_cat_id: mainCategoryOf(mock),
    img: getSizedOstrelImg(img, 'md'),
    img_medium: getSizedOstrelImg(img, 'md'),
    img_big: getSizedOstrelImg(img, 'lg'),
    images: sizedImages(images, 'lg'),
    title: mock.naglowek,
    designer: { id: mock.projektant_id, name: mock.projektant },
    price,
    old_price,
    currency: mock.currency_id,
    is_sale: mock.is_sale,
    premiere_date: mock.is_premiere ? premiereDate(mock.label_red) : false,
    discount: mock.is_sale ? discountBetween(old_price, price) : false,
    sizes,
    size: chosen(sizes),
    colors,
    color: chosen(colors),
    stock: mock.sizes[chosen(sizes)?.name ?? '']?.stock ?? 0,
    desc: paragraph(),
    avail_in_stores: paragraph(),
    returns: paragraph(),
    composition: lines(3, 3, 3),
    size_and_fit: lines(5, 3, 5),
    symbol: [mock.id, towar_id, token(mock.id, 6).toUpperCase()].join('-'),
    category_id: mock.category_id || constants.SHOP_CATEGORY_IDS.MEN,
    extras: mock.extras as HomeBlock[] | undefined,
    gallery_bg: backgroundOf(mock),
  };
}
