import type { CartProduct } from '@/api/records/cart';
import type { DeliveryPoint, InvoiceData } from '@/api/records/delivery';
import type { FullProduct } from '@/api/records/productPage';
import type { AddressFields } from '@/api/wire/account';
import type {
  OrderSummaryRequest,
  WireDeliveryType,
  WireOrderSummary,
  WirePaymentMethods,
} from '@/api/wire/checkout';
import type { WireClubPoints } from '@/api/wire/club';
import type { Numeric } from '@/api/wire/common';
import type { OrderLinesState } from '@/components/order/helper/OrderHelper';
import type { Payment } from '@/payments/Payment';
import type { Id } from '@/utils/data/ids';
import type { PrepaidCardEntry } from './prepaidCards';

export type AppliedCode = { code: string; discount?: Numeric | null };

/** What a code or the club points change in a line. */
export type LineDiscount = Pick<CartProduct, 'towar_id' | 'price' | 'discount_label'> & {
  discount: number;
  old_price?: number;
};

/** All that one refresh learnt from the server. It is replaced whole, so its parts always agree. */
export type Quote = {
  /** What was priced, and so what an order carries. */
  request: OrderSummaryRequest;
  answer: WireOrderSummary;
  points?: WireClubPoints;
  deliveryTypes: WireDeliveryType[];
  payment_methods: Partial<WirePaymentMethods>;
  discounted_items: LineDiscount[];
};

export type OrderState = OrderLinesState & {
  /** The first load of the lines is running, or has failed. */
  loading: boolean;
  load_error: string | null;
  /** All that an order needs besides its lines has come, or has failed to. */
  has_data: boolean;
  wku_prod?: FullProduct;
  /** The country whose prices the lines show. */
  countryID: string | null;
  /** The registry's methods, by country. */
  paymentMethods: Record<string, Payment[]>;

  address_id: Id | null;
  unlogged_address: AddressFields | null;
  guest_form_valid: boolean;
  /** An attempt to place the order has failed its checks. */
  mark_invalid: boolean;
  fv_needed: boolean;
  fv_data: InvoiceData | null;
  delivery_method_id: Id | null;
  delivery_shop_id: Id | null;
  delivery_point: DeliveryPoint | null;
  foundation_id: Id | null;

  payment_method_id: string | null;
  /** The method to return to from cash on delivery, or when gift cards no longer pay everything. */
  prev_payment_method_id: string | null;
  /** The remembered method, until it is offered or the shopper chooses one. */
  pending_payment_method_id: string | null;
  account_number: string | null;
  prepaid_cards: PrepaidCardEntry[];
  /** The total for which the cards' amounts were chosen. */
  prepaid_total: number;

  promocode: string | null;
  adding_promo: boolean;
  user_promocode: AppliedCode | null;
  /** The new-customer code is no longer picked by default. */
  uncheck_promocode: boolean;
  use_oc_points: boolean;

  quote: Quote | null;
  /** The quote no longer prices the order. It still lends its lists to the cards, which would otherwise jump. */
  quote_outdated: boolean;
  order_summary_loading: boolean;
  /** A total has been shown since the screen opened. */
  initial_order_summary: boolean;
  duties_calculated: boolean;
  placing: boolean;
};

export const initial_state: OrderState = {
  order_cart: [],
  order_cart_counts: [],
  waiting_for: false,
  loading: true,
  load_error: null,
  has_data: false,
  countryID: null,
  paymentMethods: {},
  address_id: null,
  unlogged_address: null,
  guest_form_valid: false,
  mark_invalid: false,
  fv_needed: false,
  fv_data: null,
  delivery_method_id: null,
  delivery_shop_id: null,
  delivery_point: null,
  foundation_id: null,
  payment_method_id: null,
  prev_payment_method_id: null,
  pending_payment_method_id: null,
  account_number: null,
  prepaid_cards: [],
  prepaid_total: 0,
  promocode: null,
  adding_promo: false,
  user_promocode: null,
  uncheck_promocode: false,
  use_oc_points: false,
  quote: null,
  quote_outdated: false,
  order_summary_loading: false,
  initial_order_summary: false,
  duties_calculated: false,
  placing: false,
};
