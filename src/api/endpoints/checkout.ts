import type { PromoCode } from '@/api/records/order';
import type {
  CartCounts,
  OrderCreateRequest,
  OrderSummaryRequest,
  WireApplePayVerdict,
  WireCreatedOrder,
  WireDeliveryType,
  WireFoundation,
  WireOrderSummary,
  WirePaymentMethod,
  WirePaymentMethods,
  WirePromoCode,
  WireShop,
} from '@/api/wire/checkout';
import type { Flag, Id, Numeric } from '@/api/wire/common';
import type { Endpoint, NoParams } from './endpoint';

/** `orderSummary` is the order's total. */
type OrderContext = { countryId?: string | null; orderSummary?: Numeric };

type CodeQuery = { code: string; country_id?: string | null };

export type CheckoutEndpoints = {
  'deliveryType:get': Endpoint<OrderContext & { cart?: CartCounts }, { delivery_types: WireDeliveryType[] }>;
  'defaultDeliveryType:get': Endpoint<OrderContext, { delivery: WireDeliveryType }>;
  'availablePaymentMethods:get': Endpoint<
    OrderContext & { is_psr?: Flag; isPsr?: Flag; is_wku?: Flag; isWku?: Flag },
    WirePaymentMethods
  >;
  'paymentMethod:get:id': Endpoint<{ countryId?: string | null }, WirePaymentMethod>;
  'shop:get': Endpoint<NoParams, { shops: WireShop[] }>;
  'partnerProgramFoundations:get': Endpoint<NoParams, { foundations: WireFoundation[] }>;
  'promoCode:get': Endpoint<NoParams, { codes: PromoCode[] }, { codes: WirePromoCode[] }>;
  'promoCodeIsValid:get': Endpoint<CodeQuery, { is_valid: Flag; code: string; discount: Numeric | null }>;
  'promoCodeForProduct:post': Endpoint<
    CodeQuery & { towar_id: Id },
    { code_details?: { discount: Numeric; label?: string } | null }
  >;
  'orderSummary:post': Endpoint<OrderSummaryRequest, { order_summary: WireOrderSummary }>;
  'order:post': Endpoint<OrderCreateRequest, { order: WireCreatedOrder }>;
  'applepayPaymentRequest:post': Endpoint<
    { payment: { paymentData: string }; order: WireCreatedOrder },
    WireApplePayVerdict
  >;
  /** Forwards to Adyen's checkout API; the id names the call. */
  'adyen:post:id': Endpoint<Record<string, unknown>>;
  'tempSaveOrderDebugInfo:post': Endpoint<Record<string, unknown>>;
};
