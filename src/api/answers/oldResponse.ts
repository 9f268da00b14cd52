import type { AnyRecord } from '@/utils/typeTests';
import { countryRecords } from './catalogue';
import { daysSince, imageFields, saleFields } from './orders';
import { entries, fields, number, text, withWarnings } from './read';

const RETURN_DAYS = 30;

export const siteOf = (answer: AnyRecord) => ({ title: text(answer.title), content: text(answer.body) });

const withIds = (answer: AnyRecord) => entries(answer).filter((entry) => entry.id);

const legacyItem = (item: AnyRecord) => ({
  towar_id: item.towar_id,
  product_id: item.product_id,
  price: item.price,
  old_price: item.price_without_discount,
  ...saleFields(item.price_without_discount, item.price, item.discount),
  count: number(item.qty),
  size: { id: null, name: text(item.rozmiar) },
  color: { id: null, name: text(item.kolor) },
  title: text(item.name),
  ...imageFields(fields(item.photo).src),
  designer: { id: item.designer_id || null, name: text(item.designer_name) },
});

const legacyAddress = (address: AnyRecord) => ({
  id: address.id,
  name: text(address.nazwa),
  addr: [text(address.adres), `${text(address.kod_p)} ${text(address.miejscowosc)}`],
  country_id: address.kraj,
  us_state: address.stan,
  email: address.email_address,
  phone: address.phone_number,
});

const legacyOrder = (order: AnyRecord) => ({
  id: order.id,
  date: order.data,
  currency: order.currency,
  summary: order.summary,
  status_text: order.status,
  address: legacyAddress(fields(order.address)),
  items: entries(order.items).map(legacyItem),
  can_return: daysSince(order.data) < RETURN_DAYS,
  date_diff: daysSince(order.data),
});

function currentRecords(path: string, answer: AnyRecord) {
  switch (path) {
    case 'countries':
      return { countries: countryRecords(answer) };
    case 'us_states':
      return { is_canadian: entries(answer)[0]?.is_canadian, states: withIds(answer) };
    case 'orders':
      return { orders: withIds(answer).map(legacyOrder) };
    case 'site':
      return { site: siteOf(answer) };
    default:
      throw new Error(`Not implemented transform case: ${path}`);
  }
}

/** An answer of the older API generation, whose lists are the answer's own numbered fields. */
export const oldResponse = (path: string, given: unknown) =>
  withWarnings(given, (answer) => currentRecords(path, answer));
