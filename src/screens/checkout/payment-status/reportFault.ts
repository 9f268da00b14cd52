import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { report } from '@/store/call/report';

/** Names the order and no more: its request and its checkout data hold addresses and gift cards. */
export function reportFault(error: unknown, params: PaymentStatusParams, key?: string) {
  const { status, order, payment_method_id } = params;
  report(error, { key, params: { status, order_id: order?.id, payment_method_id } });
}
