import { isEmpty, isRecord } from '@/utils/data/typeTests';
import { productFields } from './product';
import {
  either,
  flag,
  id,
  intact,
  listOf,
  needed,
  number,
  numeric,
  oneOf,
  oneOrMany,
  plain,
  type Read,
  type Reader,
  type Shape,
  shape,
  text,
  texts,
  unlessEmpty,
} from './readers';

/** A product as a line of the cart or the favourites. */
const cartProduct = shape({
  ...productFields,
  /** The group id. */
  id,
  /** The variant id. */
  towar_id: intact(id),
  product_id: id,
  img: text,
  images: texts,
  /** A percentage, or the record that tiles draw. */
  discount: either(numeric, either(shape({ amount: number, perc: number }), oneOf(false))),
  discount_label: text,
  is_available: flag,
  is_delay: flag,
  is_wku: flag,
  notifications: oneOrMany(shape({ text: needed(unlessEmpty(text)), tooltip: text, type: text, icon: text })),
});
export type WireCartProduct = Read<typeof cartProduct>;

/** A list of which no entry can be read must not pass for an empty cart. */
const contents = <Entry>(read: Reader<Entry>) =>
  intact((value) => {
    const entries = listOf(read)(value);
    return entries?.length || isEmpty(value) ? entries : undefined;
  });

/** The answer to a poll leaves `items` out when nothing changed. */
export const cartFields = {
  /** `id` is the variant id. An answer marked `is_new` has the app's own lines, with `towar_id`. */
  items: contents(shape({ id: intact(id), towar_id: id, count: number })),
  products: contents(cartProduct),
  tm: plain,
  show_calculate_duties_button: flag,
  total_duties: numeric,
};
export type WireCart = Shape<typeof cartFields>;

export const favsFields = {
  /** Variant ids, bare or as lines. */
  items: contents((item) => id(isRecord(item) ? item.towar_id : item)),
  products: contents(cartProduct),
  tm: plain,
  count: number,
};
export type WireFavs = Shape<typeof favsFields>;

export const giftInfoFields = {
  is_available: flag,
  price: numeric,
  threshold: numeric,
  promo_price: numeric,
};
export type WireGiftInfo = Shape<typeof giftInfoFields>;
