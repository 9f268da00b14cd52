/*
 * Builds order records from the current API's answers, and with them status lists, promo codes and
 * hotel offers. orderRecord is the main path: it works out the age, colour, payment name and
 * address of an order and sends its lines through orderItem. Wire fields that are not taken out by
 * name pass through under their own names. The sale, picture and age helpers are exported because
 * the converter of older orders uses them too.
 */
import type {
  OrderItemRecord,
  OrderRecord,
  OrderStatusEntry,
  PostOrderOffer,
  PromoCode,
} from '@/api/records/order';
import type { WirePromoCode } from '@/api/wire/checkout';
import type { Numeric } from '@/api/wire/common';
import type { WireHotelOffer, WireOrder, WireOrderItem, WireOrderStatus } from '@/api/wire/order';
import { settings } from '@/config/settings';
import { getFormattedDate } from '@/i18n/dateFormats';
import { _, getTranslatedOrNot, hasTranslation, translateDynamic } from '@/i18n/translate';
import { isDevMode } from '@/runtime/devMode';
import { dateDiff } from '@/utils/time/dates';
import { userAddress } from './account';
import { getSizedOstrelImg } from './images';
import { backgroundOf, discountBetween } from './productParts';

/**
 * A translation for the payment type comes first, then the server's own name. A bare 'payments.'
 * is a key prefix with nothing after it and counts as no name. With neither field given the key
 * reads payments.undefined, finds no translation, and the unknown-method text results.
 */
export function getPaymentMethod({ mobile_data, payment_method }: Partial<WireOrder>): string {
  const key = `payments.${mobile_data?.payment_type}`;
  if (hasTranslation(key)) return translateDynamic(key);
  return payment_method && payment_method !== 'payments.'
    ? getTranslatedOrNot(payment_method)
    : _('payments.unknown_payment_method');
}

export const daysSince = (date?: string) => (date ? dateDiff(date, new Date(), 'd') : undefined);

/** The fields that order lines of both API generations share. */
export function saleFields(oldPrice?: Numeric, price?: Numeric, percentage?: number) {
  // The comparison is negated on purpose: a missing price becomes NaN, any comparison with NaN is
  // false, and the line then counts as not on sale.
  if (!(Number(oldPrice) > Number(price))) return { is_sale: false, discount: null };
  const { amount, perc } = discountBetween(Number(oldPrice), Number(price));
  // A percentage from the server wins over the computed one, with 0 treated as not given. From 100
  // down to 80 the computed values are amount 20 and perc 20.
  return { is_sale: true, discount: { amount, perc: percentage || perc } };
}

export const imageFields = (img?: string) => ({
  img,
  img_big: getSizedOstrelImg(img, 'lg'),
  img_medium: getSizedOstrelImg(img, 'md'),
});

/**
 * The ids change names here: the wire's product_id is the variant and becomes towar_id, while
 * towar_grupowanie_id, the group, becomes product_id. Both are taken out of the rest so that
 * neither leaks through under its old meaning.
 */
function orderItem({
  product_id,
  towar_grupowanie_id,
  product_name,
  designer_id,
  designer_string,
  photo,
  size,
  color,
  quantity,
  final_price,
  without_discount_price,
  discount,
  ...line
}: WireOrderItem): OrderItemRecord {
  return {
    ...line,
    towar_id: product_id,
    product_id: towar_grupowanie_id,
    price: final_price,
    old_price: without_discount_price,
    ...saleFields(without_discount_price, final_price, discount),
    count: quantity,
    size: { id: null, name: size },
    color: { id: null, name: color },
    title: product_name,
    ...imageFields(photo),
    designer: { id: designer_id || null, name: designer_string ?? '' },
    gallery_bg: backgroundOf(line),
  };
}

/**
 * The first match wins, so an order that is both cancelled and rejected is grey, and a colour sent
 * by the server beats every flag.
 */
function statusColor(order: WireOrder) {
  if (order.status_text_color) return order.status_text_color;
  if (order.is_cancelled) return 'grey';
  if (order.is_rejected) return 'error';
  return order.is_realized ? 'success' : null;
}

/**
 * The index is the order's place in a list; an order converted alone counts as the first.
 */
export function orderRecord(order: WireOrder, index = 0): OrderRecord {
  const { created_at, status, items, delivery_address, is_cancelled, is_rejected, is_realized, ...rest } =
    order;
  // Spreading false or undefined adds no key, so is_closed appears only on a cancelled or rejected
  // order, and items only when the server sent them. statusColor and getPaymentMethod get the full
  // order because the flags are no longer in the rest.
  return {
    ...rest,
    date: created_at,
    date_diff: daysSince(created_at),
    status_text: status,
    status_text_color: statusColor(order),
    ...((Number(is_cancelled) || Number(is_rejected)) > 0 && { is_closed: true }),
    payment_method: getPaymentMethod(order),
    address: userAddress(delivery_address),
    ...(items && { items: items.map(orderItem) }),
    // Lets developers try the return form.
    can_return: (index === 0 && isDevMode()) || order.can_return,
  };
}

/**
 * A status without a date keeps its entry, so the list still names it.
 */
export const orderStatuses = ({ order_status = {} }: WireOrderStatus): OrderStatusEntry[] =>
  Object.entries(order_status).map(([key, date]) => ({ key, date }));

export const promoCodes = (codes: WirePromoCode[]): PromoCode[] =>
  codes.map(({ code, label, discount }) => ({
    id: code,
    code,
    name: label,
    discount,
  }));

export function hotelOffer({
  valid_until,
  date,
  date_format,
  hotel_url,
  ...offer
}: WireHotelOffer): PostOrderOffer {
  // A ready valid_until text is used as it is; otherwise the date is formatted, by default as day
  // and month, so 2025-03-01 gives 01.03. With neither, the text is empty.
  return {
    ...offer,
    date_formatted: valid_until || (date ? getFormattedDate(date, undefined, date_format || 'd.m') : ''),
    url: offer.url || hotel_url || settings.partnerHotelUrl,
    translations_prefix: offer.translations_prefix || 'order.extra_offer_hotels',
  };
}
