/*
 * Builds the calls that lead from a cart to an order: delivery and payment choices, promo codes,
 * the summary and the creation itself. Several copy named fields from their argument, so extra
 * properties on a caller's object are not sent; others pass their parameters on whole. No order of
 * calls is enforced here, and the caller supplies the summary that the delivery and payment
 * queries need.
 */
import { pick } from 'es-toolkit';
import type { ParamsOf } from '@/api/endpoints/table';
import type { OrderCreateRequest, OrderSummaryRequest } from '@/api/wire/checkout';
import { ORDER } from '@/store/actionTypes';
import type { OnError } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';
import type { Id } from '@/utils/data/ids';

/**
 * The two camel-case fields are left out because `getPaymentMethods` fills them from their
 * snake-case twins, so a caller cannot give a pair different values.
 */
type PaymentMethodsQuery = Omit<ParamsOf<'availablePaymentMethods:get'>, 'isPsr' | 'isWku'>;

/**
 * Only these fields of a summary request are sent. A new field must be added here too, or
 * `getOrderSummary` drops it silently. `as const` keeps the names literal, so `pick` can check
 * them against the request type.
 */
const SUMMARY_FIELDS = [
  'code',
  'country_id',
  'gift',
  'cart',
  'use_ostrel_club',
  'with_delivery',
  'delivery_type_id',
  'is_psr',
  'prepaid_card_buy',
] as const;

/** The half of `orderActions` that leads up to an order. */
export const checkoutActions = {
  // Takes exactly three fields, including the cart, which the default-method query below does
  // without.
  getDeliveryTypes: <E extends OnError>(
    { countryId, orderSummary, cart }: ParamsOf<'deliveryType:get'>,
    on_error?: E,
  ) =>
    standardCall({
      endpoint: 'deliveryType:get',
      params: { countryId, orderSummary, cart },
      keys: 'delivery_types',
      type: ORDER.DELIVERY_TYPES,
      on_error,
    }),

  getDefaultDeliveryMethod: <E extends OnError>(
    { countryId, orderSummary }: ParamsOf<'defaultDeliveryType:get'>,
    on_error?: E,
  ) =>
    standardCall({
      endpoint: 'defaultDeliveryType:get',
      params: { countryId, orderSummary },
      keys: 'delivery',
      type: '--ORDER:getDefaultDeliveryMethod--',
      on_error,
    }),

  // Each flag is sent under both spellings: `is_psr: true` goes out as `is_psr` and `isPsr`, both
  // true.
  getPaymentMethods: <E extends OnError>(
    { countryId, orderSummary, is_psr, is_wku }: PaymentMethodsQuery,
    on_error?: E,
  ) =>
    standardCall({
      endpoint: 'availablePaymentMethods:get',
      params: { countryId, orderSummary, is_psr, isPsr: is_psr, is_wku, isWku: is_wku },
      keys: ['enabled_methods', 'disabled_methods', 'quick_buy', 'sort_order'],
      type: ORDER.PAYMENT_METHODS,
      on_error,
    }),

  // `on_error` comes third, so a caller without a country must pass null or undefined before it.
  getPaymentMethodInfo: <E extends OnError>(id: Id, countryId?: string | null, on_error?: E) =>
    standardCall({
      endpoint: 'paymentMethod:get',
      id,
      params: { countryId },
      type: ORDER.PAYMENT_METHOD,
      on_error,
    }),

  getShops: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'shop:get', keys: 'shops', type: ORDER.SHOPS, on_error }),

  getFoundations: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'partnerProgramFoundations:get',
      keys: ['foundations'],
      type: ORDER.FOUNDATIONS,
      on_error,
    }),

  getPromoCodes: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'promoCode:get', keys: 'codes', type: ORDER.PROMO_CODES, on_error }),

  // The verdict is part of the answer: read `is_valid`, since a call that succeeds does not by
  // itself mean that the code is accepted.
  checkPromoCode: <E extends OnError>({ code, country_id }: ParamsOf<'promoCodeIsValid:get'>, on_error?: E) =>
    standardCall({
      endpoint: 'promoCodeIsValid:get',
      params: { code, country_id },
      keys: ['is_valid', 'code', 'discount'],
      type: ORDER.CHECK_PROMO_CODE,
      on_error,
    }),

  promoCodeForProduct: <E extends OnError>(params: ParamsOf<'promoCodeForProduct:post'>, on_error?: E) =>
    standardCall({
      endpoint: 'promoCodeForProduct:post',
      params,
      type: ORDER.PROMOCODE_FOR_PRODUCT,
      on_error,
    }),

  // `pick` copies just the listed fields that the request has: one with `code`, `cart` and `note`
  // is sent as `code` and `cart`.
  getOrderSummary: <E extends OnError>(request: OrderSummaryRequest, on_error?: E) =>
    standardCall({
      endpoint: 'orderSummary:post',
      params: pick(request, SUMMARY_FIELDS),
      keys: 'order_summary',
      type: ORDER.SUMMARY,
      on_error,
    }),

  // Unlike the summary, the request is sent whole, so whatever the caller puts in it goes to the
  // server.
  create: <E extends OnError>(params: OrderCreateRequest, on_error?: E) =>
    standardCall({ endpoint: 'order:post', params, type: ORDER.CREATE, on_error }),

  makeApplepayPaymentRequest: <E extends OnError>(
    params: ParamsOf<'applepayPaymentRequest:post'>,
    on_error?: E,
  ) =>
    standardCall({ endpoint: 'applepayPaymentRequest:post', params, type: ORDER.APPLEPAY_REQUEST, on_error }),
};
