import { range } from 'es-toolkit';
import type { FakeProduct } from '@/api/records/product';
import type { IdName } from '@/api/wire/common';
import { constants } from '@/config/constants';
import { randomSentence } from '@/utils/filler';
import { sameId } from '@/utils/ids';
import { token } from '@/utils/tokens';
import { getSizedOstrelImg, sizedImages } from './images';
import { backgroundOf, discountBetween, mainCategoryOf, premiereDate } from './productParts';
import { fields, id, number, record, records, text } from './read';

type MockProduct = Partial<
  Pick<FakeProduct, 'main_cat_id' | 'is_sale' | 'category_id' | 'extras' | 'gallery_bg'>
> &
  Record<string, unknown>;

const paragraph = () => randomSentence(15, 25);

const lines = (count: number, minWords: number, maxWords: number) =>
  range(count)
    .map(() => randomSentence(minWords, maxWords))
    .join('\n');

/** A product of the mock data as an app record. Throws for one without sizes or colours. */
export function fakeProduct(given: unknown): FakeProduct {
  const mock = record<MockProduct>(given);
  const towar_id = id(mock.towar_id);
  const sizeEntries = Object.entries(record(mock.sizes));
  const sizes = sizeEntries.map(([name, size]) => ({ id: id(fields(size).towar_id), name }));
  const colors = Object.entries(record(mock.colors)).map(([colorId, name]) => ({
    id: colorId,
    name: text(name),
  }));
  const chosen = (variants: IdName[]) =>
    variants.find((variant) => sameId(variant.id, towar_id)) ?? variants[0];
  const images = records(mock.images).map((image) => text(image.src));
  const [img = ''] = images;
  const price = number(mock.price);
  const old_price = number(mock.price_gross);
  return {
    id: id(mock.product_id),
    towar_id,
    main_cat_id: mainCategoryOf(mock),
    img: getSizedOstrelImg(img, 'md'),
    img_medium: getSizedOstrelImg(img, 'md'),
    img_big: getSizedOstrelImg(img, 'lg'),
    images: sizedImages(images, 'lg'),
    title: text(mock.naglowek),
    designer: { id: id(mock.projektant_id), name: text(mock.projektant) },
    price,
    old_price,
    currency: text(mock.currency_id),
    is_sale: mock.is_sale,
    premiere_date: mock.is_premiere ? premiereDate(mock.label_red) : false,
    discount: mock.is_sale ? discountBetween(old_price, price) : false,
    sizes,
    size: chosen(sizes),
    colors,
    color: chosen(colors),
    stock: number(fields(fields(mock.sizes)[chosen(sizes)?.name ?? '']).stock),
    desc: paragraph(),
    avail_in_stores: paragraph(),
    returns: paragraph(),
    composition: lines(3, 3, 3),
    size_and_fit: lines(5, 3, 5),
    symbol: [mock.id, towar_id, token(mock.id, 6).toUpperCase()].join('-'),
    category_id: mock.category_id || constants.SHOP_CATEGORY_IDS.MEN,
    extras: mock.extras,
    gallery_bg: backgroundOf(mock),
  };
}
