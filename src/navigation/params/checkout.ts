import type { CartLine, CartProduct, GiftWrapRecord } from '@/api/records/cart';
import type { DeliveryPoint, InvoiceData } from '@/api/records/delivery';
import type { CardFormValues, ChargeResult, CheckoutData, CreatedOrder } from '@/api/records/payment';
import type { AddressFields } from '@/api/wire/account';
import type { OrderCreateRequest } from '@/api/wire/checkout';
import type { Region } from '@/platform/map/types';
import type { Id } from '@/utils/data/ids';

export type OrderScreenParams = {
  products: CartProduct[];
  counts: CartLine[];
  isPsrCart?: boolean;
  wku_ids?: Id[];
  /** When they were taken from the cart, which a guest does before the order opens. */
  chosenAt?: number;
};

export type PaymentStatusParams = {
  /** What the payment method reported; "cod" for cash on delivery. */
  msg?: string | number | boolean | null;
  status?: 'success' | 'in_progress' | 'failed' | 'canceled';
  /** A link names only the id. */
  order?: Partial<CreatedOrder>;
  /** The request of an order made from the cart. */
  order_data?: OrderCreateRequest;
  /** The cart's gift cards that the order buys. */
  wku_ids?: Id[];
  checkout_data?: CheckoutData;
  /** The method's key. The id of its record serves too, but not to pay again. */
  payment_method_id?: Id;
};

export type CheckoutParams = {
  order: { params?: Partial<OrderScreenParams> };
  delivery_points: {
    onSelect?: (point: DeliveryPoint, closeSelf: () => void) => unknown;
    initialRegion?: Partial<Region>;
    minZoomLevel?: number;
    maxZoomLevel?: number;
    /** The name of the point to select. */
    selectedId?: string;
    /** Of the address search. */
    countryId?: string;
    /** A point is not chosen but opened in a maps application. */
    fromInpostDetails?: boolean;
  };
  gift_wrap: {
    gift?: GiftWrapRecord | null;
    /** Also leaves the screen. */
    onSave?: (gift: GiftWrapRecord) => void;
    openGiftAbout?: () => void;
    countryId?: string;
  };
  internal_payment: {
    order?: CreatedOrder;
    time_from?: string;
    /** In minutes. */
    time_limit?: number;
    onPay?: (values: CardFormValues, formId: string) => Promise<ChargeResult>;
    onFinish?: (paid: boolean) => void;
    onCancel?: () => void;
  };
  payment_status: PaymentStatusParams;
  vat_modal: {
    params?: {
      address?: AddressFields | null;
      initialAddress?: InvoiceData;
      onSubmit?: (data: InvoiceData) => unknown;
    };
  };
};
