import { textOf } from '@/utils/data/conversions';
import { isRecord } from '@/utils/data/typeTests';
import {
  anyRecord,
  date,
  either,
  entriesOf,
  type Fields,
  flag,
  id,
  keyedOf,
  listOf,
  listOrRecordOf,
  needed,
  number,
  numeric,
  oneOrMany,
  or,
  type Read,
  recordOf,
  type Shape,
  shape,
  text,
  texts,
  unlessEmpty,
  unread,
} from './readers';

/** A size or colour stays without its variant id or its name, which are then empty. */
const variantFields = { id: or('', id), name: or('', text) };

/** Its id may come as `towar_id`. */
function variant<Of extends Fields>(fields: Of) {
  const read = shape({ ...variantFields, ...fields });
  return unlessEmpty((value) =>
    isRecord(value) ? read({ ...value, id: value.id || value.towar_id }) : undefined,
  );
}

const size = variant({ stock: number });
export type WireSize = Read<typeof size>;

/** `color` is the colour value. */
export const swatchFields = { color: text, color_name: text, thumbnail: text };

export const color = variant({ ...swatchFields, product_id: id });
export type WireColor = Read<typeof color>;

const slugged = { id, name: text, slug: text };
export type WireProductDesigner = Shape<typeof slugged>;

/** Drawn in the palette colour that `color` names, or in `hexColor`. */
const colouredLabel = shape({ text: needed(text), color: text, hexColor: text });
const label = either(text, colouredLabel);
export type WireLabel = Read<typeof label>;

function promotion(value: unknown) {
  const single = colouredLabel(value);
  return single ? [single] : either(text, listOrRecordOf(label))(value);
}

/** A flag whose text, when it has one, is shown. */
const flagOrText = (value: unknown) => (number(value) === undefined && textOf(value)) || flag(value);

/** What the product shapes of lists, the product page, the cart and the favourites share. */
export const productFields = {
  /** The group id. Pre-owned groups begin with "SH". */
  towar_grupowanie_id: id,
  title: text,
  designer: shape(slugged),
  main_category_id: number,
  main_cat_id: number,
  price: number,
  old_price: number,
  currency: text,
  lowest_price: numeric,
  price_include_duties: flag,
  is_new: flag,
  is_sale: flag,
  final_sale: flag,
  stock: number,
  size,
  sizes: entriesOf(size),
  color,
  colors: entriesOf(color),
  premiere_date: date,
  promo_description: promotion,
  runway_label: text,
  sku: text,
  slug: text,
  gallery_bg: text,
  only_store_availability: flag,
  /** A text is the title of the disabled cart button. */
  adidas_soldout: flagOrText,
  is_psr: flag,
  is_pre_owned: flag,
};
export type WireProductBase = Shape<typeof productFields>;

const listedFields = {
  ...productFields,
  /** The variant id. Pre-owned variants begin with "Sh.". */
  id,
  designers: listOf(number),
  /** The amount taken off, in the server's spelling. */
  diccount: number,
  photo: shape({ md: text }),
  /** Addresses with a size segment, such as "/md/". */
  photos: texts,
};

export const product = shape(listedFields);
export type WireProduct = Read<typeof product>;

export const productGroup = shape({ title: text, products: listOf(product) });
export type WireProductGroup = Read<typeof productGroup>;

export const fullProduct = shape({
  ...listedFields,
  id: needed(id),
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
  /** The category path; the last entry is the deepest. */
  category: oneOrMany(shape({ ...slugged, gender: unread })),
  available_in_stores: flagOrText,
  promo_code: shape({ text, code: text }),
  has_shop_the_look: flag,
  button_title: text,
  unavailable: flag,
  similar_products: listOf(productGroup),
  /** Home blocks, sent ready to draw. */
  extras: listOf(anyRecord),
});
export type WireFullProduct = Read<typeof fullProduct>;

export const sizeTableFields = {
  title: text,
  /**
   * Size system, then standard size, to its equivalents; or one list for each system. The lists then run in
   * parallel, so an empty cell keeps its place.
   */
  table: recordOf(keyedOf((sizes) => listOf(or('', text))(sizes) ?? [])),
  order: texts,
};
export type WireSizeTable = Shape<typeof sizeTableFields>;
