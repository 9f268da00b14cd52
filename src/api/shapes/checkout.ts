/*
 * Describes how to read the answers for delivery, payment, promo codes, order summaries and placed
 * orders. Amounts fall into three groups: those that must be readable, those that fall back to
 * zero or null, and those that may be absent. When a needed amount is unreadable, the record
 * around it fails, and `checkAnswer` throws if that record is itself a field of the answer.
 */
import type { CheckoutEndpoints } from '@/api/endpoints/checkout';
import type {
  WireCreatedOrder,
  WireDeliveryType,
  WireFoundation,
  WireOrderSummary,
  WirePaymentMethods,
  WirePromoCode,
  WireShop,
} from '@/api/wire/checkout';
import type { Numeric } from '@/api/wire/common';
import {
  type AnswerShapes,
  idNameFields,
  neededId,
  numericOrNull,
  numericOrZero,
  textOrEmpty,
  textOrNull,
  texts,
} from './common';
import {
  anyRecord,
  boolean,
  either,
  flag,
  id,
  listOf,
  listOrEmpty,
  needed,
  nullable,
  numeric,
  or,
  shape,
  text,
} from './readers';

/**
 * For amounts where a fallback would mislead: an unreadable price must not turn into 0 and look
 * free.
 */
const amountToPay = needed(numeric);

/**
 * The normal price is needed, but `price_cod` may be absent.
 */
const delivery = shape<WireDeliveryType>({
  ...idNameFields,
  time: text,
  price: amountToPay,
  price_cod: numeric,
  desc: text,
  is_personal: flag,
  sklep_id: id,
  additional_data: anyRecord,
});

/**
 * Only the total before discounts, the final sum and the currency are needed; an order without a
 * gift or a code can still be read.
 */
const summary = shape<WireOrderSummary>({
  without_discounts: amountToPay,
  without_gift: numeric,
  summary: amountToPay,
  code_discount: numeric,
  ostrel_club_discount: numeric,
  currency: needed(text),
  deliveryPrice: numeric,
  duties: numeric,
  show_calculate_duties_button: flag,
  potential_points_oc: numeric,
});

/**
 * `total_with_prepaid` is the strict amount here, while `summary` and `total` fall back to zero. A
 * placed order is therefore not rejected for lacking those two.
 */
const createdOrder = shape<WireCreatedOrder>({
  id: neededId,
  summary: numericOrZero,
  delivery: numeric,
  currency: needed(text),
  promo_code: textOrNull,
  total: numericOrZero,
  total_with_prepaid: amountToPay,
  payment: text,
  session: text,
  payUrl: text,
  createdAt: text,
  date: text,
});

/**
 * In the list of codes an unreadable discount becomes zero, so the code itself is still shown.
 */
const promoCode = shape<WirePromoCode>({ code: needed(text), label: textOrEmpty, discount: numericOrZero });
/**
 * Here the discount is needed, as it is the point of the answer; the whole record may be null
 * instead.
 */
const codeDetails = shape<{ discount: Numeric; label?: string }>({ discount: needed(numeric), label: text });
const foundation = shape<WireFoundation>({ ...idNameFields, description: text, logo: textOrNull });
const quickBuy = shape<WirePaymentMethods['quick_buy']>({ ios: textOrNull, android: textOrNull });

/**
 * The payment method's fields lie directly in the answer, so an unreadable id there makes the
 * whole answer throw.
 */
export const checkoutShapes: AnswerShapes<CheckoutEndpoints> = {
  'deliveryType:get': { delivery_types: listOf(delivery) },
  'defaultDeliveryType:get': { delivery },
  'availablePaymentMethods:get': {
    enabled_methods: texts,
    disabled_methods: listOrEmpty(text),
    sort_order: listOrEmpty(text),
    quick_buy: or({}, quickBuy),
  },
  'paymentMethod:get:id': {
    id: neededId,
    name: text,
    logo_fn: textOrNull,
    extra_info: nullable(either(text, boolean)),
    extra_info_key: textOrNull,
    disabled: flag,
    min_pln: numericOrNull,
    max_pln: numericOrNull,
  },
  'shop:get': { shops: listOf(shape<WireShop>({ ...idNameFields, address: text })) },
  'partnerProgramFoundations:get': { foundations: listOf(foundation) },
  'promoCode:get': { codes: listOf(promoCode) },
  'promoCodeIsValid:get': { is_valid: flag, code: textOrEmpty, discount: numericOrNull },
  'promoCodeForProduct:post': { code_details: nullable(codeDetails) },
  'orderSummary:post': { order_summary: summary },
  'order:post': { order: createdOrder },
  'applepayPaymentRequest:post': {
    status: text,
    data: shape<{ token?: string; payUrl?: string }>({ token: text, payUrl: text }),
  },
};
