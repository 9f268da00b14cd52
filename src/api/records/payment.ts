import type { WireAddress } from '@/api/wire/account';
import type { WireCreatedOrder } from '@/api/wire/checkout';
import type { Numeric } from '@/api/wire/common';

export type CreatedOrder = WireCreatedOrder;

/** `checkout_data`: what a payment method is given for a placed order. */
export type CheckoutData = {
  title?: string;
  amount: Numeric;
  delivery_amount?: Numeric;
  currency_id: string;
  country_id?: string | null;
  order_data: CreatedOrder;
  /** The payer's. */
  address?: Partial<WireAddress> | null;
  /** By the phone's clock: the store's dates name no time zone. */
  placed_at?: number;
};

export type CardFormValues = { owner: string; number: string; month: string; year: string; cvv: string };

/** With `error` the card form stays; `info` is the key of a text that takes its place. */
export type ChargeResult = { error?: string; info?: string; paid?: boolean };
