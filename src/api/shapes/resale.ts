/*
 * Reads the answers about resale: form options, items, orders, balance and participation. Several
 * values come in more than one form, such as a bare text or a record with a name, and `either`
 * takes the first form that fits, so the order of its readers matters. The item fields serve
 * twice, as a whole answer and as an entry of a list.
 */
import type { ResaleEndpoints } from '@/api/endpoints/resale';
import type {
  WireRecommendedPrice,
  WireResaleDetails,
  WireResaleItem,
  WireResaleOption,
  WireResaleOrder,
  WireResaleOrderLine,
} from '@/api/wire/resale';
import {
  type AnswerShapes,
  idName,
  idNameFields,
  idOrNull,
  ids,
  named,
  neededId,
  numericOrZero,
  textOrEmpty,
  texts,
} from './common';
import {
  boolean,
  either,
  type Fields,
  flag,
  id,
  listOf,
  listOrEmpty,
  needed,
  nullable,
  number,
  numeric,
  oneOf,
  or,
  type Reader,
  recordOf,
  shape,
  text,
} from './readers';

/**
 * A number counts as text, so 12 becomes "12". A record without an id is not a choice, and the
 * field is left out.
 */
const choice = either(text, idName);

const details = shape<WireResaleDetails>({
  name: text,
  title: text,
  description: text,
  category: choice,
  designer: choice,
  size: choice,
  color: choice,
  condition: choice,
  measurements: text,
  composition: text,
  price: numeric,
  price_to_return: numeric,
  currency: text,
  images: either(text, texts),
  img: text,
});

/**
 * Despite its plural name, `items` is one record of details, and {} when unreadable, so its fields
 * can be looked up without a check. A recommended price without an amount becomes null.
 */
const itemFields: Fields<WireResaleItem> = {
  id,
  orderId: id,
  date: text,
  main_status: textOrEmpty,
  display_status: text,
  arrived: flag,
  is_waiting_for_decision: flag,
  can_edit_price: flag,
  edit_price_tooltip: either(text, oneOf(false)),
  recomended_price: nullable(
    shape<WireRecommendedPrice>({ amount: needed(numeric), accepted: flag, declined: flag }),
  ),
  items: or({}, details),
};

const item = shape<WireResaleItem>(itemFields);

/**
 * An option may hold options in `subcats`. The arrow function puts off the lookup of `option`
 * until it exists, and the written type is needed because the constant refers to itself.
 */
const option: Reader<WireResaleOption> = shape<WireResaleOption>({
  ...idNameFields,
  color: text,
  subcats: listOf((value) => option(value)),
  children: ids,
  parent: idOrNull,
});

/**
 * A missing count means 1, but a sent 0 stays 0.
 */
const line = shape<WireResaleOrderLine>({
  designer: named,
  title: textOrEmpty,
  color: either(text, named),
  size: either(text, named),
  img: text,
  count: or(1, number),
  price: numericOrZero,
  currency: textOrEmpty,
});

const order = shape<WireResaleOrder>({
  orderId: neededId,
  status: text,
  date: textOrEmpty,
  rejected: flag,
  arrived: flag,
  items: listOrEmpty(line),
});

const participation = { isParticipated: boolean };

/**
 * The list must come first in `psrItems:get`: an empty list also passes for an empty record, so
 * `item` would turn [] into an item with blank fields. A balance without an amount is unreadable,
 * not zero.
 */
export const resaleShapes: AnswerShapes<ResaleEndpoints> = {
  'psrCheckIsParticipated:get': participation,
  'psrParticipate:post': participation,
  'psrParticipate:delete': participation,
  'psrFormValues:get': { values: recordOf(either(listOf(option), text)) },
  'psrProduct:get:id': itemFields,
  'psrItems:get': { items: either(listOf(item), item) },
  'psrOrders:get': { orders: listOf(order) },
  'psrBalance:get': { amount: needed(numeric), currency: textOrEmpty },
};
