/*
 * Converts answers of the older API generation, picked by path, into the field names of the
 * current records. oldResponse hands the answer to withWarnings, which runs currentRecords on it;
 * there the raw fields go through shape readers first and are renamed afterwards, so the renaming
 * functions work on values already read. Order lines take their sale and picture fields from the
 * same helpers as current orders. An unknown path throws inside withWarnings and so reaches the
 * caller as a warning, not as an exception.
 */
import { siteFields, type WireSite } from '@/api/wire/info';
import {
  anyRecord,
  date,
  entriesOf,
  id,
  needed,
  number,
  numeric,
  type Read,
  shape,
  text,
} from '@/api/wire/readers';
import { country, usState } from '@/api/wire/session';
import type { AnyRecord } from '@/utils/data/typeTests';
import { countryRecords } from './catalogue';
import { withWarnings } from './envelope';
import { daysSince, imageFields, saleFields } from './orders';

const RETURN_DAYS = 30;

const oldItem = shape({
  towar_id: id,
  product_id: id,
  name: text,
  price: numeric,
  price_without_discount: numeric,
  discount: number,
  qty: number,
  rozmiar: text,
  kolor: text,
  photo: shape({ src: text }),
  designer_id: id,
  designer_name: text,
});

/**
 * An entry without an id is dropped from the list. That matters because the orders are picked out
 * of the whole answer, which may hold other fields beside them.
 */
const oldOrder = shape({
  id: needed(id),
  data: date,
  currency: text,
  summary: numeric,
  status: text,
  address: anyRecord,
  items: entriesOf(oldItem),
});

export const siteOf = ({ title, body }: WireSite = {}) => ({ title, content: body });

/**
 * saleFields takes the old price first: 10 before and 5 now give an amount of 5 and 50 percent,
 * unless the line brings its own discount figure.
 */
const legacyItem = (item: Read<typeof oldItem>) => ({
  towar_id: item.towar_id,
  product_id: item.product_id,
  price: item.price,
  old_price: item.price_without_discount,
  ...saleFields(item.price_without_discount, item.price, item.discount),
  count: item.qty,
  size: { id: null, name: item.rozmiar },
  color: { id: null, name: item.kolor },
  title: item.name,
  ...imageFields(item.photo?.src),
  designer: { id: item.designer_id || null, name: item.designer_name ?? '' },
});

/**
 * The empty default gives an order without an address a record of undefined fields, so readers of
 * the address need no check for a missing one.
 */
const legacyAddress = (address: AnyRecord = {}) => ({
  id: address.id,
  name: address.nazwa,
  addr: [address.adres, [address.kod_p, address.miejscowosc].join(' ')],
  country_id: address.kraj,
  us_state: address.stan,
  email: address.email_address,
  phone: address.phone_number,
});

function legacyOrder(order: Read<typeof oldOrder>) {
  // Without a date the difference is undefined and the order cannot be returned. A difference of
  // 29 still allows a return, 30 does not.
  const date_diff = daysSince(order.data);
  return {
    id: order.id,
    date: order.data,
    currency: order.currency,
    summary: order.summary,
    status_text: order.status,
    address: legacyAddress(order.address),
    items: order.items?.map(legacyItem),
    can_return: date_diff !== undefined && date_diff < RETURN_DAYS,
    date_diff,
  };
}

function currentRecords(path: string, answer: AnyRecord) {
  switch (path) {
    case 'countries':
      return { countries: countryRecords(entriesOf(country)(answer) ?? []) };
    case 'us_states': {
      // The Canadian flag is read from the first state and stands for the whole list; an empty
      // list leaves it undefined.
      const states = entriesOf(usState)(answer);
      return { is_canadian: states?.[0]?.is_canadian, states };
    }
    case 'orders':
      return { orders: entriesOf(oldOrder)(answer)?.map(legacyOrder) };
    case 'site':
      return { site: siteOf(shape(siteFields)(answer)) };
    default:
      throw new Error(`Not implemented transform case: ${path}`);
  }
}

/** An answer of the older API generation, whose lists are the answer's own numbered fields. */
export const oldResponse = (path: string, given: unknown) =>
  withWarnings(given, (answer) => currentRecords(path, answer));
