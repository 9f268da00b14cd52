/*
 * Readers for resale items, the options and values of their form, a balance, and orders of
 * pre-owned products. The small helpers at the top level out fields that come in several forms:
 * one entry or a list, a text or a named record. Callers still get both forms from `textOrNamed`.
 */
import { textOf } from '@/utils/data/conversions';
import type { Numeric } from './common';
import {
  choice,
  date,
  either,
  flag,
  id,
  ids,
  listOf,
  named,
  number,
  numeric,
  oneOrMany,
  type Read,
  type Reader,
  recordOf,
  type Shape,
  shape,
  text,
} from './readers';

const recommendedPrice = shape({ amount: numeric, accepted: flag, declined: flag });
export type WireRecommendedPrice = Read<typeof recommendedPrice>;

/**
 * Unreadable entries are skipped before the first is taken, so [null, "a.jpg"] gives "a.jpg"; an
 * empty list gives undefined.
 */
const firstOf =
  <Entry>(read: Reader<Entry>): Reader<Entry> =>
  (value) =>
    oneOrMany(read)(value)?.[0];

/** It may come as 0 until it is worked out. */
const payout: Reader<Numeric> = (value) => (number(value) ? numeric(value) : undefined);

/**
 * "Red" stays a text, { name: "Red" } stays a record and 38 becomes "38".
 */
const textOrNamed = either(text, named);

/** Each may stand on the item or on its inner record. */
const itemFields = {
  name: text,
  title: text,
  description: text,
  category: textOrNamed,
  designer: textOrNamed,
  size: textOrNamed,
  color: textOrNamed,
  condition: textOrNamed,
  measurements: textOrNamed,
  composition: textOrNamed,
  price: numeric,
  price_to_return: payout,
  currency: text,
  images: oneOrMany(text),
  img: firstOf(text),
  id,
  orderId: id,
  date,
  /** "reported", "exposed", "completed" or "rejected", in any letter case. */
  main_status: text,
  display_status: text,
  status: text,
  rejected: flag,
  arrived: flag,
  is_waiting_for_decision: flag,
  can_edit_price: flag,
  edit_price_tooltip: textOf,
};

/**
 * `items` holds one inner record, not a list, despite its name.
 */
export const resaleItemFields = {
  ...itemFields,
  /** In the server's spelling. */
  recomended_price: recommendedPrice,
  items: firstOf(shape(itemFields)),
};
export type WireResaleItem = Shape<typeof resaleItemFields>;

const optionFields = { ...choice, color: text, children: ids, parent: id };
export type WireResaleOption = Shape<typeof optionFields> & { subcats?: WireResaleOption[] };

/**
 * The arrow function around `option` delays its use until a value is read; passed directly, the
 * constant would be used before it is set.
 */
const option: Reader<WireResaleOption> = shape({
  ...optionFields,
  subcats: listOf((value) => option(value)),
});

/**
 * A list is tried first and loses options without an id; a value that is neither list nor text
 * drops its key.
 */
export const formValues = recordOf(either(listOf(option), text));

export const balanceFields = { amount: numeric, currency: text };
export type WireResaleBalance = Shape<typeof balanceFields>;

/**
 * `count` is a number but `price` may be text, so convert it before working out a line's total.
 */
const orderLine = shape({
  designer: named,
  title: text,
  color: textOrNamed,
  size: textOrNamed,
  img: text,
  count: number,
  /** Of one piece. */
  price: numeric,
  currency: text,
});
export type WireResaleOrderLine = Read<typeof orderLine>;

/** An order of pre-owned products. */
export const resaleOrder = shape({
  orderId: id,
  status: text,
  date,
  rejected: flag,
  arrived: flag,
  items: listOf(orderLine),
});
export type WireResaleOrder = Read<typeof resaleOrder>;
