/*
 * Checks, on plain objects and without a store or server, how goods and a delivery become an order
 * request and how the quick method is chosen from the server's lists.
 */
import { getQuickPayName } from './quickOffer';
import { quickOrderRequest } from './quickOrder';

const method = { getId: () => 'googlepay_adyen', getPaymentId: () => 1008 };
/**
 * The shop is set even here, so the first case proves that it is left out unless the delivery is a
 * pick-up.
 */
const courier = { id: 1, name: 'Courier', price: 15, sklep_id: 7 };

test.each([
  ['a courier names no shop', { towar_id: 5 }, courier, { cart: { 5: 1 }, delivery_type_id: 1 }],
  [
    'a pick-up names its shop, and its own fields win',
    { towar_id: 5 },
    { ...courier, is_personal: true, additional_data: { delivery_type_id: 2 } },
    { cart: { 5: 1 }, delivery_type_id: 2, sklep_id: 7 },
  ],
  [
    'a gift card goes by e-mail',
    { prepaid_card_buy: [{ amount: 500 }] },
    courier,
    { cart: {}, delivery_type_id: 9, prepaid_card_buy: [{ amount: 500 }] },
  ],
])('%s', (_case, prod, delivery, fields) => {
  expect(quickOrderRequest(prod, delivery, 501, method)).toEqual({
    delivery_address_id: 501,
    payment_method_id: 1008,
    payment_method_name: 'googlepay_adyen',
    quick_order: true,
    ...fields,
  });
});

test('the quick method is read in lower case, and only while it is enabled and not disabled', () => {
  // Only the Android key is given, so the test relies on running as a platform other than iOS.
  const lists = { quick_buy: { android: 'PAYPAL' }, enabled_methods: ['paypal'] };
  expect(getQuickPayName(lists)).toBe('paypal');
  expect(getQuickPayName({ ...lists, disabled_methods: ['paypal'] })).toBeUndefined();
  expect(getQuickPayName({ ...lists, enabled_methods: [] })).toBeUndefined();
});
