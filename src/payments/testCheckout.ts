/*
 * Supplies a ready-made small order for trying out a payment method, and gives a checkout a pay
 * address that names its session. The order has no pay address itself, so the function builds one
 * for it from the API's base URL and the order's id.
 */
import type { CheckoutData } from '@/api/records/payment';
import { config } from '@/config/config';
import { urlWithParams } from '@/utils/web/url';

export const fake_order_data: CheckoutData = {
  title: 'Test order',
  amount: 0.19,
  delivery_amount: 0,
  currency_id: 'PLN',
  country_id: 'PL',
  address: {
    first_name: 'Jan',
    last_name: 'Testowy',
    email_address: 'test@ostrel.example',
    street: 'Testowa',
    street_number: '1',
    zip_code: '00-001',
    city: 'Warszawa',
    country_id: 'PL',
    phone: '+48220000000',
  },
  order_data: {
    id: 1,
    session: 'test-session',
    summary: 0.19,
    total: 0.19,
    total_with_prepaid: 0.19,
    currency: 'PLN',
  },
};

/** A developer's checkout, with a pay address that carries the order's session. */
export function withTestPayUrl(checkout: CheckoutData): CheckoutData {
  const order = checkout.order_data;
  const page =
    order.payUrl ?? urlWithParams(`${config.app.api_base_url}/saferpay/pay`, { order_id: order.id });
  // Copies both levels instead of writing to them, so that the shared order above stays without a
  // pay address.
  return { ...checkout, order_data: { ...order, payUrl: urlWithParams(page, { s: order.session }) } };
}
