/*
 * Supplies made-up order data and opens the payment status screen with it, so that the screen can
 * be seen without a checkout.
 */
import { getFullUrl } from '@/config/fullUrl';
import { NavigationService } from '@/navigation/NavigationService';

export const FIXTURE_ORDER_ID = '255255';

const SESSION = '0123456789abcdef0123456789abcdef';
const PAYMENT_METHOD_ID = 30;

/**
 * The same object is passed twice below, on its own and inside checkout_data, so the two cannot
 * differ.
 */
const order_data = {
  cart: { 200002: 1 },
  delivery_type_id: 1,
  delivery_address_id: 501,
  payment_method_id: PAYMENT_METHOD_ID,
  code: 'WELCOME10',
  sklep_id: 1,
};

const address = {
  first_name: 'Hanna',
  last_name: 'Przykładowa',
  city: 'Warszawa',
  country_id: 'PL',
  paczkomat: 'WAW01A',
  paczkomat_address1: 'Przykładowa 1',
  paczkomat_address2: '00-001 Warszawa',
};

/** Opens the payment status screen as a card checkout of this order would. */
export function navToStatus(id = FIXTURE_ORDER_ID) {
  // The amounts have to agree: 1200 plus 15 for delivery makes 1215, which is repeated in both
  // totals and in checkout_data. The id goes into the order and its payUrl alike.
  return NavigationService.navigateByName('payment_status', {
    msg: 'in_progress',
    status: 'in_progress',
    order: {
      id,
      summary: 1200,
      delivery: 15,
      total: 1215,
      total_with_prepaid: 1215,
      currency: 'PLN',
      payment: 'Adyen',
      session: SESSION,
      payUrl: getFullUrl(`/pay?order_id=${id}&session=${SESSION}`),
      createdAt: '2026-03-14T12:30:00+01:00',
      getIsCheckout: false,
    },
    order_data,
    checkout_data: {
      title: 'Ostrel',
      amount: 1215,
      delivery_amount: 15,
      currency_id: 'PLN',
      country_id: 'PL',
      order_data,
      address,
    },
    payment_method_id: PAYMENT_METHOD_ID,
  });
}
