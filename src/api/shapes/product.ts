/*
 * Reads products in two depths: a short form for lists and a full form for the product page, both
 * built by spreading the same field tables. Sizes, colours, labels and designers have readers of
 * their own that feed these tables. A product needs an id; prices and names have fallbacks, so an
 * incomplete product can still be listed.
 */
import type { ProductEndpoints } from '@/api/endpoints/product';
import type { IdName } from '@/api/wire/common';
import type {
  WireColor,
  WireFullProduct,
  WireLabel,
  WireProduct,
  WireProductBase,
  WireProductDesigner,
  WireProductGroup,
  WireSize,
} from '@/api/wire/product';
import {
  type AnswerShapes,
  idNameFields,
  ids,
  neededId,
  numericOrNull,
  numericOrZero,
  textOrEmpty,
  textOrNull,
  texts,
} from './common';
import {
  anyRecord,
  either,
  type Fields,
  flag,
  id,
  listOf,
  listOrEmpty,
  listOrRecordOf,
  needed,
  nullable,
  number,
  numeric,
  oneOf,
  or,
  plain,
  recordOf,
  shape,
  text,
  textOrFlag,
} from './readers';

const slugged = shape<IdName & { slug?: string }>({ ...idNameFields, slug: text });
/**
 * Unlike a size or a colour, a designer may lack an id: a record without one gets ''. The fallback
 * in `productBaseFields` serves when there is no readable record at all.
 */
const designer = shape<WireProductDesigner>({ id: or('', id), name: textOrEmpty, slug: text });
const size = shape<WireSize>({ ...idNameFields, stock: numeric });
const color = shape<WireColor>({
  ...idNameFields,
  color: text,
  color_name: text,
  product_id: id,
  thumbnail: text,
});
/**
 * A record needs `text` to count as a label, which is how `promo_description` tells one label from
 * a record of several.
 */
const label = either(
  text,
  shape<Exclude<WireLabel, string>>({ text: needed(text), color: text, hexColor: text }),
);

/**
 * In `promo_description` the single label must be tried first. {text: "New", color: "red"} is one
 * label; read as a record of labels, it would become two. {a: "Sale", b: {text: "New"}} has no
 * `text` of its own and so falls through to the record.
 */
export const productBaseFields: Fields<WireProductBase> = {
  title: textOrEmpty,
  designer: or({ id: '', name: '' }, designer),
  main_category_id: number,
  main_cat_id: number,
  price: numericOrZero,
  old_price: numeric,
  currency: textOrEmpty,
  lowest_price: numericOrNull,
  price_include_duties: flag,
  is_new: flag,
  is_sale: flag,
  final_sale: flag,
  stock: numeric,
  size,
  sizes: listOf(size),
  color,
  colors: listOf(color),
  premiere_date: nullable(either(text, oneOf(false))),
  promo_description: nullable(either(label, recordOf(label))),
  runway_label: textOrNull,
  sku: text,
  slug: text,
  gallery_bg: text,
  only_store_availability: flag,
  adidas_soldout: textOrFlag,
  is_psr: flag,
  is_pre_owned: flag,
  label: textOrNull,
};

const productFields: Fields<WireProduct> = {
  ...productBaseFields,
  id: neededId,
  towar_grupowanie_id: or('', id),
  designers: ids,
  diccount: numeric,
  photo: shape<{ md?: string }>({ md: text }),
  photos: texts,
};

export const product = shape<WireProduct>(productFields);

/**
 * A group whose products can't be read stays, with an empty list.
 */
const groups = listOf(shape<WireProductGroup>({ title: text, products: listOrEmpty(product) }));

/**
 * Keeps the rule of `productFields` that the id is needed, so without it the answer has no
 * `product`, whatever else came.
 */
const fullProduct = shape<WireFullProduct>({
  ...productFields,
  description: text,
  description_md: text,
  composition: text,
  composition_md: text,
  size_and_fit: text,
  size_and_fit_md: text,
  pre_owned_condition: text,
  pre_owned_condition_md: text,
  returns: text,
  returns_md: text,
  symbol: text,
  size_name: text,
  category: listOf(slugged),
  available_in_stores: textOrFlag,
  promo_code: nullable(shape<{ text?: string; code?: string }>({ text, code: text })),
  has_shop_the_look: flag,
  button_title: text,
  unavailable: flag,
  similar_products: groups,
  extras: listOf(anyRecord),
});

/**
 * A row of `table` is a list or a record, and a cell is a single value or a list: [36, [37, 38]]
 * passes unchanged, with its numbers still numbers. An unreadable `shopStock` becomes null, but an
 * absent one stays absent.
 */
export const productShapes: AnswerShapes<ProductEndpoints> = {
  'product:get:id': { product: fullProduct, similar_products: groups },
  'productColorVariants:get:id': { color, colors: listOf(color) },
  'similarProducts:get:id': { similar_products: groups },
  'productShopStock:get:id': { shopStock: nullable(either(text, texts)) },
  'shopTheLook:get': { stl: groups },
  'sizeTable:get': {
    title: text,
    table: recordOf(listOrRecordOf(either(plain, listOf(plain)))),
    order: listOf(plain),
  },
};
