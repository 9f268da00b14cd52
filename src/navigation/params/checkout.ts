import type { UserAddress } from '@/api/records/account';
import type { CartLine, CartProduct } from '@/api/records/cart';
import type { CardFormValues, ChargeResult, CreatedOrder } from '@/api/records/payment';
import type { Id } from '@/utils/ids';
import type { OpenParams } from './common';

export type OrderScreenParams = {
  products: CartProduct[];
  counts: CartLine[];
  isPsrCart?: boolean;
  wku_ids?: Id[];
};

export type CheckoutParams = {
  order: { params: OrderScreenParams };
  delivery_points: { selectedId?: string; countryId?: string; fromInpostDetails?: boolean } & OpenParams;
  gift_wrap: { countryId?: string; openGiftAbout?: () => void } & OpenParams;
  internal_payment: {
    order?: CreatedOrder;
    time_from?: string;
    /** In minutes. */
    time_limit?: number;
    onPay?: (values: CardFormValues) => Promise<ChargeResult>;
    onFinish?: (paid: boolean) => void;
    onCancel?: () => void;
  };
  payment_status: { msg?: string; payment_method_id?: Id } & OpenParams;
  vat_modal: { params: { address: UserAddress | null } & OpenParams };
};
