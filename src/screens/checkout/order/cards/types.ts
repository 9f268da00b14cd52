/*
 * Pairs an order to read with the checkout that changes it.
 */
import type { Checkout } from '@/screens/checkout/order/model/createCheckout';
import type { Order } from '@/screens/checkout/order/model/Order';

export type SectionProps = { order: Order; checkout: Checkout };
