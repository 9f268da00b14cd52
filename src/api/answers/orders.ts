import type {
  OrderItemRecord,
  OrderRecord,
  OrderStatusEntry,
  PostOrderOffer,
  PromoCode,
} from '@/api/records/order';
import type { WirePromoCode } from '@/api/wire/checkout';
import type { WireHotelOffer, WireOrder, WireOrderItem } from '@/api/wire/order';
import { settings } from '@/config/settings';
import { getFormattedDate } from '@/i18n/dateFormats';
import { _, getTranslatedOrNot, hasTranslation, translateDynamic } from '@/i18n/translate';
import { isDevMode } from '@/runtime/devMode';
import { dateDiff } from '@/utils/dates';
import { userAddress } from './account';
import { getSizedOstrelImg } from './images';
import { backgroundOf, discountBetween } from './productParts';
import { entries, fields, number, records, requiredList, text } from './read';

export function getPaymentMethod(order: unknown): string {
  const { mobile_data, payment_method } = fields(order);
  const type = text(fields(mobile_data).payment_type);
  if (type && hasTranslation(`payments.${type}`)) return translateDynamic(`payments.${type}`);
  const name = text(payment_method);
  return name && name !== 'payments.' ? getTranslatedOrNot(name) : _('payments.unknown_payment_method');
}

export const daysSince = (date: unknown) => dateDiff(text(date), new Date(), 'd');

/** The fields that order lines of both API generations share. */
export function saleFields(oldPrice: unknown, price: unknown, percentage: unknown) {
  const is_sale = number(oldPrice) > number(price);
  const { amount, perc } = discountBetween(number(oldPrice), number(price));
  return { is_sale, discount: is_sale ? { amount, perc: number(percentage) || perc } : null };
}

export function imageFields(photo: unknown) {
  const img = text(photo);
  return { img, img_big: getSizedOstrelImg(img, 'lg'), img_medium: getSizedOstrelImg(img, 'md') };
}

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
    count: number(quantity),
    size: { id: null, name: text(size) },
    color: { id: null, name: text(color) },
    title: text(product_name),
    ...imageFields(photo),
    designer: { id: designer_id || null, name: text(designer_string) },
    gallery_bg: backgroundOf(line),
  };
}

function statusColor(order: WireOrder) {
  if (order.status_text_color) return order.status_text_color;
  if (order.is_cancelled) return 'grey';
  if (order.is_rejected) return 'error';
  return order.is_realized ? 'success' : null;
}

function orderRecord(order: WireOrder, index: number): OrderRecord {
  const { created_at, status, items, delivery_address, is_cancelled, is_rejected, is_realized, ...rest } =
    order;
  return {
    ...rest,
    date: text(created_at),
    date_diff: daysSince(created_at),
    status_text: text(status),
    status_text_color: statusColor(order),
    ...((Number(is_cancelled) || Number(is_rejected)) > 0 && { is_closed: true }),
    payment_method: getPaymentMethod(order),
    address: userAddress(delivery_address),
    ...(items && { items: entries<WireOrderItem>(items).map(orderItem) }),
    // Lets developers try the return form.
    can_return: (index === 0 && isDevMode()) || order.can_return,
  };
}

export const orderRecords = (orders: unknown) =>
  entries<WireOrder>(orders)
    .filter((order) => order.id && text(order.id))
    .map(orderRecord);

export function singleOrder(order: unknown) {
  const [only] = orderRecords([order]);
  if (!only) throw new TypeError('The order is missing');
  return only;
}

export const orderStatuses = (statuses: unknown): OrderStatusEntry[] =>
  Object.entries(fields<Record<string, string | null>>(statuses)).map(([key, date]) => ({ key, date }));

export const promoCodes = (codes: unknown): PromoCode[] =>
  records<WirePromoCode>(requiredList(codes)).map(({ code, label, discount }) => ({
    id: code,
    code,
    name: label,
    discount,
  }));

export function hotelOffer(answer: unknown): PostOrderOffer {
  const { valid_until, date, date_format, hotel_url, ...offer } = fields<WireHotelOffer>(answer);
  return {
    ...offer,
    date_formatted: valid_until || (date ? getFormattedDate(date, undefined, date_format || 'd.m') : ''),
    url: offer.url || hotel_url || settings.partnerHotelUrl,
    translations_prefix: offer.translations_prefix || 'order.extra_offer_hotels',
  };
}
