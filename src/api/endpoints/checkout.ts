/*
 * Declares the endpoint rows of the checkout, from delivery and payment choices through promo
 * codes and the order summary to creating the order and paying for it. The rows hold no state, so
 * whatever one step needs from an earlier one, such as the created order, has to be passed in by
 * the caller.
 */
import { promoCodes } from '@/api/answers/orders';
import {
  applePayVerdictFields,
  type CartCounts,
  createdOrder,
  defaultDelivery,
  deliveryType,
  foundation,
  type OrderCreateRequest,
  type OrderSummaryRequest,
  orderSummary,
  paymentMethodFields,
  paymentMethodsFields,
  promoCode,
  shop,
  type WireCreatedOrder,
} from '@/api/wire/checkout';
import type { Flag, Numeric } from '@/api/wire/common';
import { answerList, flag, intact, needed, numeric, shape, text } from '@/api/wire/readers';
import type { Id } from '@/utils/data/ids';
import { endpoint, mayLack } from './endpoint';

/** `orderSummary` is the order's total. */
type OrderContext = { countryId?: string | null; orderSummary?: Numeric };

/**
 * Both promo code checks use this; the one for a product adds `towar_id` and finds its discount
 * inside `code_details`.
 */
type CodeQuery = { code: string; country_id?: string | null };

/**
 * `mayLack` puts its names in before the answer's own fields. If `promoCodeIsValid:get` brings
 * just `is_valid`, then `code` and `discount` exist as undefined, and a caller asking for them by
 * name gets past the presence test in `select`.
 */
export const checkoutEndpoints = {
  'deliveryType:get': endpoint<OrderContext & { cart?: CartCounts }>().reads({
    delivery_types: answerList(deliveryType),
  }),
  'defaultDeliveryType:get': endpoint<OrderContext>().reads({ delivery: needed(defaultDelivery) }),
  'availablePaymentMethods:get': endpoint<
    OrderContext & { is_psr?: Flag; isPsr?: Flag; is_wku?: Flag; isWku?: Flag }
  >().reads(paymentMethodsFields, mayLack('enabled_methods', 'disabled_methods', 'sort_order', 'quick_buy')),
  'paymentMethod:get:id': endpoint<{ countryId?: string | null }>().reads(paymentMethodFields),
  'shop:get': endpoint().reads({ shops: answerList(shop) }),
  'partnerProgramFoundations:get': endpoint().reads({ foundations: answerList(foundation) }),
  'promoCode:get': endpoint().reads({ codes: answerList(promoCode) }, (answer) => ({
    ...answer,
    codes: promoCodes(answer.codes),
  })),
  'promoCodeIsValid:get': endpoint<CodeQuery>().reads(
    { is_valid: flag, code: text, discount: numeric },
    mayLack('code', 'discount'),
  ),
  'promoCodeForProduct:post': endpoint<CodeQuery & { towar_id: Id }>().reads({
    code_details: shape({ discount: numeric, label: text }),
  }),
  'orderSummary:post': endpoint<OrderSummaryRequest>().reads({ order_summary: needed(orderSummary) }),
  'order:post': endpoint<OrderCreateRequest>().reads({ order: intact(createdOrder) }),
  'applepayPaymentRequest:post': endpoint<{
    /**
     * This is text, so a caller that holds a payment object has to serialise it first.
     */
    payment: { paymentData: string };
    order: WireCreatedOrder;
  }>().reads(applePayVerdictFields),
  /** Forwards to Adyen's checkout API; the id names the call. */
  'adyen:post:id': endpoint<Record<string, unknown>>(),
  'tempSaveOrderDebugInfo:post': endpoint<Record<string, unknown>>(),
};
